import { type Colour, dark, light } from '../draw/colour';
import { line } from '../draw/ink';
import { at, clip, group, linear, path, type Svg } from '../draw/svg';
import { bust } from '../heroes/bust';
import type { Hero } from '../heroes/roster';
import { nibOrnament } from '../kit/plate';
import { glow, rays } from '../scenery/sky';

/** The banner of an arena: heroes at the right, the last in front, and dark cloth for the words at the left. */
export function banner(width: number, height: number, colour: Colour, heroes: readonly Hero[]): Svg {
  const [right, bottom] = [width - 5, height - 5];
  const outline = `M23 5H${right - 18}L${right} 23V${bottom - 18}L${right - 18} ${bottom}H23L5 ${bottom - 18}V23Z`;
  const scale = height / 210;
  const step = heroes.length > 2 ? 0.5 : 0.46;
  const busts = heroes.map(({ look }, i) =>
    at(width - height * (0.92 + step * i), height - 200 * scale, bust(look), scale),
  );
  const inside = [
    path(outline, { fill: linear([dark(colour, 0.72), dark(colour, 0.25), light(colour, 0.2)], 0) }),
    glow(width - height * 0.7, height / 2, height, light(colour, 0.7), 0.8),
    rays(width - height * 0.7, height / 2, width, '#fff0d0', 14, 0.12),
  ];
  return (
    // Each layer has its own clip path: the renderer fails on filters inside a group as large as the rays.
    [inside, busts].map(layer => group(layer, { clipPath: clip(path(outline)) })).join('') +
    path(outline, { fill: 'none', ...line(9, '#1a1026') }) +
    path(outline, { fill: 'none', ...line(5, linear(['#fff0b4', '#e0a840', '#8a5420'])) }) +
    at(18, height / 2, nibOrnament(0.7), 1, 90)
  );
}
