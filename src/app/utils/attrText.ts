import { getAttrName, getAttrStr } from '#app/data/hero/strength';
import { L } from '#core/config/L';
import type { Gain } from '#formats/records';

export const attrName = ({ attr }: Gain): string => L.getLan(getAttrName(attr));
export const attrValue = ({ type, attr, num }: Gain): string => getAttrStr(type, attr, num);

/** One line for each attribute, for a label. */
export const attrLines = (gains: readonly Gain[] = []): string =>
  gains.map(gain => `${attrName(gain)} ${attrValue(gain)}`).join('\n');
