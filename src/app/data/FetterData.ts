import { RedPointData } from '#app/data/RedPointData';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { Derived } from '#core/config/Derived';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import type { Reply } from '#formats/messages';
import type { HelpHero } from '#formats/messages/bonds';
import { getAllHeroes, HeroData } from './HeroData';
import { getHeroIdByCardId, getStarByCardId } from './hero/cards';
import type { HeroInfo } from './hero/HeroInfo';
import { getHeroByHeroId } from './hero/lists';

export interface Fetter {
  type: number;
  /** The heroes in its slots. */
  helpHero: readonly HelpHero[];
  /** The ids of its active steps. */
  activityFetters: readonly number[];
}

const ALL_STEPS = 3;

const types = new Derived('HeroFetterTypeCfg', rows => rows);
const kinds = new Derived('HeroFetterTypeCfg', rows => [...new Set(rows.flatMap(({ fetterHero }) => fetterHero))]);

/** The first hero of the highest star, for each kind that belongs to a bond. */
function bestOfKinds(heroes: HeroInfo[]): HeroInfo[] {
  const best = new Map<number, HeroInfo>();
  for (const hero of heroes)
    if (FetterData.isHeroFetter(hero.heroId) && hero.star > (best.get(hero.heroId)?.star ?? 0))
      best.set(hero.heroId, hero);
  return [...best.values()];
}

/** The player's bonds, and the heroes that the player lends. */
export class FetterData {
  static mapAllFetter: Record<number, Fetter> = {};
  /** Null until the server's reply. */
  static arrMyAid: readonly HelpHero[] | null = null;
  /** The kinds of heroes that the server has marked red. */
  static arrServerPushHeroId: readonly number[] = [];

  static readonly clear = fresh(FetterData);

  static init(): void {
    RedPointData.register(EFuncType.HeroFetter, FetterData, FetterData.checkTabShowRed);
    RedPointData.register(EFuncType.FZ_HeCheng, FetterData, FetterData.checkBuildShowRed);
  }

  static updateAllFetter({ fetters }: Reply<ProtoDef.onGetFettersReq_1321020>): void {
    for (const { type, helpHero, activityFetters } of fetters)
      FetterData.mapAllFetter[type] = { type, helpHero, activityFetters };
  }
  static updateMyAid({ helpHero }: Reply<ProtoDef.onGetHelpHeroReq_1321000>): void {
    FetterData.arrMyAid = helpHero;
  }

  // --- Tables ------------------------------------------------------------------------------

  static get arrType(): number[] {
    return types.value.map(({ type }) => type);
  }
  /** The kinds of heroes that belong to a bond. */
  static get arrHeroId(): readonly number[] {
    return kinds.value;
  }
  static get lendingSlots(): number {
    return setting(Setting.LentHeroes);
  }
  static getFetterTypeList(kind: number): number[] {
    return types.value.filter(({ fetterHero }) => fetterHero.includes(kind)).map(({ type }) => type);
  }
  static isHeroFetter(kind: number): boolean {
    return FetterData.arrHeroId.includes(kind);
  }
  static getFetterName(type: number): number {
    return C.HeroFetterTypeCfg[type]?.name ?? 0;
  }

  // --- Placed heroes, and candidates ---------------------------------------------------------

  static getFetter(type: number): Fetter {
    return FetterData.mapAllFetter[type] ?? { type, helpHero: [], activityFetters: [] };
  }
  static getPlaced(kind: number, type: number): HelpHero | undefined {
    return FetterData.getFetter(type).helpHero.find(({ cardId }) => getHeroIdByCardId(cardId) === kind);
  }
  static checkUseFetter({ id }: { id: number }): boolean {
    return Object.values(FetterData.mapAllFetter).some(({ helpHero }) => helpHero.some(({ heroId }) => heroId === id));
  }
  static checkUseHelpHero({ heroId }: HelpHero): boolean {
    return FetterData.checkUseFetter({ id: heroId });
  }

  /** The best own hero for a slot that is placed nowhere, and better than an own one that stands there. */
  static getMyFreeHero(kind: number, type: number): HeroInfo | null {
    const bar = HeroData.heroData[FetterData.getPlaced(kind, type)?.heroId ?? 0]?.star ?? 0;
    return (
      bestOfKinds(getHeroByHeroId(kind).filter(hero => hero.star > bar && !FetterData.checkUseFetter(hero)))[0] ?? null
    );
  }

  /** Who may be lent besides (mode 0), or in place of the hero `oldId` (mode 1). */
  static getMyFreeAid(mode: number, oldId: number): HeroInfo[] {
    const old = mode ? HeroData.heroData[oldId] : undefined;
    const lentKinds = (FetterData.arrMyAid ?? []).map(({ heroId }) => HeroData.heroData[heroId]?.heroId);
    return bestOfKinds(
      getAllHeroes().filter(({ heroId, cardId }) =>
        heroId === old?.heroId ? cardId !== old.cardId : !lentKinds.includes(heroId),
      ),
    );
  }

  static getOneKeyMyAid(): HeroInfo[] {
    return bestOfKinds(getAllHeroes()).sort((a, b) => b.star - a.star || b.level - a.level || a.cardId - b.cardId);
  }

  // --- Red points --------------------------------------------------------------------------

  static get hasFreeSlot(): boolean {
    return FetterData.arrMyAid !== null && FetterData.arrMyAid.length < FetterData.lendingSlots;
  }
  static checkMyAidShowRed(): boolean {
    return FetterData.hasFreeSlot && FetterData.getOneKeyMyAid().length >= FetterData.lendingSlots;
  }
  static checkBuildShowRed(): boolean {
    return FetterData.arrServerPushHeroId.length > 0;
  }
  static checkTabShowRed(): boolean {
    return FetterData.checkBuildShowRed() || FetterData.arrType.some(FetterData.checkFetterIconShowRed);
  }
  static checkFetterIconShowRed(type: number): boolean {
    if (FetterData.getFetter(type).activityFetters.length >= ALL_STEPS) return false;
    return C.HeroFetterTypeCfg[type]?.fetterHero.some(kind => FetterData.checkHelpHeroShowRed(kind, type)) ?? false;
  }

  static checkHelpHeroShowRed(kind: number, type: number): boolean {
    if (FetterData.arrServerPushHeroId.includes(kind)) return true;
    const { activityFetters } = FetterData.getFetter(type);
    if (activityFetters.length >= ALL_STEPS) return false;
    const placed = FetterData.getPlaced(kind, type);
    if (!placed) return getHeroByHeroId(kind).length > 0;
    const better = getHeroByHeroId(kind).filter(
      ({ id, star }) => id !== placed.heroId && star > getStarByCardId(placed.cardId),
    );
    return ConfigUtils.getHeroFetterMap(type).some(
      step => !activityFetters.includes(step.id) && better.some(({ star }) => star >= step.star),
    );
  }
}
