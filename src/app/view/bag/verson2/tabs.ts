import { FuncUtils } from '#app/utils/FuncUtils';
import { ShengWuMain } from '#app/view/shengWu/ShengWuMain';
import { L } from '#core/config/L';
import { EFuncType as F } from '#enums/EFuncType';
import { HeroTujianBag } from '../HeroTujianBag';
import type { BagBaseView2 } from './BagBaseView2';
import { EquipBag2 } from './EquipBag2';
import { HeroBag2 } from './HeroBag2';
import { HeroSkinBag } from './HeroSkinBag';
import { MingBag2 } from './MingBag2';
import { PieceBag2 } from './PieceBag2';
import { PropBag2 } from './PropBag2';
import { ShenqiBag2 } from './ShenqiBag2';
import { WarSpiritBag2 } from './WarSpiritBag2';

/** What a tab shows: a list, or the camp relics. */
export type BagPage = BagBaseView2 | ShengWuMain;

/** A tab of the hero page or of the bag. */
export interface BagTab {
  clazz: new () => BagPage;
  title: string;
  funType: F;
}

type Entry = readonly [clazz: BagTab['clazz'], title: number | string, func: F];

const tabOf = ([clazz, title, funType]: Entry): BagTab => ({
  clazz,
  funType,
  title: typeof title === 'number' ? L.getLan(title) : title,
});
const isShown = ([, , func]: Entry): boolean => FuncUtils.FuncBtnShow(func);

const HEROES: readonly Entry[] = [
  [HeroBag2, 2000002, F.Hero],
  [HeroTujianBag, 2000003, F.HeroTuJian],
  [HeroSkinBag, 2000004, F.HeroSkin],
  [ShengWuMain, '圣器', F.ShengWu],
];
/** The first four are always there. */
const ALWAYS: readonly Entry[] = [
  [PieceBag2, 4000003, F.BagHeroPiece],
  [PropBag2, 4000001, F.BagProp],
  [EquipBag2, 4000002, F.BagEquip],
  [ShenqiBag2, 4000004, F.BagShenqi],
];
const LATER: readonly Entry[] = [
  [MingBag2, '铭文', F.BagMing],
  [WarSpiritBag2, '战灵', F.BagWarSpirit],
];

/** The tabs of a page as they are now: functions open while the player grows. */
export const tabsOf = (root: F): BagTab[] =>
  (root === F.Hero ? HEROES.filter(isShown) : [...ALWAYS, ...LATER.filter(isShown)]).map(tabOf);
