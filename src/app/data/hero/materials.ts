import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { Derived } from '#core/config/Derived';
import { groupBy } from '#core/config/grouping';
import { ESelectMaterial } from '#enums/ComEnums';
import type { Cfg, Need } from '#formats/records';
import { BattleSetData } from '../BattleSetData';
import { FetterData } from '../FetterData';
import { getAllHeroes, HeroData } from '../HeroData';
import { JJCCrossData } from '../JJCCrossData';
import { JJCTimeData } from '../JJCTimeData';
import { MineData } from '../MineData';
import { getHeroIdByCardId, getHeroTeamByCardId, getStarByCardId, rowOf } from './cards';
import type { HeroInfo } from './HeroInfo';
import { getHeroByCardId, getHeroByHidStar, getHeroByStar, getHeroByTeamStar } from './lists';

// Heroes are raised by giving others away. What a step asks for is a need: so many heroes, and how its value picks
// them.

export enum NeedType {
  /** The same hero at a star. */
  SameHero = 1,
  Card = 2,
  /** Any hero of the camp at a star. */
  Camp = 3,
  /** Any hero at a star. */
  Star = 4,
}

/** Whom a need is about: the hero that is raised, or the card that is made. */
interface Target {
  heroId: number;
  team: number;
}

/** The heroes that a need can take. */
function heroesFor({ type, value }: Need, { heroId, team }: Target, from?: HeroInfo[]): HeroInfo[] {
  switch (type) {
    case NeedType.SameHero:
      return getHeroByHidStar(heroId, value, from);
    case NeedType.Card:
      return getHeroByCardId(value, from);
    case NeedType.Camp:
      return getHeroByTeamStar(team, value, from);
    case NeedType.Star:
      return getHeroByStar(value, from);
    default:
      return [];
  }
}

const targetOf = (cardId: number): Target => ({
  heroId: getHeroIdByCardId(cardId),
  team: C.HeroComCfg[cardId]?.team ?? getHeroTeamByCardId(cardId),
});

/** Heroes in the arena's defence can't be spent. */
export const isDefending = ({ id }: HeroInfo): boolean => BattleSetData.checkArenaTeam(id);

/** The player's heroes, those who defend the arena first: only the first need of a recipe may take them. */
export function defendersFirst(): HeroInfo[] {
  const heroes = getAllHeroes();
  return [...heroes.filter(isDefending), ...heroes.filter(hero => !isDefending(hero))];
}

/** Whether the player may choose a hero to be consumed. */
export const isFree = (hero: HeroInfo): boolean => !hero.lock && !isDefending(hero);

/**
 * Whether a hero may be consumed without the player having chosen it: whoever stands in a line-up fights there, and a
 * bond is weaker without its heroes. Every automatic choice of heroes goes by this.
 */
export const isSpare = (hero: HeroInfo): boolean =>
  isFree(hero) &&
  ![BattleSetData, JJCTimeData, JJCCrossData, MineData].some(store => store.checkInLineUp(hero.id)) &&
  !FetterData.checkUseFetter(hero);

/**
 * Whether a chosen hero stays chosen: not one who is gone by now, nor one whom the player has placed in a line-up since
 * the game chose them. `isPicked` tells whether the player chose them.
 */
export function staysChosen({ id }: HeroInfo, isPicked: boolean): boolean {
  const hero = HeroData.getHeroById(id);
  return Boolean(hero && (isPicked || isSpare(hero)));
}

/** The order of the heroes that can be swapped or rolled back. */
export const sortArr = (a: HeroInfo, b: HeroInfo): number =>
  b.level - a.level || a.star - b.star || a.cardId - b.cardId;

export const getHeroMaterial = (hero: HeroInfo, need: Need): HeroInfo[] => heroesFor(need, hero);

/** Copies, for a picker that marks them. */
export const getMaterials = (need: Need | undefined, cardId: number): HeroInfo[] =>
  need ? heroesFor(need, targetOf(cardId)).map(hero => ({ ...hero })) : [];

/** The card that a need names, where it names one. */
export function getMaterialsCfg({ type, value }: Need, cardId: number): Cfg<'HeroCfg'> | undefined {
  const card =
    type === NeedType.SameHero
      ? ConfigUtils.getHeroByHIdStar(getHeroIdByCardId(cardId), value)
      : type === NeedType.Card
        ? C.HeroCfg[value]
        : undefined;
  return card && { ...card };
}

