import { TextUtils } from '#app/utils/TextUtils';
/** A number that stands out in a tier's description. */
export const highlighted = (value: number, colour = '#d86601'): string => TextUtils.setColorString(value, colour);
