import { type Colour, dark, light, mix } from '../../draw/colour';
import { band, line, shape, stroke } from '../../draw/ink';
import { oneDecimal, rng } from '../../draw/random';
import { at, circle, ellipse, linear, type Svg } from '../../draw/svg';
import { tent } from '../../tasks/parts';
import { gate, tower, wall } from '../castle';
import { fullMoon, isle } from '../floating';
import { house } from '../house';
import { heather, pine, tree } from '../plants';
import { birds, cloud, glow, mist, peak, rays } from '../sky';
import { lamp, stall } from '../square';
import { campfire } from '../town/props';
import { behind, FRAME, ground, hills, lights, repeated } from './frame';

/** Places under the open sky. `colour` is the colour of cloth and light. */

const veil = (y: number, height: number, colour: Colour, opacity: number): Svg =>
  at(FRAME.left, 0, mist(FRAME.right - FRAME.left, y, height, colour, opacity));

/** The open moor at dusk, before two peaks. */
export const moor = (colour: Colour): Svg =>
  [
    behind([mix(colour, '#2a1e5c', 0.75), [0.5, mix(colour, '#8a4a8c', 0.45)], [0.8, light(colour, 0.55)], colour]),
    glow(0, -50, 320, light(colour, 0.7), 0.85),
    rays(0, -40, 560, '#fff0c8', 14, 0.13),
    at(-600, 0, peak(300, 150, mix(colour, '#6a4a94', 0.6), 3, '#ffe2cf')) +
      at(-380, 0, peak(330, 120, mix(colour, '#7a5a9c', 0.55), 5, '#ffe2cf')),
    hills(0, 30, 6, mix(colour, '#3c2a64', 0.78), 70),
    hills(16, 18, 9, linear([mix(colour, '#6a8a4a', 0.6), '#2c2448']), 160),
    at(-420, 44, heather(200, 3)) + at(200, 44, heather(130, 6)),
  ].join('');

/** A castle on its hill, in the morning. */
export const castle = (colour: Colour): Svg => {
  const style = { wall: '#f0dcc0', roof: mix(colour, '#4a6ac8', 0.35) };
  return [
    behind(['#3f6ec4', [0.45, '#7fb4ea'], [0.72, '#ffe6c0'], '#ffd9a8']),
    glow(30, -130, 260, '#fff4c8', 0.9),
    at(-620, -150, cloud(220, 4)) + at(-130, -196, cloud(180, 6)) + at(150, -150, cloud(190, 9)),
    at(-820, -10, peak(420, 170, '#8aa0d8', 3)) + at(-60, -10, peak(420, 190, '#94a8dc', 6)),
    hills(-20, 46, 4, linear(['#8fc08a', '#4a8a6a']), 120),
    at(-262, -26, [
      at(-104, 0, tower(44, 66, { ...style, seed: 4 })) + at(100, 2, tower(46, 74, { ...style, seed: 5 })),
      at(-44, -4, tower(50, 112, { ...style, flag: colour })) + at(46, -4, tower(46, 96, style)),
      wall(206, 42) + at(0, 2, gate(38, 38)),
    ]),
    hills(8, 22, 8, linear(['#a4d068', [0.4, '#5f9a4a'], '#2f5a4a']), 150),
    stroke('M-262 -6Q-300 20 -190 34T-60 110', '#e8d0a0', 22),
    at(-470, 14, tree(0.9, '#6aa84a')) + at(-560, 22, tree(1.2, '#5f9a44', 3)) + at(250, 20, tree(1.2, '#6aa84a', 5)),
    birds([
      [-420, -170, 0.8],
      [-390, -184, 0.6],
    ]),
  ].join('');
};

const ship = (sail: Colour): Svg =>
  stroke('M-20 -20V-150M42 -18V-126', '#5a3a24', 6) +
  shape('M-24 -140Q24 -116 -24 -48L-70 -54Q-40 -96 -66 -134Z', sail, 3) +
  shape('M38 -118Q78 -98 38 -42L2 -48Q22 -84 4 -114Z', light(sail, 0.3), 3) +
  shape('M-84 -30H86Q80 6 52 14H-56Q-80 4 -84 -30Z', '#9a6238', 3) +
  stroke('M-78 -18H80', '#f0bd55', 4);