/** How many heroes the needs can take, one after the other. No hero counts twice. */
function count(needs: readonly Need[], target: Target, heroes: HeroInfo[], mayDefend: boolean): number {
  const taken = new Set<HeroInfo>();
  for (const [place, need] of needs.entries()) {
    const enough = taken.size + (need.num || 1);
    for (const hero of heroesFor(need, target, heroes)) {
      if (mayDefend && place === 0 ? !hero.lock : isFree(hero)) taken.add(hero);
      if (taken.size === enough) break;
    }
  }
  return taken.size;
}

/** The main hero, then the heroes to spend. A recipe may leave some of those out. */
export const needsOf = ({ needCard1, needCard2, needCard3, needCard4 }: Cfg<'HeroComCfg'>): Need[] =>
  [needCard1, needCard2, needCard3, needCard4].filter(({ type }) => type);

/** How many heroes of a list a card can be made of. */
export function getComposeHaveCardNum(heroes: HeroInfo[], cardId: number): number {
  const recipe = rowOf('HeroComCfg', cardId);
  return recipe ? count(needsOf(recipe), targetOf(cardId), heroes, true) : 0;
}

/** How many heroes can be given for the next star of one of them. */
export function getUpstarHaveCardNum(cardId: number, id: number): number {
  const needs = rowOf('HeroUpStarCfg', getStarByCardId(cardId))?.needCard ?? [];
  const others = getAllHeroes().filter(hero => hero.id !== id);
  return count(needs, targetOf(cardId), others, false);
}

// --- Recipes ---------------------------------------------------------------------------------

export interface Recipe {
  cardId: number;
  star: number;
}

const recipes = new Derived('HeroComCfg', rows =>
  groupBy(
    rows.filter(({ isShow }) => isShow),
    'team',
  ),
);

/** The cards of a camp that the player can make. */
export const getComposeTeamList = (team: number): Recipe[] =>
  (recipes.value[team] ?? []).map(({ cardId, star }) => ({ cardId, star }));

// --- Pickers ---------------------------------------------------------------------------------

/** A hero in a picker; what it is sorted by stands beside. */
export interface MaterialEntry {
  heroData: HeroInfo;
  state: ESelectMaterial;
  level?: number;
  cardId?: number;
  team?: number;
}

type Chosen = readonly { id: number }[];

/** Whom a picker shows. Heroes who were chosen for another need are not offered again. */
export function GetCanSelectMaterialList(
  materials: readonly HeroInfo[] | undefined,
  selected: Chosen | undefined,
  others: Chosen | undefined,
  except = 0,
): MaterialEntry[] {
  if (!materials || !selected || !others) {
    sayError('materials == null');
    return [];
  }
  const has = (list: Chosen, { id }: HeroInfo) => list.some(one => one.id === id);
  return materials.flatMap((heroData): MaterialEntry[] => {
    if (heroData.id === except) return [];
    if (has(selected, heroData)) return [{ heroData, state: ESelectMaterial.STATE_SELECTED }];
    if (has(others, heroData)) return [];
    const { level, cardId, team } = heroData;
    return [{ heroData, state: stateOf(heroData), level, cardId, team }];
  });
}

function stateOf(hero: HeroInfo): ESelectMaterial {
  if (hero.lock) return ESelectMaterial.STATE_LOCK;
  return isDefending(hero) ? ESelectMaterial.STATE_FIRGHT : ESelectMaterial.STATE_CAN_SELECT;
}

/** The state of a hero in the lists of resolve, swap and rollback. */
export enum HeroSelectType {
  CAN_SELECT = 0,
  LOCK = 1,
  IN_ARENA = 2,
  SELECTED = 3,
  /** The card that is wanted. */
  SOME = 4,
}

export function selectTypeOf(hero: HeroInfo, isSelected: boolean): HeroSelectType {
  if (isSelected) return HeroSelectType.SELECTED;
  if (hero.lock) return HeroSelectType.LOCK;
  return isDefending(hero) ? HeroSelectType.IN_ARENA : HeroSelectType.CAN_SELECT;
}
