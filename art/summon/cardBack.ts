import { line, stroke } from '../draw/ink';
import { at, circle, path, radialXY, type Svg } from '../draw/svg';
import { bronze, cutCorners } from '../kit/outline';
import { nibOrnament } from '../kit/plate';
import { twinkle } from './relics';

const GOLD = '#e8bd6a';

/** The back of a card, round 0,0: night blue, with the nib in a ring of heather buds. */
export function cardBack(w: number, h: number): Svg {
  const outline = (inset: number) =>
    cutCorners(inset - w / 2, inset - h / 2, w - 2 * inset, h - 2 * inset, 13 - inset / 2);
  const bud = stroke('M0 -38V-46', GOLD, 3) + circle(0, -52, 2.6, { fill: '#c98ae8' });
  const seal = [
    ...Array.from({ length: 12 }, (_, i) => at(0, 0, bud, 1, i * 30)),
    circle(0, 0, 36, { fill: '#1a1f50', ...line(3, GOLD) }),
    nibOrnament(1.35),
  ];
  return [
    path(outline(0), { fill: '#1d100c' }),
    path(outline(2), { fill: bronze() }),
    path(outline(7), { fill: radialXY(0, 0, 96, ['#6a55c4', '#3a3790', '#171c48']), ...line(2, '#0d1225') }),
    path(outline(13), { fill: 'none', ...line(1.8, GOLD), opacity: 0.8 }),
    at(0, 0, seal, Math.min(1, h / 160)),
    ...[-1, 1].flatMap(x => [-1, 1].map(y => twinkle(x * (w / 2 - 24), y * (h / 2 - 25), 0.5, '#ffe6a0'))),
  ].join('');
}
