import { type Colour, dark, light } from '../draw/colour';
import { line, shape, stroke } from '../draw/ink';
import { at, clipped, linearXY, path, type Svg } from '../draw/svg';
import { face } from './face';
import { HAIR, type Hair, type HairStyle, SHINE } from './hair';
import { HEADGEAR, type Headgear } from './headgear';
import type { FullLook } from './look';
import { RACES } from './races';

/** A head in three layers: the body is drawn between `back` and `middle`. */
export interface Head {
  back: Svg;
  middle: Svg;
  front: Svg;
}

const hairBehind = (style: HairStyle, colour: Colour, { tied }: Hair = HAIR[style]): Svg =>
  (tied ? shape(tied, colour) : '') +
  path(HAIR[style].back, {
    fill: linearXY(60, 60, 130, 190, [dark(colour, 0.3), dark(colour, 0.62)]),
    ...line(3, dark(colour, 0.8)),
  });

const braid = (colour: Colour, ribbon: Colour): Svg =>
  [0, 1, 2, 3]
    .map(i => {
      const knot = 'M-11 -9C-13 2 -6 10 0 13C8 10 13 2 11 -9C4 -15 -4 -15 -11 -9Z';
      return at(152 + i * 3, 118 + i * 17, shape(knot, i === 3 ? ribbon : colour, 2.6, 30), 1 - i * 0.07);
    })
    .join('');

function hairOver(style: HairStyle, colour: Colour, ribbon: Colour): Svg {
  const { front, strands, ...more } = HAIR[style];
  const inside = [
    path('M124 20C146 50 140 90 146 130L170 140L170 20Z', { fill: dark(colour, 0.8), opacity: 0.3 }),
    path(SHINE, { fill: light(colour, 0.5), opacity: 0.6 }),
  ];
  return (
    path(front, {
      fill: linearXY(60, 20, 150, 135, [light(colour, 0.5), [0.4, colour], dark(colour, 0.5)]),
      ...line(3, dark(colour, 0.8)),
    }) +
    clipped(inside, front) +
    stroke(strands, dark(colour, 0.6), 2) +
    ('tail' in more ? braid(colour, ribbon) : '')
  );
}

export function head(look: FullLook): Head {
  const { hair, hairColour, trim, race } = look;
  const gear: Headgear = look.headgear ? HEADGEAR[look.headgear](look.headgearColour ?? look.colour, trim) : {};
  const [behind, over, above] = [gear.back, gear.over, gear.front].map(pieces => (pieces ?? []).join(''));
  if (race !== 'human') {
    return { back: behind, middle: RACES[race](look.skin, look.iris, look.mood).join(''), front: above };
  }
  const bare = !gear.hidesHair;
  return {
    back: behind + (hair && bare ? hairBehind(hair, hairColour) : ''),
    middle: face(look, bare) + over,
    front: (hair && bare ? hairOver(hair, hairColour, trim) : '') + above,
  };
}
