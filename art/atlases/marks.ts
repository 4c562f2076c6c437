import { shape, stroke } from '../draw/ink';
import { centred, type Sprites } from '../draw/sprite';
import { ellipse, radial, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { questionMark } from '../kit/control';
import { heroScreen } from './heroScreen';

// Marks on items and heroes, and the ground below heroes.

const TICK = 'M-24 0L-7 18L26 -20';
const tick = (): Svg => stroke(TICK, '#123a12', 20) + stroke(TICK, '#5dd035', 12) + stroke(TICK, '#d3f59a', 3);

/** The heading of a tower floor's special prize. */
const special = (): Svg =>
  shape('M-98 -9L-86 3L-98 15H-66V-9Z', '#8e1626', 2) +
  shape('M98 -9L86 3L98 15H66V-9Z', '#8e1626', 2) +
  shape('M-74 -18H74V14H-74Z', '#d03a34', 2.4) +
  text(0, -2, '特别奖励', { size: 22, anchor: 'middle', fill: '#fff3cf', stroke: '#6a1018' });

const shadow = (): Svg =>
  ellipse(0, 0, 110, 30, {
    fill: radial([
      [0, '#070a18', 0.75],
      [0.5, '#070a18', 0.5],
      [1, '#070a18', 0],
    ]),
  });

export const chosen = (): Sprites => ({ bs_g: centred(72, 64, tick()) });
const rewards = (): Sprites => ({ rew_tips: centred(204, 42, special()) });
const heroPlaces = (): Sprites => ({
  ...heroScreen(),
  /** An empty place for a hero, and the ground below a hero. */
  hero_wen: centred(72, 72, `<g transform="scale(1.6)">${questionMark()}</g>`),
  hero_model_shadow: centred(220, 60, shadow()),
});

export default { hero: heroPlaces, reward: rewards };
