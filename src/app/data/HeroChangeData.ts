import { C, rowsOf } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import type { Cfg, GItem } from '#formats/records';
import { getHeroTeamByCardId } from './hero/cards';
import type { HeroInfo } from './hero/HeroInfo';
import { getHeroByCardId, getHeroByTeam, type HeroFilter, passesHighStarFilter } from './hero/lists';
import { isSpare, sortArr, staysChosen } from './hero/materials';

/** The two lists of the swap screen. */
export enum SwapList {
  Targets = 0,
  OwnHeroes = 1,
}

/** Its costs, or those of the first row, are shown until a target is chosen. */
const DEFAULT_ROW = 1160110;

/** What is chosen for a swap. */
export class HeroChangeData {
  static selectType = SwapList.Targets;
  /** The card that the player wants. */
  static ITargetResSelect: Cfg<'HeroCfg'> | null = null;
  /** The hero that the player gives up. */
  static IHeroResSelect: HeroInfo | null = null;
  static costHero: HeroInfo[] = [];
  /** Whether the player has chosen `costHero`. Otherwise they were chosen automatically. */
  private static isPicked = false;

  static readonly clear = fresh(HeroChangeData);

  /** The card whose costs are shown. */
  private static get costId(): number {
    return (HeroChangeData.ITargetResSelect ?? C.HeroSExCfg[DEFAULT_ROW] ?? rowsOf(C.HeroSExCfg)[0]).cardId;
  }
  /** The goods that a swap for a card costs. */
  static getCostValuesByCardID(cardId = HeroChangeData.costId): GItem {
    return C.HeroSExCfg[cardId]!.otherCon;
  }
  /** The card of its material heroes, and how many it takes. */
  static getCostCardByCardID(cardId = HeroChangeData.costId): Pick<Cfg<'HeroSExCfg'>, 'cardCon' | 'cardNum'> {
    return C.HeroSExCfg[cardId]!;
  }

  static getTargets(filters: readonly HeroFilter[]): Cfg<'HeroCfg'>[] {
    return rowsOf(C.HeroSExCfg)
      .flatMap(({ cardId, isShow }) => (isShow && C.HeroCfg[cardId]) || [])
      .filter(({ cardId, star }) => passesHighStarFilter({ star, team: getHeroTeamByCardId(cardId) }, filters))
      .sort((a, b) => a.star - b.star || a.cardId - b.cardId);
  }

  /** The player's heroes of the target's camp and star. */
  static getHeroByTeam(): HeroInfo[] {
    const target = HeroChangeData.ITargetResSelect;
    if (!target) return [];
    return getHeroByTeam(getHeroTeamByCardId(target.cardId), true)
      .filter(({ cardId, star }) => star === target.star && !C.HeroCfg[cardId]?.isPup)
      .sort(sortArr);
  }

  static getTargetSelect(cardId: number): boolean {
    return HeroChangeData.ITargetResSelect?.cardId === cardId;
  }
  static getHeroSelect(id: number): boolean {
    return HeroChangeData.IHeroResSelect?.id === id;
  }

  /** Chooses the material heroes anew. The hero to give up is forgotten: it may not fit the new target. */
  static addHeroToTarget(card: Cfg<'HeroCfg'>): void {
    HeroChangeData.ITargetResSelect = card;
    HeroChangeData.IHeroResSelect = null;
    const { cardCon, cardNum } = HeroChangeData.getCostCardByCardID();
    HeroChangeData.costHero = getHeroByCardId(cardCon).filter(isSpare).slice(0, cardNum);
    HeroChangeData.isPicked = false;
  }

  static pickCost(heroes: HeroInfo[]): void {
    HeroChangeData.costHero = heroes;
    HeroChangeData.isPicked = true;
  }

  /** Forgets everything that is chosen. */
  static setChangeData(): void {
    HeroChangeData.ITargetResSelect = HeroChangeData.IHeroResSelect = null;
    HeroChangeData.costHero = [];
  }

  /** Whoever was raised under another window fits no more. Nobody is chosen before the target. */
  static dropGoneHeroes(): void {
    const { ITargetResSelect: target, IHeroResSelect: own, costHero } = HeroChangeData;
    if (!target) return;
    const fits = ({ id }: HeroInfo, heroes: HeroInfo[]) => heroes.some(hero => hero.id === id);
    if (own && !fits(own, HeroChangeData.getHeroByTeam())) HeroChangeData.IHeroResSelect = null;
    const materials = getHeroByCardId(HeroChangeData.getCostCardByCardID().cardCon);
    HeroChangeData.costHero = costHero.filter(
      hero => fits(hero, materials) && staysChosen(hero, HeroChangeData.isPicked),
    );
  }

  static checkEnoughHero(): boolean {
    const { ITargetResSelect, costHero, getCostCardByCardID } = HeroChangeData;
    return ITargetResSelect !== null && costHero.length >= getCostCardByCardID().cardNum;
  }
  static getCostHeroIds(): number[] {
    return HeroChangeData.costHero.map(({ id }) => id);
  }
}
