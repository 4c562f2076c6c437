import { INK, shape } from '../draw/ink';
import { rimLight } from '../draw/relief';
import { at, group, path, type Svg } from '../draw/svg';
import { drawBacks } from './backs';
import { BUILDS, broaden, drawHead } from './builds';
import { warm } from './face';
import { head } from './head';
import { type Look, withDefaults } from './look';
import { OUTFITS } from './outfits';
import { WEAPONS } from './weapons';

/** Head and shoulders in a box of 200 x 200, looking left, towards the light. */
export function bust(of: Look): Svg {
  const look = withDefaults(of);
  const { back, middle, front } = head(look);
  const shield = look.weapon === 'shield';
  const weapon = look.weapon ? WEAPONS[look.weapon](look.colour, look.trim) : '';
  const { breadth, size } = BUILDS[look.build];
  const body = [
    shape('M82 122L121 122L126 160L76 160Z', warm(look.skin, 0.3), 2.6),
    ...OUTFITS[look.outfit](look.colour, look.trim),
    path('M78 136C86 158 116 158 126 134Z', { fill: INK, opacity: 0.34 }),
  ];
  return group(
    [
      at(100, 168, drawBacks(look)),
      weapon && at(164, 132, weapon, shield ? 1 : 0.95, shield ? 8 : 24),
      drawHead(look.build, back),
      broaden(breadth * size, body),
      drawHead(look.build, middle + front),
    ],
    { filter: rimLight(look.rim) },
  );
}