/** A quay at sunset. */
export const harbour = (colour: Colour): Svg =>
  [
    behind(['#2f3f8c', [0.4, '#8a62b0'], [0.66, '#ff9f7c'], [0.74, '#ffe0a0'], '#ffe0a0']),
    glow(-150, -78, 300, '#fff0b0', 0.95) + circle(-150, -78, 40, { fill: '#fff6d0' }),
    at(-640, -140, cloud(240, 5, { colour: '#ffd0b8', under: '#a472b0' })) +
      at(40, -170, cloud(220, 8, { colour: '#ffd0b8', under: '#a472b0' })),
    at(110, -62, peak(300, 90, '#7a5a98', 5, '#ffd9c0')) + at(-840, -62, peak(340, 80, '#7a5a98', 3, '#ffd9c0')),
    ground(-66, ['#ffb98c', [0.25, '#5a7ac0'], '#1f3a7c']),
    ...[-54, -42, -28, -12].map((y, i) =>
      stroke(
        `M${-196 - i * 16} ${y}h${90 + i * 30}M${-420 + i * 34} ${y + 3}h50M${60 + i * 30} ${y + 2}h60`,
        '#fff0c0',
        3,
        0.6,
      ),
    ),
    at(-318, -22, ship(mix(colour, '#fff2da', 0.5)), 1.05),
    at(212, -52, tower(40, 130, { wall: '#fff0dc', roof: colour, roofHeight: 34, windows: 3 })) +
      glow(212, -196, 70, '#fff2a0'),
    ground(6, ['#c08a58', [0.4, '#7a4c3c'], '#3a2440']),
    repeated(74, x => stroke(`M${x} 8L${oneDecimal(x * 1.5 + 60)} 110`, '#4a2a2c', 3, 0.6)),
    stroke(`M${FRAME.left} 7H${FRAME.right}`, '#ffd9a0', 4, 0.8),
    repeated(
      190,
      x =>
        shape(`M${x - 9} 20V-24H${x + 9}V20Z`, '#8a5a3c', 3) +
        stroke(`M${x} -12Q${x + 95} 16 ${x + 190} -12`, '#e8cf9a', 4),
    ),
  ].join('');

function trunk(x: number, width: number, bark: Colour): Svg {
  const half = width / 2;
  return at(
    x,
    20,
    shape(
      `M${-half * 2.2} 6Q${-half} -10 ${-half * 0.9} -90L${-half * 0.8} -420H${half * 0.8}L${half * 0.9} -90Q${half} -10 ${half * 2.3} 8Z`,
      bark,
      3,
      0,
    ) + stroke(`M${-half * 0.3} -20V-140M${half * 0.2} -110V-300M${-half * 0.4} -200V-330`, dark(bark, 0.5), 3, 0.6),
  );
}

function canopy(y: number, r: number, seed: number, leaves: Colour): Svg {
  const random = rng(seed);
  return repeated(r, x =>
    circle(x, oneDecimal(y - random() * r * 0.6), oneDecimal(r * (0.8 + random() * 0.4)), { fill: leaves }),
  );
}

/** Old trees with light between them. */
export const forest = (colour: Colour): Svg =>
  [
    behind(['#1c4a44', [0.45, '#3f8a5c'], [0.75, '#d8ec9a'], '#d8ec9a']),
    glow(-190, -120, 300, '#f8ffc0', 0.9),
    ...[-700, -560, -450, -330, -240, -60, 60, 170, 290].map((x, i) => trunk(x, 18 + (i % 3) * 6, '#6a9a74')),
    veil(-140, 170, '#e8f8b0', 0.6),
    canopy(-262, 70, 3, '#2f7450'),
    ...[-610, -390, 250].map((x, i) => trunk(x, 46 + 8 * i, '#6a4a44')),
    canopy(-306, 84, 6, '#1c5444'),
    rays(-120, -380, 620, '#fbffd0', 15, 0.15),
    hills(6, 18, 5, linear(['#8cc45a', [0.3, '#3f7a48'], '#16383c']), 90),
    ...[-500, -300, 180].map((x, i) =>
      at(
        x,
        26,
        shape('M-6 0V-22H6V0Z', '#fff0d8', 2.5) + shape('M-22 -18Q0 -52 22 -18Z', i % 2 ? colour : '#e2503a', 2.8),
      ),
    ),
    at(-720, 40, heather(150, 4)) + at(230, 40, heather(110, 8)),
    lights(40, -190, 30, '#fbffb0', 2.2),
  ].join('');

