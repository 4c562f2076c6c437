import { MsgTips } from '#app/components/pop/MsgTips';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { HeroNav } from '#enums/event/HeroNav';
import { Setting } from '#enums/settings';
import type { GItem } from '#formats/records';
import { getStarByCardId } from './hero/cards';
import type { HeroInfo } from './hero/HeroInfo';
import { isSpare, staysChosen } from './hero/materials';
import { shareOf, sumCosts, sumItemCount, wornItems } from './hero/refunds';

declare module '#core/notifications' {
  interface Bodies {
    [HeroNav.updateHeroResolveSelectHero]: HeroInfo[];
  }
}

/** How a hero came into the pool. */
export enum EResHandlerType {
  Manual = 1_000_001,
  OneKey = 1_000_002,
}

export enum HeroResTipsType {
  UN_TIPS = 0,
  SYNTHESES = 1,
  OVER4STAR = 2,
}

const TEXT_NOTHING_TO_CHOOSE = 1010014;
const WARNING_STAR = 4;

/** The heroes that are chosen to be resolved, and the preview of what they return. */
export class HeroResolveData {
  /** By how they came into the pool. */
  private static readonly IHeroSelectDic: Record<EResHandlerType, HeroInfo[]> = {
    [EResHandlerType.Manual]: [],
    [EResHandlerType.OneKey]: [],
  };

  static readonly clear = fresh(HeroResolveData);

  static get capacity(): number {
    return setting(Setting.ResolvedAtOnce);
  }
  static getSelectNum(): number {
    return HeroResolveData.getSelectList().length;
  }
  static getCanSelect(): boolean {
    return HeroResolveData.getSelectNum() < HeroResolveData.capacity;
  }
  static getHeroSelect(id: number): boolean {
    return HeroResolveData.getSelectList().some(hero => hero.id === id);
  }
  static getIdFromHandType(id: number, way: EResHandlerType): boolean {
    return HeroResolveData.getSelectListByType(way).some(hero => hero.id === id);
  }

  static getSelectListByType(way: EResHandlerType): HeroInfo[] {
    return HeroResolveData.IHeroSelectDic[way];
  }
  /** The heroes picked by hand come first. */
  static getSelectList(): HeroInfo[] {
    return Object.values(HeroResolveData.IHeroSelectDic).flat();
  }
  static getSelectHeroIds(): number[] {
    return HeroResolveData.getSelectList().map(({ id }) => id);
  }

  /** False when the pool is full or has the hero already. */
  static addHeroToSelect(way: EResHandlerType, hero: HeroInfo): boolean {
    const fits = HeroResolveData.getCanSelect() && !HeroResolveData.getHeroSelect(hero.id);
    if (fits) HeroResolveData.IHeroSelectDic[way].push(hero);
    return fits;
  }
  static removeHeroAtSelect({ id }: HeroInfo): void {
    HeroResolveData.keep(hero => hero.id !== id);
  }
  static clearSelectList(): void {
    HeroResolveData.keep(() => false);
  }
  static dropGoneHeroes(): void {
    HeroResolveData.keep((hero, way) => staysChosen(hero, way === EResHandlerType.Manual));
  }
  private static keep(stays: (hero: HeroInfo, way: EResHandlerType) => boolean): void {
    const { IHeroSelectDic } = HeroResolveData;
    for (const way of [EResHandlerType.Manual, EResHandlerType.OneKey])
      IHeroSelectDic[way] = IHeroSelectDic[way].filter(hero => stays(hero, way));
  }

  static canResolve({ cardId, heroId, star }: HeroInfo): boolean {
    return C.HeroCfg[cardId]?.isPup === 0 && Boolean(C.HeroDescCfg[star] && C.HeroBaseCfg[heroId]);
  }

  /** Fills the pool with the spare heroes of a list, in its order. */
  static oneKey(list: readonly { heroData: HeroInfo }[]): void {
    const added: HeroInfo[] = [];
    for (const { heroData: hero } of list) {
      const isEligible = HeroResolveData.canResolve(hero) && isSpare(hero);
      if (isEligible && HeroResolveData.addHeroToSelect(EResHandlerType.OneKey, hero)) added.push(hero);
    }
    if (added.length) R.notifyView(HeroNav.updateHeroResolveSelectHero, added);
    else MsgTips.tipsError2Tag(TEXT_NOTHING_TO_CHOOSE);
  }

  static getIsOver4Star(cardId: number): boolean {
    return getStarByCardId(cardId) >= WARNING_STAR;
  }
  /** Their card ids. */
  static getOver4StarHeros(): number[] {
    const cards = HeroResolveData.getSelectList().map(({ cardId }) => cardId);
    return cards.filter(HeroResolveData.getIsOver4Star);
  }
  static getTipsType(): HeroResTipsType {
    return HeroResolveData.getOver4StarHeros().length ? HeroResTipsType.OVER4STAR : HeroResTipsType.UN_TIPS;
  }

  static getPreviewProps(): GItem[] {
    const goods = HeroResolveData.getSelectList().flatMap(hero => {
      const row = C.HeroDescCfg[hero.star];
      const starReward = row ? [...row.rewards, ...(checkIsEmptyReward(row.rew1) ? [] : [row.rew1])] : [];
      return [...starReward, ...getSingleHeroReturnProps(hero)];
    });
    return sumItemCount(goods).sort((a, b) => a.attr - b.attr || a.id - b.id);
  }
}

/** Currencies have the id 0. */
const checkIsEmptyReward = ({ attr, id, num }: GItem): boolean => !attr || id === undefined || !num;

const getSingleHeroReturnProps = (hero: HeroInfo): GItem[] => [
  ...wornItems(hero),
  ...getHeroUpLevelCost(hero),
  ...getHeroCrystalCost(hero),
];

function getHeroUpLevelCost({ level }: HeroInfo): GItem[] {
  const paid = level < 2 ? [] : rowsOf(C.HeroUpCfg).filter(row => row.level <= level);
  return returnedShare(sumCosts(paid), Setting.ResolveLevelRefund);
}

const getHeroCrystalCost = ({ crisId }: HeroInfo): GItem[] =>
  returnedShare(getCrystalCostByLv(C.CrisCfg[crisId]?.lv ?? 0), Setting.ResolveCrystalRefund);

/** What a crystal has cost until it reached a level. */
const getCrystalCostByLv = (level: number): GItem[] => sumCosts(rowsOf(C.CrisCfg).filter(({ lv }) => lv < level));

/** Rounded up. An item that the setting does not name is not returned. */
const returnedShare = (costs: readonly GItem[], settingId: number): GItem[] =>
  costs.flatMap(cost => {
    const share = shareOf(settingId, cost);
    return share ? [{ ...cost, num: Math.ceil((cost.num * share) / 100) }] : [];
  });
