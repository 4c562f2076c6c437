/** What stands for a camp in the trials: its crest and its relic. */
import { dark, light } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { CAMPS } from '../draw/palette';
import { at, circle, linear, mirrored, path, radialXY, rect, type Size, type Svg, times } from '../draw/svg';
import type { Pose } from '../heroes/figure';
import { hero } from '../heroes/hero';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { framed } from '../kit/frame';
import { bronze } from '../kit/outline';
import { glow, rays } from '../scenery/sky';
import { dais, stars } from './scenery';

const RELICS: readonly (readonly [glyph: string, matter: Materials])[] = [
  ['torch', ['ember', 'gold', 0.5]],
  ['jeweled-chalice', ['sea', 'gold', 0.5]],
  ['acorn', ['leaf', 'wood', 0.42]],
  ['crenel-crown', 'gold'],
  ['crystal-ball', ['violet', 'gold', 0.72]],
  ['quill-ink', ['steel', 'gold', 0.66]],
];

/** Centred. */
export const campRelic = (camp: number, size: number): Svg => glyphIcon(...RELICS[camp - 1], { size, upright: true });

export const SHIELD = 'M0 -124Q50 -96 104 -100C110 10 76 88 0 132C-76 88 -110 10 -104 -100Q-50 -96 0 -124Z';

/** The camp's sign on a shield, between two wings and over crossed swords. Centred, about 420 wide. */
export function crest(camp: number): Svg {
  const { colour, glyph } = CAMPS[camp];
  const wing = times(5, i =>
    at(70, 30, shape(`M0 0Q50 -34 ${142 - i * 12} -8Q70 30 0 0Z`, i % 2 ? '#e0ac50' : '#ffe08a'), 1, -52 + i * 19),
  );
  return [
    glow(0, 0, 215, light(colour, 0.5), 0.7),
    glyphIcon('crossed-swords', ['steel', 'gold', 0.7], { size: 370, upright: true }),
    mirrored(wing),
    shape(SHIELD, colour, 5),
    at(0, 0, path(SHIELD, { fill: radialXY(-20, -40, 190, [colour, dark(colour, 0.7)]) }), 0.86),
    band(SHIELD, '#e0ac50', 9),
    at(0, -4, glyphIcon(glyph, 'paper', { size: 140 })),
    gem(0, -124, 15, colour),
  ].join('');
}

export const CHAMPION: Size = { width: 570, height: 480 };

const CHAMPIONS: readonly (readonly [name: string, pose: Pose, scale: number])[] = [
  ['赤獠', 'charge', 1.16],
  ['深锚', 'guard', 1.12],
  ['巨苔', 'charge', 1.16],
  ['昼王', 'cast', 1.4],
  ['骨闸', 'guard', 1.16],
  ['霜鬃', 'charge', 1.4],
];

/** Who awaits the player in a camp's trial, between the camp's banners. */
export function champion(camp: number): Svg {
  const { colour, glyph } = CAMPS[camp];
  const flag =
    band('M0 0V-330', '#e0ac50', 6) +
    gem(0, -334, 10, colour) +
    shape('M4 -320H92V-176L48 -206L4 -176Z', dark(colour, 0.2), 4) +
    at(48, -262, glyphIcon(glyph, 'paper', { size: 62 }));
  const [name, pose, scale] = CHAMPIONS[camp - 1];
  return at(CHAMPION.width / 2, CHAMPION.height - 30, [
    glow(0, -180, 230, light(colour, 0.5), 0.8),
    ...[-1, 1].map(side => at(side * 162, -14, flag, [side, 1])),
    hero(name, scale, pose, { rim: light(colour, 0.4) }),
  ]);
}

export const TILE: Size = { width: 220, height: 400 };

/** The relic in a pointed niche, with room for two lines below it. */
export function niche(camp: number): Svg {
  const { colour } = CAMPS[camp];
  const outline = 'M8 392V110C8 50 70 24 110 12C150 24 212 50 212 110V392Z';
  return (
    framed(outline, [
      rect(0, 0, 220, 400, 0, {
        fill: radialXY(110, 160, 220, [light(colour, 0.5), [0.45, colour], dark(colour, 0.8)]),
      }),
      rays(110, 160, 240, '#ffffff', 12, 0.18),
      stars({ width: 220, height: 260 }, 16, camp),
      at(110, 256, dais(84, colour)),
      at(110, 158, campRelic(camp, 164)),
      rect(0, 288, 220, 112, 0, { fill: linear(['#1e2948', '#101524']) }),
      band('M0 288H220', '#e0ac50', 4),
    ]) + gem(110, 14, 10, colour)
  );
}

export const WHEEL: Size = { width: 750, height: 600 };

/** The part of the camp wheel that shows. Its middle lies 150 above the lower edge. */
export const wheel = (): Svg =>
  at(375, WHEEL.height - 150, [
    circle(0, 0, 376, { fill: radialXY(0, 0, 376, ['#34426b', [0.6, '#1e2948'], '#101524']), opacity: 0.96 }),
    times(24, i => at(0, 0, stroke('M0 -170V-330', '#cbb362', 2, i % 2 ? 0.1 : 0.22), 1, i * 15)),
    ...[376, 244, 168].map(
      r => circle(0, 0, r, { fill: 'none', ...line(12) }) + circle(0, 0, r, { fill: 'none', ...line(7, bronze()) }),
    ),
    times(36, i => at(0, 0, gem(0, -376, i % 3 ? 4 : 7, '#8fa2cf'), 1, i * 10)),
    circle(0, 0, 160, { fill: radialXY(0, -60, 220, ['#4763a8', '#151c33']) }),
  ]);
