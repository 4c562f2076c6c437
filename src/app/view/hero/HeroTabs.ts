import type { BaseList } from '#app/components/base/BaseList';
import { C } from '#app/config/C';
import { ConfigUtils } from '#app/config/ConfigUtils';
import { L } from '#app/config/L';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { RedPointData } from '#app/data/RedPointData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { showUnbuiltTip } from '#app/utils/openView';
import { GuideControll } from '#app/view/guide/GuideControll';
import { sayError } from '#core/common/log';
import { askFeature } from '#core/features';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

/** What a tab shows of a hero. */
export interface HeroPage extends Node {
  setUpgradeData(hero: HeroInfo): void;
  /** Asks for the currencies that it is about. */
  updateTopBar(): void;
  onRefresh(): void;
}

interface Tab {
  text: string;
  /** The function, which also keys the red point. */
  type: EFuncType;
  funcType: EFuncType;
}

const tab = (type: EFuncType, text: string | number): Tab => ({
  type,
  funcType: type,
  text: typeof text === 'number' ? L.getLan(text) : text,
});

/** From this star on heroes rise; below they are made anew of others. */
const RISING = 6;
/** The star from which inscriptions matter. */
const MING_STAR = 202402;

/** Whether something waits for the player behind each tab. */
const RED_POINTS: [EFuncType, (hero: HeroInfo) => boolean][] = [
  [EFuncType.HeroUpgrade, HeroData.checkUpgradeRed],
  [
    EFuncType.HeroEquip,
    hero => HeroData.checkCrystalRed(hero) || HeroData.checkShenqiRed(hero) || HeroData.checkEmptyEquipRed(hero),
  ],
  [EFuncType.HeroHeCheng, HeroData.checkUpStarShowRed],
  [EFuncType.HeroUpStar, HeroData.checkUpStarShowRed],
  [EFuncType.HeroMing, HeroData.checkMingShowRed],
  [EFuncType.HeroSkin, HeroData.checkSkinShowRed],
  [EFuncType.WarSpirit, hero => askFeature<boolean>('HeroWarSpiritData.checkWarSpiritShowRed', hero) ?? false],
];

/** The tabs at the foot of a hero's page: which ones the hero has, and what the chosen one shows. */
export class HeroTabs {
  /** To be chosen as soon as the hero has it. */
  wanted?: EFuncType;
  private hero: HeroInfo | null = null;
  private chosen = 0;

  constructor(
    private readonly list: BaseList,
    /** By their function. Tabs without one are still to be built. */
    private readonly pages: Partial<Record<EFuncType, HeroPage>>,
  ) {
    list.selectable = true;
    list.selectHandler = index => this.onSelect(index);
    for (const [key, isRed] of RED_POINTS) {
      RedPointData.register(key, this, () => this.hero !== null && isRed(this.hero));
    }
  }

  /** Shows a hero, also one that has changed. False when there is no such card. */
  build(hero: HeroInfo): boolean {
    const card = C.HeroCfg[hero.cardId];
    if (!card) {
      sayError('config == null', hero.cardId);
      return false;
    }
    this.hero = hero;
    const tabs = tabsOf(hero);
    this.list.update(tabs);
    const wanted = tabs.findIndex(({ type }) => type === this.wanted && this.pages[type]);
    this.wanted = undefined;
    if (wanted >= 0) this.chosen = wanted;
    if (!tabs[this.chosen]) this.chosen = 0;
    this.list.selectQuietly(this.chosen);
    this.list.scrollTo(this.chosen);
    this.show(tabs[this.chosen]);
    if (!HeroData.checkPup(hero.cardId)) for (const { type } of tabs) R.notifyView(EEvent.RedCheck, { key: type });
    return true;
  }

  private onSelect(index: number): void {
    const chosen = this.list.getItem<Tab>(index);
    if (!chosen) return;
    if (!this.pages[chosen.type]) {
      this.list.selectQuietly(this.chosen);
      showUnbuiltTip();
      return;
    }
    const isNew = index !== this.chosen;
    this.chosen = index;
    this.show(chosen);
    if (isNew && GuideControll.isGHeroTab()) GuideControll.handleNextGuide(1, 36);
  }

  private show({ type }: Tab): void {
    for (const page of Object.values(this.pages)) page.visible = false;
    const page = this.pages[type];
    if (!page || !this.hero) return;
    page.visible = true;
    page.setUpgradeData(this.hero);
    page.updateTopBar();
  }

  /** The hero's page lies on top again. */
  refresh(): void {
    Object.values(this.pages)
      .find(page => page.visible)
      ?.onRefresh();
  }

  destroy(): void {
    for (const [key] of RED_POINTS) RedPointData.remove(key);
  }
}

function tabsOf(hero: HeroInfo): Tab[] {
  const { cardId, heroId, star } = hero;
  const { nestCardId } = C.HeroCfg[cardId]!;
  const first = tab(EFuncType.HeroUpgrade, '培养');
  if (HeroData.checkPup(cardId)) return [first];
  const rises = star >= RISING;
  const hasSkins = HeroSkinData.checkHaveSkin(cardId) && HeroSkinData.getSkinIdListByHeroId(heroId).length > 0;
  const others: [EFuncType, string | number, boolean][] = [
    [EFuncType.HeroEquip, 4000002, true],
    [EFuncType.HeroUpStar, 2021011, nestCardId > 0 && rises],
    [EFuncType.HeroHeCheng, 2021011, !rises && Boolean(C.HeroComCfg[nestCardId]?.isShow)],
    [EFuncType.HeroSkin, 2300001, hasSkins],
    [EFuncType.HeroMing, 2024002, star >= (ConfigUtils.getGlobalInt(MING_STAR) ?? 0)],
    [EFuncType.WarSpirit, '战灵', true],
  ];
  const shown = others.filter(
    ([type, , has]) => has && (type === EFuncType.HeroEquip || FuncUtils.FuncBtnShow(type, false, hero)),
  );
  return [first, ...shown.map(([type, text]) => tab(type, text))];
}
