import { getHeroJobByCardId, getHeroTeamByCardId } from '#app/data/hero/cards';
import { C, rowsOf } from '#core/config/C';
import type { Cfg } from '#formats/records';

type Bonus = Cfg<'HeroHalosCfg'>;

/** Bonuses of this type go by a number of heroes, those of the other by a camp. */
const BY_NUMBER = 1;

type Halo = Cfg<'HeroHaroCfg'>;
type Heroes = readonly { cardId: number }[];

/** How many heroes each condition of a halo asks for, and how many of the given ones meet it. */
function countsOf({ con }: Halo, heroes: Heroes): { met: number; num: number }[] {
  return con.map(({ team, job, num }) => ({
    num,
    met: heroes.filter(({ cardId }) =>
      team ? getHeroTeamByCardId(cardId) === team : getHeroJobByCardId(cardId) === job,
    ).length,
  }));
}

/** Formation halos: bonuses for combinations of heroes. */
export const HeroUtils = {
  /** The ids of the halos that heroes have together. Of those with one `com` only the highest counts, behind the others. */
  getHalos(heroes: Heroes): number[] {
    const active = rowsOf(C.HeroHaroCfg).filter(row => countsOf(row, heroes).every(({ met, num }) => met >= num));
    const highest = new Map(active.toSorted((a, b) => a.com - b.com).map(({ com, id }) => [com, id]));
    highest.delete(0);
    return [...active.filter(({ com }) => !com).map(({ id }) => id), ...highest.values()];
  },

  /** The halo that heroes come closest to. */
  getHalos2(heroes: Heroes): { id: number; rate: number } | undefined {
    const rateOf = (row: Halo) => countsOf(row, heroes).reduce((rate, { met, num }) => rate + Math.min(met, num), 0);
    const rates = rowsOf(C.HeroHaroCfg).map(row => ({ id: row.id, rate: rateOf(row) }));
    return rates.sort((a, b) => b.rate - a.rate)[0];
  },

  /** The bonuses of a halo type. */
  getHalos3: (type: number): Bonus[] => rowsOf(C.HeroHalosCfg).filter(row => row.type === type),

  /** The first of a type for so many heroes or, in the second type, for a camp. */
  getHaloCfg: (type: number, value: number): Bonus | undefined =>
    HeroUtils.getHalos3(type).find(({ con, camp }) => (type === BY_NUMBER ? con : camp) === value),
};
