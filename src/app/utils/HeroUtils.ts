import { C, rowsOf } from '#app/config/C';
import type { Cfg } from '#formats/records';

type Halo = Cfg<'HeroHaroCfg'>;
type Bonus = Cfg<'HeroHalosCfg'>;
type Demand = Halo['con'][number];

interface Card {
  cardId: number;
}

const BY_CAMP = 1;
/** Bonuses of this type go by a number of heroes, those of the other by a camp. */
const BY_NUMBER = 1;

/** Counts heroes by camp and by job. */
function count(heroes: readonly Card[]): (demand: Demand, byCamp: boolean) => number {
  const bases = heroes.map(({ cardId }) => C.HeroBaseCfg[C.HeroCfg[cardId]?.heroId ?? 0]);
  return ({ team, job }, byCamp) => bases.filter(base => (byCamp ? base?.team === team : base?.job === job)).length;
}

/** Formation halos: bonuses for combinations of heroes. */
export const HeroUtils = {
  /** The ids of the active ones. Of a group only the highest counts; groups come last. */
  getHalos(heroes: readonly Card[]): number[] {
    const of = count(heroes);
    const isActive = ({ type, con }: Halo) => con.every(demand => of(demand, type === BY_CAMP) >= demand.num);
    const alone: number[] = [];
    const groups: Record<number, number> = {};
    for (const halo of rowsOf(C.HeroHaroCfg).filter(isActive)) {
      if (halo.com) groups[halo.com] = Math.max(groups[halo.com] ?? 0, halo.id);
      else alone.push(halo.id);
    }
    return [...alone, ...Object.values(groups)];
  },

  /** The halo that the heroes come closest to, and how many of them count for it. */
  getHalos2(heroes: readonly Card[]): { id: number; rate: number } | undefined {
    const of = count(heroes);
    const rate = ({ con }: Halo) =>
      con.reduce((sum, demand) => sum + Math.min(of(demand, Boolean(demand.team)), demand.num), 0);
    return rowsOf(C.HeroHaroCfg)
      .map(halo => ({ id: halo.id, rate: rate(halo) }))
      .sort((a, b) => b.rate - a.rate)[0];
  },

  /** What halos of a type bring. */
  getHalos3: (type: number): Bonus[] => rowsOf(C.HeroHalosCfg).filter(row => row.type === type),

  /** The first of a type for so many heroes or, in the second type, for a camp. */
  getHaloCfg: (type: number, value: number): Bonus | undefined =>
    HeroUtils.getHalos3(type).find(({ con, camp }) => (type === BY_NUMBER ? con : camp) === value),
};
