import { at, ellipse, type Svg } from '../draw/svg';
import { hero } from '../heroes/hero';
import { heather } from '../scenery/plants';
import { glow } from '../scenery/sky';
import { campfire } from '../scenery/town/props';

export const FIRESIDE = { width: 600, height: 290 };

/** Friends around a fire who wait for the first word. */
export const fireside = (): Svg =>
  [
    ellipse(300, 254, 290, 30, { fill: '#1d1838', opacity: 0.2 }),
    glow(300, 180, 180, '#ff9a3a', 0.65),
    at(30, 252, heather(110, 3)) + at(460, 252, heather(110, 6)),
    at(140, 260, hero('狐灯', 0.96, 'sit', { turn: 28, holds: '' })),
    at(472, 264, hero('炉心', 0.96, 'doze', { holds: '' })),
    at(306, 266, campfire(), 1.1),
  ].join('');
