import { dark, light } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, clipped, ellipse, group, linearXY, path, radialXY, rect, type Svg } from '../draw/svg';
import { type IconName, icon } from '../icons/icon';
import { glow, mist, rays } from '../scenery/sky';

export const HALL = { width: 750, height: 1624 };

const STONE = '#5d3f62';
const BLOOD = '#d8324a';
const GOLD = '#d9a552';
/** Where the wall meets the floor. */
const FLOOR = 880;

/** A pointed arch that stands on 0,0. */
const arch = (half: number, height: number): string =>
  `M${-half} 0V${half * 1.5 - height}Q${-half} ${half * 0.45 - height} 0 ${-height}Q${half} ${half * 0.45 - height} ${half} ${half * 1.5 - height}V0Z`;

/** The temple's sign: a drop of blood, about twice `size` high. Centred. */
export const bloodDrop = (size: number): Svg =>
  at(
    0,
    0,
    shape('M0 -40C10 -20 28 -4 28 14A28 28 0 0 1 -28 14C-28 -4 -10 -20 0 -40Z', BLOOD, 3) +
      stroke('M-17 12A18 18 0 0 1 -10 -4', '#ffd6d0', 5, 0.8),
    size / 40,
  );

function masonry(): Svg {
  const random = rng(11);
  const rows = Array.from({ length: FLOOR / 44 }, (_, row) => {
    const joints = Array.from(
      { length: 8 },
      (_, i) => `M${oneDecimal(i * 104 + (row % 2) * 52 + random() * 14)} ${row * 44}v44`,
    );
    return `M0 ${row * 44}H750${joints.join('')}`;
  });
  return stroke(rows.join(''), dark(STONE, 0.7), 2.5, 0.4);
}

/** The red moon behind the tracery of the great window. Stands on 0,0. */
function greatWindow(): Svg {
  const opening = arch(140, 470);
  const spokes = Array.from({ length: 12 }, (_, i) => at(0, -290, stroke('M0 -52V-112', '#2a1230', 5), 1, i * 30));
  const view = [
    rect(-140, -470, 280, 470, 0, { fill: linearXY(0, -470, 0, 0, ['#3a1240', '#b32444', '#ff8a5c']) }),
    glow(0, -290, 190, '#ff6a5a'),
    circle(0, -290, 104, { fill: radialXY(-30, -320, 150, ['#ffe0b8', '#ff7a5c', '#d8324a']) }),
    path('M-140 0V-70L-100 -104L-66 -62L-24 -124L20 -70L62 -108L104 -58L140 -88V0Z', { fill: '#5a1638' }),
    ...spokes,
    circle(0, -290, 112, { fill: 'none', ...line(8, '#2a1230') }),
    circle(0, -290, 52, { fill: 'none', ...line(6, '#2a1230') }),
    ...[-93, 0, 93].map(x => at(x, 4, path(arch(46, 178), { fill: 'none', ...line(7, '#2a1230') }))),
  ];
  return (
    shape(arch(172, 514), light(STONE, 0.16), 4) +
    clipped(view, opening) +
    band(opening, GOLD, 6) +
    gem(0, -490, 13, BLOOD)
  );
}

/** Stands on 0,0 and reaches the top of the picture. */
const pillar = (stone: string): Svg =>
  shape('M-36 0V-1100H36V0Z', stone, 3.5, 0) +
  stroke('M-16 -60V-1100M4 -60V-1100M22 -60V-1100', dark(stone, 0.55), 3, 0.5) +
  shape('M-52 0V-34L-40 -58H40L52 -34V0Z', light(stone, 0.12), 3.5, 0) +
  band('M-40 -66H40M-40 -560H40M-40 -580H40', GOLD, 6);

/** Hangs from 0,0. */
const banner = (): Svg =>
  shape('M-40 0H40V230L0 270L-40 230Z', '#a81f3c', 3) +
  stroke('M-31 8V225L0 256L31 225V8', GOLD, 2.5) +
  at(0, 120, circle(0, 2, 25, { fill: '#3a1230', ...line(2.5, GOLD) }) + bloodDrop(16)) +
  band('M-50 0H50', GOLD, 7);

/** Stands on 0,0. */
const brazier = (): Svg =>
  glow(0, -130, 150, '#ff8a4a', 0.6) +
  path('M-28 -92C-44 -124 -14 -136 -12 -172C2 -158 6 -146 6 -136C14 -142 18 -150 18 -158C40 -130 40 -110 28 -92Z', {
    fill: linearXY(0, -170, 0, -92, ['#ff5a3c', '#ffb03c']),
    ...line(2.5, '#8a1f20'),
  }) +
  path('M-14 -92C-22 -112 -4 -118 -2 -134C14 -118 20 -106 14 -92Z', { fill: '#fff0a8' }) +
  shape('M-26 0L-9 -18V-66H9V-18L26 0Z', '#4a3a5c', 3, 0) +
  shape('M-42 -96H42Q36 -62 0 -60Q-36 -62 -42 -96Z', GOLD, 3);

