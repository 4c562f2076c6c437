import { type Colour, dark, light } from '../draw/colour';
import { line } from '../draw/ink';
import { at, clipped, linear, path, type Svg } from '../draw/svg';
import { figure, type Pose, type Posture } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { nibOrnament } from '../kit/plate';
import { glow, rays } from '../scenery/sky';

/** `fromRight` = distance from the right edge, at the figure's own scale. */
type Post = [name: string, pose: Pose, fromRight: number, posture: Posture];

/** Two opponents with crossed weapons. */
export const duel = (left: string, right: string, scale = 1): Post[] => [
  [left, 'duel', 300, { turn: 24, scale }],
  [right, 'duel', 76, { turn: -24, scale }],
];

/** Three friends, with their weapons at the outside. */
export const team = (left: string, middle: string, right: string): Post[] => [
  [left, 'greet', 304, { turn: -24 }],
  [right, 'greet', 78, { turn: 24 }],
  [middle, 'stand', 190, { turn: -12, holds: '' }],
];

/** The banner of an arena: heroes from the waist up at the right, and dark cloth for the words at the left. */
export function banner(width: number, height: number, colour: Colour, heroes: readonly Post[]): Svg {
  const [right, bottom] = [width - 5, height - 5];
  const outline = `M23 5H${right - 18}L${right} 23V${bottom - 18}L${right - 18} ${bottom}H23L5 ${bottom - 18}V23Z`;
  const scale = 0.43 + height * 0.0026;
  const figures = heroes.map(([name, pose, fromRight, posture]) =>
    at(width - scale * fromRight, 8 + scale * 314, figure(heroNamed(name), pose, posture), scale),
  );
  const inside = [
    path(outline, { fill: linear([dark(colour, 0.72), dark(colour, 0.25), light(colour, 0.2)], 0) }),
    glow(width - height * 0.7, height / 2, height, light(colour, 0.7), 0.8),
    rays(width - height * 0.7, height / 2, width, '#fff0d0', 14, 0.12),
  ];
  return (
    // Each layer has its own clip path: the renderer fails on filters inside a group as large as the rays.
    [inside, figures].map(layer => clipped(layer, outline)).join('') +
    path(outline, { fill: 'none', ...line(9, '#1a1026') }) +
    path(outline, { fill: 'none', ...line(5, linear(['#fff0b4', '#e0a840', '#8a5420'])) }) +
    at(18, height / 2, nibOrnament(0.7), 1, 90)
  );
}
