import type { BattleFighter } from '#app/battle/report/BattleFighter';
import type { BattleRecord } from '#app/battle/report/BattleRecord';
import { BattleSide } from '#enums/battle';

/** What is compared: damage, healing, or damage taken. */
export enum ShowType {
  Hurt = 0,
  Cure = 1,
  BeHurt = 2,
}
export type Kind = keyof typeof ShowType;
const KINDS = ['Hurt', 'Cure', 'BeHurt'] as const satisfies Kind[];

/** The side that attacked stands on the left, whoever the player is. */
export type Side = 'my' | 'be';

/** Of each side and kind: the sum, and the row of the best fighter; -1 for its totem. */
type Figures = Record<`${Side}${'Total' | 'Best'}${Kind}`, number>;

/** Two fighters side by side. */
export interface InfoRow extends Figures {
  showType: ShowType;
  myUnit: BattleFighter | null;
  beUnit: BattleFighter | null;
}

/** What one did of a kind, in all and as a part of its side's sum. */
export interface Share {
  value: number;
  share: number;
  isBest: boolean;
}

export const kindOf = (showType: ShowType): Kind => KINDS[showType];

export function shareOf(figures: Figures, side: Side, kind: Kind, unit: BattleFighter, row: number): Share {
  const value = unit[`total${kind}`];
  const total = figures[`${side}Total${kind}`];
  return { value, share: total ? value / total : 0, isBest: row === figures[`${side}Best${kind}`] };
}

/** The least number of rows. */
const LEAST = 7;

/** Pairs the fighters into rows, leaving out totems. */
function pairUp(left: readonly BattleFighter[], right: readonly BattleFighter[]): Pair[] {
  const count = Math.max(LEAST, left.length, right.length);
  const pairs = Array.from({ length: count }, (_, i): Pair => [left[i] ?? null, right[i] ?? null]);
  return pairs
    .filter(pair => pair.some(unit => unit && !unit.isTotem) || !pair.some(unit => unit))
    .map(([my, be]) => [my?.isTotem ? null : my, be?.isTotem ? null : be]);
}
type Pair = [my: BattleFighter | null, be: BattleFighter | null];

/** The first of those who did most, if they did more than their totem. */
function bestOf(units: readonly (BattleFighter | null)[], totem: BattleFighter | null, kind: Kind): number {
  const values = units.map(unit => unit?.[`total${kind}`] ?? 0);
  const most = Math.max(...values);
  return most > (totem?.[`total${kind}`] ?? 0) ? values.indexOf(most) : -1;
}

/** Both sides of a battle, fighter by fighter. */
export function compare(battle: BattleRecord): { rows: InfoRow[]; figures: Figures } {
  const own = { side: BattleSide.SideDown, name: 'my', totem: battle.myWarcraft } as const;
  const other = { side: BattleSide.SideUp, name: 'be', totem: battle.beWarcraft } as const;
  const [left, right] = battle.isAttackCamp ? [own, other] : [other, own];
  const pairs = pairUp(battle.getCampUnits(left.side), battle.getCampUnits(right.side));
  const figures = {} as Figures;
  for (const [i, { name, totem }] of [left, right].entries()) {
    const side: Side = i ? 'be' : 'my';
    const units = pairs.map(pair => pair[i]);
    for (const kind of KINDS) {
      figures[`${side}Total${kind}`] = battle[`${name}Total${kind}`];
      figures[`${side}Best${kind}`] = bestOf(units, totem, kind);
    }
  }
  const rows = pairs.map(([myUnit, beUnit]) => ({ ...figures, showType: ShowType.Hurt, myUnit, beUnit }));
  return { rows, figures };
}
