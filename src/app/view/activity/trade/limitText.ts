import { TextUtils } from '#app/utils/TextUtils';

/** The units left of a capped offer, as markup. */
export const limitText = (left: number): string =>
  `限购：${TextUtils.setColorString(String(left), left > 0 ? '008409' : 'E01B06')}`;
