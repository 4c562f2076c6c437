/** One floor is a row of 750 x 296 that stacks on the next. */
import { type Colour, dark, light } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, clipped, ellipse, group, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { bronze } from '../kit/outline';
import { glow, rays } from '../scenery/sky';

export const FLOOR = { width: 750, height: 296 };
export const STONE = { endless: '#a99cc8', eternity: '#7fb0cc' };
/** Where feet stand. */
const LEDGE = 248;
const ARCH = `M272 ${LEDGE}V124A103 103 0 0 1 478 124V${LEDGE}Z`;
const RIM = `M261 ${LEDGE}V124A114 114 0 0 1 489 124V${LEDGE}`;

const across = (from: number, to: number, stone: Colour): string =>
  linearXY(from, 0, to, 0, [light(stone, 0.55), [0.4, light(stone, 0.08)], dark(stone, 0.45)]);

const niche = (stone: Colour): Svg =>
  path('M-52 0V-84A52 52 0 0 1 52 -84V0Z', { fill: across(-52, 52, stone), ...line(3, dark(stone, 0.75)) }) +
  path('M-42 0V-84A42 42 0 0 1 42 -84V0Z', {
    fill: radialXY(0, -50, 80, ['#6d5490', '#2a2350']),
    ...line(3, '#2f2350'),
  }) +
  shape('M-58 0H58L52 12H-52Z', light(stone, 0.3));

const pillar = (x: number, stone: Colour): Svg =>
  shape(`M${x - 19} ${LEDGE}V-4H${x + 19}V${LEDGE}Z`, light(stone, 0.12), 3, 0) +
  band(`M${x - 22} 14H${x + 22}M${x - 22} ${LEDGE - 14}H${x + 22}`, '#d9a552', 5);

const keystone = (stone: Colour, jewel: Colour): Svg =>
  shape('M356 1H394L388 34L375 44L362 34Z', light(stone, 0.45)) + gem(375, 16, 8, jewel);

function bricks(stone: Colour): Svg {
  const random = rng(5);
  const joints = Array.from({ length: 20 }, (_, i) => {
    const x = (i % 2 ? 146 : 500) + random() * 88;
    return `M${Math.round(x)} ${14 + Math.floor(random() * 11) * 20}h${Math.round(14 + random() * 18)}`;
  });
  return stroke(joints.join(''), dark(stone, 0.55), 3, 0.45);
}

/** A floor with its open stairway. The door and the light are laid over it. */
export function floor(stone: Colour): Svg {
  const edge = line(3, dark(stone, 0.75));
  return group([
    rect(95, 0, 560, FLOOR.height, 0, { fill: across(95, 655, stone) }),
    bricks(stone),
    pillar(118, stone),
    pillar(632, stone),
    at(194, 214, niche(stone)),
    at(560, 214, niche(stone)),
    path(`M250 ${LEDGE}V124A125 125 0 0 1 500 124V${LEDGE}Z`, { fill: across(250, 500, stone), ...edge }),
    path(ARCH, { fill: radialXY(375, 210, 190, ['#8a6a9a', [0.6, '#4a3a74'], '#2a2350']), ...line(4, '#2f2350') }),
    stroke('M300 244H450M312 222H438M324 200H426M334 180H416', '#9a86b8', 7, 0.55),
    stroke('M375 44V84', '#9a8cc4', 4),
    glow(375, 104, 96, '#ffc76a', 0.8),
    shape('M361 84H389L393 112L375 126L357 112Z', '#5a5478', 2.8),
    path('M365 90H385L387 109L375 118L363 109Z', { fill: '#fff0a0' }),
    stroke(RIM, '#cf9f4e', 4),
    keystone(stone, '#5fc24a'),
    path(`M74 ${LEDGE}H676L690 262H60Z`, { fill: across(60, 690, light(stone, 0.35)), ...edge }),
    path('M60 262H690L664 295H86Z', { fill: across(60, 690, stone), ...edge }),
    band('M64 265H686', '#e0ac55', 5),
  ]);
}

/** What lies over the arch has a box of this size, whose left edge is at `x` of the floor. */
export const DOORWAY = { x: 255, width: 240, height: 256 };
const inDoorway = (parts: readonly Svg[]): Svg => at(-DOORWAY.x, 0, parts);
const withinArch = (art: Svg): Svg => clipped(art, ARCH);

export const door = (): Svg =>
  inDoorway([
    path(ARCH, { fill: linearXY(272, 0, 478, 0, ['#a8744a', '#7a4c34', '#543026']), ...line(4, '#2f1a24') }),
    withinArch(
      stroke('M306 20V250M340 20V250M410 20V250M444 20V250', '#4a2a24', 3, 0.6) +
        stroke('M375 20V250', '#2f1a24', 5) +
        band('M266 92H484M266 200H484', '#8b93b4', 12),
    ),
    circle(375, 148, 22, { fill: bronze(), ...line(3) }),
    circle(375, 148, 14, { fill: '#3a1f18' }),
    path('M371 142H379L381 158H369Z', { fill: '#ffcf5a' }),
    keystone(STONE.endless, '#5a6aa8'),
  ]);

export const doorLight = (bright: Colour, deep: Colour): Svg =>
  inDoorway([
    path(ARCH, {
      fill: radialXY(375, 190, 190, ['#fffbe0', [0.3, bright], [0.7, deep], dark(deep, 0.5)]),
      ...line(4, '#2f2350'),
    }),
    withinArch(rays(375, 200, 210, '#ffffff', 12, 0.34)),
    stroke(RIM, light(bright), 6),
    keystone(STONE.endless, bright),
    ellipse(375, LEDGE + 3, 118, 5, { fill: light(bright), opacity: 0.85 }),
  ]);
