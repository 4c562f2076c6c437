/** Foreground layer at both ends of the city: dark, and drawn small, because the game enlarges most of it. */
import type { Colour } from '../../draw/colour';
import { dark } from '../../draw/colour';
import { line, stroke } from '../../draw/ink';
import { oneDecimal, rng } from '../../draw/random';
import { at, path, type Svg } from '../../draw/svg';
import { heather } from '../plants';

const leaf = (colour: Colour): Svg =>
  path('M0 0C7 -9 20 -10 30 0C20 9 7 8 0 0Z', { fill: colour, ...line(2, dark(colour, 0.6)) }) +
  stroke('M4 0H24', dark(colour, 0.35), 1.8);

/** A branch that reaches in from the left, `w` wide. */
function bough(w: number, leaves: readonly Colour[], seed: number): Svg {
  const random = rng(seed);
  const twig = `M${w * 0.3} 46C${w * 0.42} 74 ${w * 0.52} 88 ${w * 0.66} 96`;
  const wood = `M-20 40C${w * 0.2} 36 ${w * 0.5} 60 ${w * 0.86} 46${twig}`;
  const foliage = Array.from({ length: Math.round(w / 5) }, () => {
    const share = random() ** 0.8;
    const [x, y] = [share * w * 0.88, 24 + random() * (66 - share * 26)].map(oneDecimal);
    const colour = leaves[Math.floor(random() * leaves.length)];
    return at(x, y, leaf(colour), oneDecimal(0.75 + random() * 0.5), Math.round(random() * 150 - 20));
  });
  return stroke(wood, '#2c1f38', 11) + stroke(wood, '#5a4252', 7) + foliage.join('');
}

const SPRING = ['#3f6a3a', '#557f3e', '#2f5640'];
const AUTUMN = ['#b5652a', '#9a4a2c', '#c98a34'];

/** By file name. Those for the right end of the city are aligned with their right edge. */
export const NEAR: Record<string, { width: number; height: number; art: () => Svg }> = {
  city_l0: { width: 260, height: 140, art: () => bough(250, SPRING, 4) },
  city_l2: { width: 84, height: 130, art: () => at(-16, 132, heather(74, 4, '#7a48a8', '#2f4a3a'), [1.25, 1.6]) },
  city_r0: { width: 386, height: 140, art: () => at(386, 0, bough(170, AUTUMN, 8), [-1, 1]) },
  city_r1: { width: 206, height: 200, art: () => at(146, 202, heather(62, 7, '#8a3f68', '#4a3a2c'), [1.4, 2.2]) },
};
