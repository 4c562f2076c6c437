import { shape, stroke } from '../draw/ink';
import { centred, type Sprites } from '../draw/sprite';
import { ellipse, path, radial, type Svg } from '../draw/svg';
import { questionMark } from '../kit/control';
import { star } from '../kit/point';
import { heroScreen } from './heroScreen';

// What lies upon items and heroes, or below them.

const TICK = 'M-24 0L-7 18L26 -20';
const tick = (): Svg => stroke(TICK, '#123a12', 20) + stroke(TICK, '#5dd035', 12) + stroke(TICK, '#d3f59a', 3);

/** A ribbon across the foot of an item: a reward that is given once. */
const special = (): Svg =>
  shape('M-58 -9L-46 0L-58 10H-36V-9Z', '#8e1626', 2) +
  shape('M58 -9L46 0L58 10H36V-9Z', '#8e1626', 2) +
  shape('M-44 -14H44V10H-44Z', '#e8493c', 2.4) +
  path('M-44 -10H44M-44 6H44', { stroke: '#f2b54a', strokeWidth: 1.8 }) +
  [-20, 0, 20].map(x => `<g transform="translate(${x} -2)">${star('gold', x ? 0.5 : 0.66)}</g>`).join('');

const shadow = (): Svg =>
  ellipse(0, 0, 110, 30, {
    fill: radial([
      [0, '#070a18', 0.75],
      [0.5, '#070a18', 0.5],
      [1, '#070a18', 0],
    ]),
  });

export const chosen = (): Sprites => ({ bs_g: centred(72, 64, tick()) });
export const rewards = (): Sprites => ({ rew_tips: centred(124, 34, special()) });
export const heroPlaces = (): Sprites => ({
  ...heroScreen(),
  /** A place for a hero, and the ground below one. */
  hero_wen: centred(72, 72, `<g transform="scale(1.6)">${questionMark()}</g>`),
  hero_model_shadow: centred(220, 60, shadow()),
});

export default { hero: heroPlaces, reward: rewards };
