import { type Colour, dark, light, mix } from '../../draw/colour';
import { band, gem, shape } from '../../draw/ink';
import type { Svg } from '../../draw/svg';
import type { Point } from '../../models/mesh/piece';
import type { FullLook } from '../look';
import type { Outfit } from '../outfits';
import { lit } from './ink';
import { type Hem, skirt } from './skirt';
import type { Trunk } from './trunk';

const LEATHER = '#b07a48';
const FUR = '#f0e4d2';

interface Cut {
  hem: Hem;
  belt?: Colour;
  /** What lies over the cloth of the chest. */
  over(trunk: Trunk, colour: Colour, trim: Colour): Svg[];
}

const CUTS: Record<Outfit, Cut> = {
  plate: {
    hem: { long: 0.21, flare: 0.07 },
    over: (trunk, _, trim) => [
      shape(`${trunk.trace('-0.62 0.2, 0 0.42, 0.62 0.2, 0.5 0.95, -0.5 0.95, -0.62 0.2')}Z`, trim, 2.4),
      band(trunk.trace('-0.95 0.14, 0 0.36, 0.95 0.14'), trim, 3.4),
    ],
  },
  robe: {
    hem: { long: 0.56, flare: 0.12, waves: 0.03, follows: 0.75 },
    belt: LEATHER,
    over: (trunk, colour, trim) => [
      shape(`${trunk.trace('-0.8 0.06, 0 0.7, 0.8 0.06, 0 0.16, -0.8 0.06')}Z`, dark(colour, 0.38), 2.2),
      band(trunk.trace('-0.8 0.06, 0 0.7, 0.8 0.06'), trim, 3.4),
    ],
  },
  gown: {
    hem: { long: 0.5, flare: 0.17, waves: 0.035, follows: 0.6 },
    over: (trunk, _, trim) => [band(trunk.trace('-0.8 0.1, 0 0.45, 0.8 0.1'), trim, 3.4)],
  },
  leather: {
    hem: { long: 0.2, flare: 0.05 },
    belt: LEATHER,
    over: (trunk, colour) => [
      shape(`${trunk.trace('-1 0.3, 0 0.42, 1 0.3, 1 0.95, -1 0.95, -1 0.3')}Z`, mix('#8a5a3a', colour, 0.2), 2.4),
      band(trunk.trace('-0.9 0.15, 0.8 0.95', 0.01), LEATHER, 6),
    ],
  },
  fur: {
    hem: { long: 0.22, flare: 0.06 },
    belt: LEATHER,
    over: (trunk, _, trim) => [shape(`${trunk.trace(`${RAGGED}, 1 0, -1 0`, 0.035)}Z`, mix(FUR, trim, 0.12), 2.6)],
  },
};
const RAGGED = Array.from({ length: 17 }, (_, i) => `${-1.3 + i * 0.1625} ${i % 2 ? 0.62 : 0.44}`).join(', ');

/** The clothes of the trunk. */
export function clothes(trunk: Trunk, { outfit, colour, trim }: FullLook, drift: Point): Svg {
  const { hem, belt = trim, over } = CUTS[outfit];
  const clasp = trunk.spot(0, 1, 0.012);
  return [
    lit(trunk.outline(), colour, 5),
    skirt(trunk, outfit === 'gown' ? light(colour, 0.1) : colour, outfit === 'fur' ? FUR : trim, drift, hem),
    ...over(trunk, colour, trim),
    band(trunk.trace(`${trunk.middle - 0.96} 1, ${trunk.middle + 0.96} 1`, 0.01), belt, 7),
    gem(clasp.x, clasp.y, 7, trim),
  ].join('');
}