const HOUSES: [x: number, roof: Colour, wall: Colour, size: number][] = [
  [-720, '#8a4a9c', '#c8a8b8', 1.2],
  [-560, '#c8503c', '#e0c0a8', 1.05],
  [-405, '#3c6ab0', '#d8c0b8', 1.3],
  [-236, '#b8702c', '#e8c8a0', 1.1],
  [-66, '#4a8a6a', '#d8bcb0', 1.25],
  [108, '#a8443c', '#e0c4b0', 1.2],
  [270, '#5a4aa0', '#d0b4c0', 1.3],
];

/** A street of the town on a feast-day evening, with a market stall. */
export const street = (colour: Colour): Svg =>
  [
    behind(['#1a1c50', [0.5, '#4a3c8c'], [0.8, '#e08a78'], '#e08a78']),
    lights(60, -370, -150, '#fff8e0', 1.3),
    ...HOUSES.map(([x, roof, wallColour, size]) =>
      at(x, 4, house(88, 52, 84, 56, { roof, wall: wallColour, chimney: true }), size),
    ),
    veil(-70, 80, '#ffb070', 0.35),
    ground(2, ['#b88a7a', [0.3, '#6a4c6c'], '#2a2048']),
    repeated(64, (x, i) => ellipse(x, 20 + (i % 3) * 12, 24, 6, { fill: '#d8a890', opacity: 0.35 })),
    at(-322, 26, stall(colour), 1.15),
    ...[-480, -170, 200].map(x => at(x, 24, lamp(130))),
    stroke('M-800 -236Q-640 -170 -480 -206T-170 -204T200 -210T340 -230', '#2a1c40', 3),
    ...[-700, -620, -540, -400, -325, -250, -90, 0, 90, 280].map((x, i) => {
      const glass = i % 2 ? '#ffd24a' : colour;
      const y = -186 + (i % 3) * 5;
      return (
        glow(x, y, 36, glass, 0.7) + ellipse(x, y, 11, 13, { fill: light(glass, 0.35), ...line(2.5, dark(glass, 0.6)) })
      );
    }),
  ].join('');

/** Tents around a fire, behind a palisade. */
export const camp = (colour: Colour): Svg =>
  [
    behind(['#1c2a5c', [0.42, '#4a5a9c'], [0.7, '#e89a70'], '#ffcf90']),
    lights(50, -370, -170, '#fff8e0', 1.3),
    at(-780, -20, peak(430, 150, '#54588c', 2, '#d8c4d8')) + at(0, -20, peak(420, 170, '#54588c', 5, '#d8c4d8')),
    hills(-14, 34, 6, '#3c4a68', 90),
    repeated(30, x => shape(`M${x - 13} 4V-44L${x} -62L${x + 13} -44V4Z`, '#8a5c48', 2.6, 0)),
    stroke(`M${FRAME.left} -24H${FRAME.right}`, '#5a3a3c', 7),
    ground(0, ['#c89a5c', [0.35, '#7a6248'], '#2c2a40']),
    at(-560, 20, tent('#3c7fd6'), 0.95) + at(-330, 14, tent(colour), 1.15) + at(230, 16, tent(colour), 1.1),
    glow(-190, -4, 170, '#ffb04a', 0.9),
    at(-190, 34, campfire(), 0.72),
    lights(26, -150, 0, '#ffd070', 2),
  ].join('');

const snowyPine = (scale: number): Svg =>
  pine(scale, '#3a6a8a') +
  at(0, 0, stroke('M-14 -46L0 -62L12 -48M-11 -74L0 -90L9 -76M-5 -102L0 -108L5 -102', '#f4faff', 6), scale);

