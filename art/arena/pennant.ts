import { type Colour, dark, light } from '../draw/colour';
import { band, line, stroke } from '../draw/ink';
import { at, circle, clipped, linear, path, rect, type Svg } from '../draw/svg';
import { BUILDS } from '../heroes/builds';
import { figure } from '../heroes/figure';
import type { Hero } from '../heroes/roster';
import { digits } from '../kit/digits';
import { glow, rays } from '../scenery/sky';

export const PENNANT = { width: 236, height: 800 };

const CLOTH = 'M8 18H228V724L118 792L8 724Z';
/** The part above the sash. */
const WINDOW = 'M8 18H228V440H8Z';

/** A hanging banner for a stage of the cross-server arena: emblem, hero and name above dark cloth for its state. */
export function pennant(colour: Colour, emblem: Svg, hero: Hero, name: string): Svg {
  const cloth = [
    path(CLOTH, {
      fill: linear([dark(colour, 0.3), [0.35, light(colour, 0.1)], [0.6, dark(colour, 0.55)], dark(colour, 0.7)]),
    }),
    glow(118, 250, 190, light(colour, 0.7), 0.7),
    rays(118, 250, 260, '#fff0d0', 12, 0.12),
  ];
  // Heroes of all sizes fill the cloth.
  const scale = 1.2 / BUILDS[hero.look.build ?? 'even'].size;
  const portrait = [at(142, 532, figure(hero, 'stand', { scale, turn: -48, mood: 'fierce' }))];
  const sash = rect(8, 418, 220, 68, 0, { fill: dark(colour, 0.7) }) + band('M10 418H226M10 486H226', '#f0bd55', 3);
  return [
    // Each layer has its own clip path: the renderer fails on filters inside a group as large as the rays.
    clipped(cloth, CLOTH),
    clipped(portrait, WINDOW),
    sash,
    digits(118, 452, name, 'power', 46),
    stroke('M44 538H192', light(colour, 0.4), 2, 0.4),
    path(CLOTH, { fill: 'none', ...line(9, '#1a1026') }),
    path(CLOTH, { fill: 'none', ...line(5, linear(['#fff0b4', '#e0a840', '#8a5420'])) }),
    band('M10 16H226', '#f0bd55', 12),
    ...[11, 225].map(x => circle(x, 16, 9, { fill: '#ffe08a', ...line(2.5) })),
    at(118, 104, emblem),
  ].join('');
}
