import type { BuildingFunction } from '#formats/city';
import type { Svg } from '../../../draw/svg';
import { arena, endlessTower, fountain, market, smithy } from './centre';
import { bounties, cave, lair, observatory, totems } from './east';
import { castle, trials, voidRing } from './far';
import { altar, circleOfSummons, gates, mine, temple } from './west';

export interface Building {
  /** The origin of the drawing is the middle of the foot. */
  art(): Svg;
  /** Height of the part that is drawn below the foot, in stage units. */
  below?: number;
}

/** Buildings of the city, by function id. */
export const BUILDINGS: Readonly<Record<number, Building>> = {
  1010: { art: altar },
  1020: { art: circleOfSummons },
  1030: { art: voidRing },
  1040: { art: market },
  1050: { art: bounties },
  1060: { art: smithy },
  1070: { art: observatory },
  1080: { art: endlessTower },
  1090: { art: arena },
  1100: { art: castle, below: 318 },
  1110: { art: gates },
  1120: { art: totems },
  1130: { art: fountain },
  1140: { art: cave },
  1150: { art: mine },
  1160: { art: trials },
  1170: { art: temple },
  1190: { art: lair },
} satisfies Record<BuildingFunction, Building>;