/** A pass in the high mountains, in snow. */
export const pass = (colour: Colour): Svg =>
  [
    behind(['#28488c', [0.45, '#6aa0d8'], [0.75, '#e0f0ff'], '#e0f0ff']),
    glow(-60, -160, 300, mix(colour, '#ffffff', 0.65), 0.8),
    at(-800, 10, peak(430, 250, '#6a88c0', 3, '#ffffff')) + at(-500, 10, peak(400, 190, '#88a4d4', 7, '#ffffff')),
    at(-40, 10, peak(430, 270, '#6a88c0', 5, '#ffffff')),
    veil(-80, 100, '#f4faff', 0.8),
    hills(-6, 30, 3, linear(['#f4faff', [0.5, '#a8c4e8'], '#4a6aa4']), 110),
    ...[-640, -560, -400, 210, 280].map((x, i) => at(x, 8 + (i % 2) * 14, snowyPine(1.1 + (i % 3) * 0.25))),
    at(-290, 20, [
      band('M0 0V-110', '#7a5238', 8),
      shape('M-52 -104H38L56 -88L38 -72H-52Z', '#a8744a', 3) + shape('M52 -64H-34L-52 -50L-34 -36H52Z', '#98643e', 3),
      stroke('M-50 -106H38', '#ffffff', 7),
    ]),
    hills(26, 12, 9, linear(['#ffffff', '#9ab8e0']), 160),
    lights(90, -370, 60, '#ffffff', 2.4),
  ].join('');

/** The moor under the stars, with a low moon. */
export const night = (colour: Colour): Svg => {
  const points: [number, number][] = [
    [-520, -190],
    [-450, -214],
    [-392, -180],
    [-330, -200],
    [-290, -150],
    [-222, -164],
  ];
  return [
    behind(['#0c1038', [0.4, mix('#28307c', colour, 0.25)], [0.72, mix('#7a6ac8', colour, 0.3)], '#b0a0e0']),
    ...[-520, -380, -240, -100, 40].map((x, i) => glow(x, -170 - i * 34, 150, '#c8c8ff', 0.22)),
    lights(170, -370, -50, '#ffffff', 1.5),
    glow(70, -130, 250, '#fff0d0', 0.7),
    at(70, -130, fullMoon()),
    stroke(`M${points.join('L')}`, '#dfe4ff', 2, 0.6),
    ...points.map(([x, y]) => glow(x, y, 16, '#ffffff') + circle(x, y, 3.6, { fill: '#ffffff' })),
    hills(-26, 50, 5, '#4a4494', 120),
    veil(-70, 80, '#c8b4f0', 0.4),
    hills(8, 24, 8, linear(['#5a6ab0', [0.4, '#343a7c'], '#141638']), 140),
    at(-620, 26, pine(1.5, '#2c3c74')) + at(-550, 34, pine(1.1, '#2c3c74')) + at(270, 30, pine(1.7, '#2c3c74')),
    at(-420, 40, heather(190, 4, '#9a6ae0', '#34508a')) + at(170, 44, heather(150, 8, '#9a6ae0', '#34508a')),
  ].join('');
};

const crystals = (colour: Colour): Svg =>
  shape('M-34 4L-40 -40L-28 -58L-16 -38L-14 4Z', colour, 3) +
  shape('M-12 4L-18 -76L0 -104L18 -74L14 4Z', light(colour, 0.2), 3) +
  shape('M16 4L18 -34L30 -50L40 -32L34 4Z', colour, 3);

/** Islands that float between the stars. */
export const abyss = (colour: Colour): Svg =>
  [
    behind(['#120c3c', [0.5, mix('#3c2490', colour, 0.3)], '#8a4cc0']),
    lights(150, -370, 90, '#ffffff', 1.6),
    glow(-330, -120, 320, '#5ce0e8', 0.4) + glow(60, -150, 320, '#ff8ae0', 0.5),
    at(
      40,
      -150,
      [0, 1, 2, 3].map(i =>
        ellipse(0, 0, 90 + 60 * i, 30 + 22 * i, { fill: 'none', ...line(13 - 3 * i, '#ffd0f4'), opacity: 0.24 }),
      ),
      1,
      -16,
    ),
    at(-640, -70, isle(0.8, at(0, 2, tower(38, 44, { roof: '#8a52d8', wall: '#d8ccf0', windows: 1 })))),
    at(-300, -76, isle(1.05, crystals('#6ad8f8'))),
    at(-470, -150, isle(0.45, at(0, 0, pine(0.9, '#7a5ac8')))) + at(236, -110, isle(0.8, crystals('#c88af8'))),
    shape('M-300 34L-262 62L-250 110H340V10Z', '#7a64b0', 3),
    shape('M-312 34Q-290 4 -170 0Q80 -20 340 -4V52Q160 44 60 60T-180 50T-312 34Z', '#5cc0b0', 3, 90),
    at(-214, 14, crystals('#c88af8'), 0.5) + at(226, 6, crystals('#6ad8f8'), 0.7),
    lights(30, -120, 60, '#b8fff4', 2.4, 3),
  ].join('');
