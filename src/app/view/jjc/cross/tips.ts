import { L } from '#core/config/L';
import { ports } from '#core/ports';

export const tipError = (textId: number): void => ports.toasts.tipsError(L.getLan(textId));
export const tipInfo = (textId: number): void => ports.toasts.tipsInfo(L.getLan(textId));