function floor(): Svg {
  const lines = Array.from({ length: 13 }, (_, i) => `M${375 + (i - 6) * 70} ${FLOOR}L${375 + (i - 6) * 330} 1624`);
  const rows = [24, 60, 112, 184, 280, 410, 580].map(y => `M0 ${FLOOR + y}H750`);
  const marks = Array.from({ length: 18 }, (_, i) => {
    const angle = (i / 18) * 2 * Math.PI;
    return at(
      oneDecimal(375 + 288 * Math.cos(angle)),
      oneDecimal(1014 + 66 * Math.sin(angle)),
      path('M0 -5L12 0L0 5L-12 0Z', { fill: '#ff9a7a' }),
    );
  });
  return group([
    rect(0, FLOOR, 750, 1624 - FLOOR, 0, {
      fill: linearXY(0, FLOOR, 0, 1624, ['#8a4a62', [0.3, '#54304f'], '#21132e']),
    }),
    stroke([...lines, ...rows].join(''), '#2a1230', 3, 0.45),
    ellipse(375, 1026, 322, 84, { fill: '#2f1a38', ...line(3) }),
    ellipse(375, 1014, 322, 82, { fill: radialXY(375, 990, 340, ['#b8647a', '#6a3c5e']), ...line(3, '#2f1a38') }),
    ellipse(375, 1014, 308, 75, { fill: 'none', ...line(4, GOLD) }),
    ellipse(375, 1014, 264, 57, { fill: 'none', ...line(3, '#ff7a6a') }),
    ...marks,
  ]);
}

/** The nave of the blood temple. The fighters stand on its round dais, 610 above the bottom. */
export const hall = (): Svg =>
  group([
    rect(0, 0, 750, FLOOR, 0, { fill: radialXY(375, 620, 680, [light(STONE, 0.1), STONE, dark(STONE, 0.7)]) }),
    masonry(),
    at(375, 350, path(arch(250, 420), { fill: '#1c1030', opacity: 0.35 })),
    floor(),
    at(375, FLOOR - 32, greatWindow(), 0.92),
    shape(`M190 ${FLOOR - 14}V${FLOOR - 34}H560V${FLOOR - 14}Z`, light(STONE, 0.25), 3, 90),
    shape(`M160 ${FLOOR + 8}V${FLOOR - 14}H590V${FLOOR + 8}Z`, light(STONE, 0.15), 3, 90),
    ...[140, 610].map(x => at(x, FLOOR + 16, pillar(light(STONE, 0.08))) + at(x, 450, banner())),
    rays(375, 580, 620, '#ff9a7a', 11, 0.1),
    mist(750, FLOOR - 40, 110, '#ff7a8a', 0.22),
    ...[6, 744].map(x => at(x, FLOOR + 90, pillar(dark(STONE, 0.25)), 1.15)),
    ...[74, 676].map(x => at(x, FLOOR + 76, brazier(), 0.9)),
  ]);

/** A shelf on the merchant's wall, with its left end at 0,0. */
const shelf = (wares: readonly (readonly [IconName, string?])[]): Svg =>
  shape('M26 12V44L48 12ZM214 12V44L192 12Z', GOLD, 3) +
  shape('M0 0H240V14H0Z', '#8a4a3c', 3.5) +
  wares.map(([name, colour], i) => at(44 + i * 76, -32, icon(name, 66, colour))).join('');

/** The same hall from behind the merchant's counter: the window stands above the goods. */
export const shopHall = (): Svg =>
  group([
    rect(0, 0, 750, 1624, 0, { fill: radialXY(480, 480, 700, [STONE, dark(STONE, 0.75)]) }),
    masonry(),
    at(520, 700, greatWindow(), 0.8),
    rect(0, 1000, 750, 624, 0, {
      fill: linearXY(0, 1000, 0, 1624, ['#8a4a62', [0.3, '#54304f'], '#21132e']),
      ...line(3),
    }),
    stroke(
      [-4, -3, -2, -1, 0, 1, 2, 3, 4].map(i => `M${375 + i * 100} 1000L${375 + i * 300} 1624`).join(''),
      '#2a1230',
      3,
      0.45,
    ),
    ...[20, 730].map(x => at(x, 1020, pillar(STONE))),
    ...[250, 690].map(x => at(x, 1050, brazier())),
    glow(190, 540, 240, '#ffb06a', 0.5),
    at(70, 474, shelf([['potion'], ['book', '#7a3ab0'], ['potion', '#3fb86a']])),
    at(70, 614, shelf([['egg'], ['potion', '#3f8fea'], ['scroll']])),
  ]);

/** The row of lit arches behind the slots of the party. */
export function partyStrip(width: number, height: number, outline: string): Svg {
  const arches = [-1.5, -0.5, 0.5, 1.5].map(i => at(width / 2 + i * 145, 156, alcove(68, 176, BLOOD)));
  const inside = [
    rect(0, 0, width, height, 0, { fill: dark(STONE, 0.4) }),
    ...arches,
    rect(0, 156, width, height - 156, 0, { fill: linearXY(0, 156, 0, height, ['#8a4a62', '#2f1a38']), ...line(3) }),
  ];
  return clipped(inside, outline) + band(outline, GOLD, 4);
}

/** A merchant's alcove, as high as it is given. Its middle is at x 0, its foot at y 0. */
export const alcove = (half: number, height: number, colour: string): Svg =>
  path(arch(half, height), { fill: radialXY(0, -height / 2, height * 0.6, [light(colour, 0.4), dark(colour, 0.65)]) }) +
  band(arch(half, height), GOLD, 6);
