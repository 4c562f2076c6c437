import { FuncUtils } from '#app/utils/FuncUtils';
import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { BagTemplateView } from './BagTemplateView';

/** What the container offers around a single page. */
export interface PageStyle {
  /** The filter stands so far from the middle. */
  filterX?: number;
  /** The buttons below the list. */
  keys?: () => readonly (keyof typeof KEYS)[];
}

const shown = <K>(key: K, func: F): K[] => (FuncUtils.FuncBtnShow(func) ? [key] : []);

export const PAGES: Partial<Record<number, PageStyle>> = {
  [F.BagHeroPiece]: { filterX: 50 },
  [F.BagShenqi]: { keys: () => ['img_shenqi_tujian', 'img_equip_manager'] },
  [F.BagEquip]: { keys: () => ['img_jump_equip', 'img_equip_manager'] },
  [F.BagMing]: {
    filterX: 50,
    keys: () => [
      'img_ming_tujian',
      ...shown('img_ming_resolve' as const, F.HeroMingBatchResolve),
      ...shown('img_equip_manager' as const, F.HeroMingOneKeyManager),
    ],
  },
  [F.BagWarSpirit]: {
    filterX: -26,
    keys: () => [...shown('img_warSpirit_tujian' as const, F.BagWarSpiritTuJian), 'img_warSpirit_shop'],
  },
};

/** What each button opens, and what it says of the page where it stands. */
export const KEYS = {
  img_shenqi_tujian: EEvent.Bag_ShenqiTujian,
  img_jump_equip: EEvent.Equip_ComposeMain,
  img_ming_tujian: EEvent.Bag_MingTujian,
  img_ming_resolve: EEvent.Bag_MingResolve,
  img_warSpirit_tujian: EEvent.Bag_WarSpiritTujian,
  img_warSpirit_shop: EEvent.WarSpiritShop,
  img_equip_manager: EEvent.Equip_EquipOneKeyManager,
} as const satisfies Partial<Record<keyof BagTemplateView, string>>;
