import { FuncUtils } from '#app/utils/FuncUtils';
import { EFuncType as F } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import type { BagTemplateView } from './BagTemplateView';

type Key = keyof typeof KEYS;

const ifOpen = (key: Key, func: F): Key[] => (FuncUtils.FuncBtnShow(func) ? [key] : []);

/** The buttons below the list of a page, by its function. */
export const PAGE_BUTTONS: Partial<Record<number, () => readonly Key[]>> = {
  [F.HeroTuJian]: () => ['img_hero_tujian'],
  [F.HeroSkin]: () => ['img_heroSkin_tujian'],
  [F.BagShenqi]: () => ['img_shenqi_tujian', 'img_equip_manager'],
  [F.BagEquip]: () => ['img_jump_equip', 'img_equip_manager'],
  [F.BagMing]: () => [
    'img_ming_tujian',
    ...ifOpen('img_ming_resolve', F.HeroMingBatchResolve),
    ...ifOpen('img_equip_manager', F.HeroMingOneKeyManager),
  ],
  [F.BagWarSpirit]: () => [...ifOpen('img_warSpirit_tujian', F.BagWarSpiritTuJian), 'img_warSpirit_shop'],
};

/** What each button opens, and the data that it passes on about its page. */
export const KEYS = {
  box_bag_num: EEvent.Bag_AddBagEx,
  img_hero_tujian: HeroNav.onTujianOneKey,
  img_heroSkin_tujian: EEvent.Bag_HeroSkinTujian,
  img_shenqi_tujian: EEvent.Bag_ShenqiTujian,
  img_jump_equip: EEvent.Equip_ComposeMain,
  img_ming_tujian: EEvent.Bag_MingTujian,
  img_ming_resolve: EEvent.Bag_MingResolve,
  img_warSpirit_tujian: EEvent.Bag_WarSpiritTujian,
  img_warSpirit_shop: EEvent.WarSpiritShop,
  img_equip_manager: EEvent.Equip_EquipOneKeyManager,
} as const satisfies Partial<Record<keyof BagTemplateView, string>>;
