import { GCFGType } from '#enums/common';
import type { GItem } from '#formats/records';
import { ConfigUtils } from './ConfigUtils';

/** The integer value of a global setting, or 0. */
export const setting = (id: number): number => ConfigUtils.getGlobalInt(id) ?? 0;

/** The numbers of a setting that has a list. */
export const settingList = (id: number): number[] => (ConfigUtils.getGlobalCfg(id, GCFGType.LIST) ?? []).map(Number);

/** The numbers of a setting that has a map. */
export const settingMap = (id: number): Record<string, number> => ConfigUtils.getGlobalCfg(id, GCFGType.MAP) ?? {};

export const goodsOfSetting = (id: number): GItem[] =>
  (ConfigUtils.getGlobalCfg(id, GCFGType.JSON) as GItem[] | null) ?? [];

/** The first of a setting's goods: its price, for most. */
export const itemOfSetting = (id: number): GItem | undefined => goodsOfSetting(id)[0];
