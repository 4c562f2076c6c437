import { type Colour, dark, light } from '../draw/colour';
import { line, shape, stroke } from '../draw/ink';
import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, circle, ellipse, group, path, radial, type Svg } from '../draw/svg';
import { flagCloth } from '../scenery/castle';
import { cloud } from '../scenery/sky';
import { waterWheel, wishingStone } from '../scenery/town/buildings/centre';
import { airship } from '../scenery/town/buildings/far';

const WHITE = '#ffffff';
const soft = (opacity: number): string =>
  radial([
    [0, WHITE, opacity],
    [0.5, WHITE, opacity * 0.6],
    [1, WHITE, 0],
  ]);

const puff = (): Svg =>
  [
    [-7, 4, 15],
    [8, 5, 14],
    [1, -6, 16],
  ]
    .map(([x, y, r]) => circle(x, y, r, { fill: soft(0.9) }))
    .join('');

/** One frame of a bird's two-frame flight. */
const bird = (lift: number): Svg =>
  stroke(`M-13 ${-lift}C-8 ${-lift - 3} -3 -4 0 0C3 -5 8 ${-lift - 4} 14 ${-lift}`, '#3a3a6a', 3);
const bat = (lift: number): Svg =>
  path(
    `M0 -6L3 -2C8 ${-lift} 14 ${-lift - 2} 19 ${-lift}C15 ${-lift + 5} 15 8 11 6C8 4 6 8 3 7L0 10` +
      `L-3 7C-6 8 -8 4 -11 6C-15 8 -15 ${-lift + 5} -19 ${-lift}C-14 ${-lift - 2} -8 ${-lift} -3 -2Z`,
    {
      fill: '#4a2f5c',
      ...line(1.6, '#1f1536'),
    },
  );

const fish = (colour: Colour): Svg =>
  shape('M-22 0C-12 -14 8 -13 16 0C8 12 -12 12 -22 0Z', colour, 2.4) +
  shape('M14 0L27 -10L24 0L27 10Z', dark(colour, 0.1), 2.4) +
  stroke('M-6 -9C-2 -3 -2 3 -6 9', light(colour, 0.6), 2.2) +
  circle(-14, -2, 2, { fill: '#2a1a2a' });

const leaf = (): Svg =>
  path('M0 -13C8 -8 12 0 7 7L1 12L-1 12L-7 7C-12 0 -8 -8 0 -13Z', { fill: WHITE, ...line(1.6, '#8a7a7a') }) +
  stroke('M0 -9V14', '#9a8a8a', 1.8);

/** Water that falls from the fountain's bowl. */
const jets = (): Svg =>
  stroke('M-40 -28C-56 -16 -60 4 -58 24M40 -28C56 -16 60 4 58 24', '#e9fcff', 5.5, 0.9) +
  stroke('M-20 -26C-28 -10 -30 8 -29 26M20 -26C28 -10 30 8 29 26', '#e9fcff', 5, 0.9) +
  stroke('M0 -24V28', '#e9fcff', 4.5, 0.8);

/** Ring of the observatory's orrery. All its rings use this sprite, rotated. */
const orrery = (): Svg =>
  ellipse(0, 0, 40, 40, { fill: 'none', ...line(6.5, '#5a3a1c') }) +
  ellipse(0, 0, 40, 40, { fill: 'none', ...line(3.4, '#f4c860') }) +
  circle(0, -40, 6, { fill: '#8ff0ff', ...line(2, '#24506a') });

const wisp = (): Svg =>
  group([ellipse(0, 0, 148, 20, { fill: soft(0.62) }), ellipse(-40, -8, 90, 16, { fill: soft(0.5) })]);

/** Moving parts of the city: clouds, and the animated parts of buildings. */
const scene = (): Sprites => ({
  cloud1: sprite(330, 116, at(0, 114, cloud(330, 9))),
  cloud2: sprite(230, 84, at(0, 82, cloud(230, 3, { colour: '#fff4e4', under: '#e9b4c4' }))),
  cloud3: sprite(400, 136, at(0, 134, cloud(400, 4))),
  flag: sprite(36, 28, at(1, 36, flagCloth(0, 0, '#f6f2fa'))),
  puff: centred(48, 44, puff()),
  wheel: centred(94, 94, waterWheel()),
  stone: centred(42, 66, wishingStone()),
  jets: centred(130, 66, jets()),
  ship: centred(160, 108, at(-10, -8, airship())),
  bird1: centred(32, 26, at(0, 4, bird(9))),
  bird2: centred(32, 26, at(0, -4, bird(-6))),
  bat1: centred(42, 30, bat(10)),
  bat2: centred(42, 30, bat(-2)),
  leaf: centred(28, 32, leaf()),
  fish: centred(56, 32, fish('#f08a3a')),
  ripple: centred(92, 26, ellipse(0, 0, 43, 10, { fill: 'none', ...line(3, WHITE) })),
  orrery: centred(96, 96, orrery()),
  wisp: centred(300, 60, wisp()),
});

export default { a__scene: scene };
