import type { GItem } from '#formats/records';
import { tables } from '../tables';

/** The integer value of a global setting, or 0. */
export const setting = (id: number): number => tables.GlobalCfg.get(id)?.intValue ?? 0;

/** The goods of a global setting. */
export const goodsOf = (id: number): GItem[] => (tables.GlobalCfg.get(id)?.jsonValue ?? []) as GItem[];
