import type { HeroInfo } from '#app/data/HeroData';
import { HeroSkinData } from '#app/data/HeroSkinData';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { checkPup } from '#app/data/hero/cards';
import {
  checkCrystalRed,
  checkEmptyEquipRed,
  checkMingShowRed,
  checkShenqiRed,
  checkSkinShowRed,
  checkUpgradeRed,
  checkUpStarShowRed,
} from '#app/data/hero/redPoints';
import { RedPointData } from '#app/data/RedPointData';
import { StrongerData } from '#app/data/StrongerData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import type { Nodes } from '#generated/nodes';
import { findContent, type HeroPage, type TabContent } from './tabs/contents';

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

/** From this star on heroes get the star-up tab; below it, the compose tab. */
const RISING = 6;

/** The red point rule of each tab. */
const RED_POINTS: [EFuncType, (hero: HeroInfo) => boolean][] = [
  [EFuncType.HeroUpgrade, checkUpgradeRed],
  [EFuncType.HeroEquip, hero => checkCrystalRed(hero) || checkShenqiRed(hero) || checkEmptyEquipRed(hero)],
  [EFuncType.HeroHeCheng, checkUpStarShowRed],
  [EFuncType.HeroUpStar, checkUpStarShowRed],
  [EFuncType.HeroMing, checkMingShowRed],
  [EFuncType.HeroSkin, checkSkinShowRed],
  [EFuncType.WarSpirit, HeroWarSpiritData.checkWarSpiritShowRed],
];

type Host = Pick<Nodes<'hero/HeroMain'>, 'list_tab' | 'box_content' | 'box_info' | 'img_tabBg' | 'upgradeView'>;

/** The tab bar of the hero's page. The level-up content is part of the scene; the others come from `tabs/`. */
export class HeroTabs {
  /** The tab to select at the next build. */
  wanted?: EFuncType;
  private hero: HeroInfo | null = null;
  private tabSelectIndex = 0;
  private readonly levelUp: TabContent;
  private readonly pages = new Map<TabContent, HeroPage>();

  constructor(private readonly host: Host) {
    this.levelUp = { types: [EFuncType.HeroUpgrade], create: () => host.upgradeView, hasInfoBox: true };
    this.pages.set(this.levelUp, host.upgradeView);
    host.list_tab.selectEnable = true;
    host.list_tab.selectHandler = index => this.onSelect(index);
    this.registerRedPoints();
  }

  /** Again on return: a second hero's page, opened above this one, has removed them. */
  private registerRedPoints(): void {
    for (const [key, isRed] of RED_POINTS)
      RedPointData.register(key, this, () => this.hero !== null && isRed(this.hero));
  }

  /** Shows a hero, also one that has changed. False when there is no such card. */
  build(hero: HeroInfo): boolean {
    if (!C.HeroCfg[hero.cardId]) {
      sayError('config == null', hero.cardId);
      return false;
    }
    this.hero = hero;
    const { list_tab: list } = this.host;
    const tabs = tabsOf(hero);
    list.update(tabs);
    const wanted = tabs.findIndex(({ type }) => type === this.wanted);
    this.wanted = undefined;
    this.tabSelectIndex = wanted >= 0 ? wanted : (StrongerData.goIndex ?? this.tabSelectIndex);
    StrongerData.goIndex = null;
    if (!tabs[this.tabSelectIndex]) this.tabSelectIndex = 0;
    list.selectQuietly(this.tabSelectIndex);
    this.show(this.contentOf(tabs[this.tabSelectIndex].type));
    this.checkRedPoints();
    return true;
  }

  /** Also after each change of a hero: hidden pages ignore it. */
  checkRedPoints(): void {
    for (const { type } of this.host.list_tab.array as Tab[]) R.notifyView(EEvent.RedCheck, { key: type });
  }

  /** The page of a tab, once the tab has been shown. */
  pageOf(type: EFuncType): HeroPage | undefined {
    return this.pages.get(this.contentOf(type));
  }

  private contentOf(type: EFuncType): TabContent {
    return type === EFuncType.HeroUpgrade ? this.levelUp : findContent(type);
  }

  private onSelect(index: number): void {
    const { list_tab: list } = this.host;
    const chosen = list.getItem<Tab>(index);
    if (!chosen) return;
    this.tabSelectIndex = index;
    this.show(this.contentOf(chosen.type));
  }

  private show(content: TabContent): void {
    const { box_content, box_info, img_tabBg } = this.host;
    for (const page of this.pages.values()) page.visible = false;
    box_info.visible = Boolean(content.hasInfoBox);
    img_tabBg.visible = Boolean(content.background);
    if (content.background) img_tabBg.src = content.background;

    let page = this.pages.get(content);
    if (!page) {
      page = content.create();
      this.pages.set(content, page);
      box_content.addChild(page);
    }
    page.visible = true;
    // At every showing: a hidden page ignores notifications, and the hero may have changed on another tab.
    if (this.hero) page.setData(this.hero);
    page.updateTopBar();
  }

  /** The hero's page is the top view again. */
  refresh(): void {
    [...this.pages.values()].find(page => page.visible)?.onRefresh();
    this.registerRedPoints();
    this.checkRedPoints();
  }

  destroy(): void {
    for (const [key] of RED_POINTS) RedPointData.remove(key);
  }
}

function tabsOf(hero: HeroInfo): Tab[] {
  const { cardId, heroId, star } = hero;
  const { nestCardId } = C.HeroCfg[cardId]!;
  const first = tab(EFuncType.HeroUpgrade, '培养');
  if (checkPup(cardId)) return [first];
  const rises = star >= RISING;
  const hasSkins = HeroSkinData.checkHaveSkin(cardId) && HeroSkinData.getSkinIdListByHeroId(heroId).length > 0;
  const others: [EFuncType, string | number, boolean][] = [
    [EFuncType.HeroEquip, 4000002, true],
    [EFuncType.HeroUpStar, 2021011, nestCardId > 0 && rises],
    [EFuncType.HeroHeCheng, 2021011, !rises && Boolean(C.HeroComCfg[nestCardId]?.isShow)],
    [EFuncType.HeroSkin, 2300001, hasSkins],
    [EFuncType.HeroMing, 2024002, star >= setting(Setting.InscriptionStar)],
    [EFuncType.WarSpirit, '战灵', true],
  ];
  // Only the war spirits ask for the hero's own level. The inscriptions' slots say which level they need.
  const askedOf = (type: EFuncType) => (type === EFuncType.WarSpirit ? hero : undefined);
  const shown = others.filter(
    ([type, , has]) => has && (type === EFuncType.HeroEquip || FuncUtils.FuncBtnShow(type, false, askedOf(type))),
  );
  return [first, ...shown.map(([type, text]) => tab(type, text))];
}
