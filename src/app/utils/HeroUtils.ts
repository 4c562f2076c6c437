import { C, rowsOf } from '#core/config/C';
import type { Cfg } from '#formats/records';

type Bonus = Cfg<'HeroHalosCfg'>;

/** Bonuses of this type go by a number of heroes, those of the other by a camp. */
const BY_NUMBER = 1;

/** Formation halos: bonuses for combinations of heroes. */
export const HeroUtils = {
  /** The bonuses of a halo type. */
  getHalos3: (type: number): Bonus[] => rowsOf(C.HeroHalosCfg).filter(row => row.type === type),

  /** The first of a type for so many heroes or, in the second type, for a camp. */
  getHaloCfg: (type: number, value: number): Bonus | undefined =>
    HeroUtils.getHalos3(type).find(({ con, camp }) => (type === BY_NUMBER ? con : camp) === value),
};
