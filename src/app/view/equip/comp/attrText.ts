import { L } from '#app/config/L';
import { HeroData } from '#app/data/HeroData';
import type { Gain } from '#formats/records';

export const attrName = ({ attr }: Gain): string => L.getLan(HeroData.getAttrName(attr));
export const attrValue = ({ type, attr, num }: Gain): string => HeroData.getAttrStr(type, attr, num, true, 1);

/** One line for each attribute, for a label. */
export const attrLines = (gains: readonly Gain[] = []): string =>
  gains.map(gain => `${attrName(gain)} ${attrValue(gain)}`).join('\n');
