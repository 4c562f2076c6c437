import { shape, stroke } from '../draw/ink';
import { at, ellipse, path, type Svg } from '../draw/svg';
import { hero } from '../heroes/hero';
import { heather } from '../scenery/plants';
import { glow } from '../scenery/sky';

export const FIRESIDE = { width: 600, height: 290 };

const fire = (): Svg =>
  [
    ellipse(0, 0, 52, 12, { fill: '#3a2a3c' }),
    stroke('M-36 0L28 -18M-28 -18L36 0', '#4a2a28', 15),
    stroke('M-36 -2L28 -20M-28 -20L36 -2', '#a8704a', 7),
    shape('M-32 -14C-50 -56 -16 -66 -10 -116C22 -88 14 -70 26 -78C46 -48 42 -30 28 -14Z', '#ff8a2a', 3.4),
    path('M-15 -14C-24 -40 0 -48 2 -76C20 -52 24 -34 14 -14Z', { fill: '#fff0a0' }),
  ].join('');

/** Friends around a fire who wait for the first word. */
export const fireside = (): Svg =>
  [
    ellipse(300, 254, 290, 30, { fill: '#1d1838', opacity: 0.2 }),
    glow(300, 180, 180, '#ff9a3a', 0.65),
    at(30, 252, heather(110, 3)) + at(460, 252, heather(110, 6)),
    at(140, 260, hero('狐灯', 0.96, 'sit', { turn: 28, holds: '' })),
    at(472, 264, hero('炉心', 0.96, 'doze', { holds: '' })),
    at(306, 266, fire(), 1.1),
  ].join('');
