/** The scenery of the summon, its results, the void array and the wishing pool. */
import type { Colour } from '../draw/colour';
import { INK, line, shade, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, blur, circle, ellipse, group, linearXY, path, radialXY, rect, type Svg, times } from '../draw/svg';
import { figure } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { heather, pine, tree } from '../scenery/plants';
import { cloud, glow, mist, peak, rays, ridge, sky } from '../scenery/sky';
import { twinkle } from './relics';

export const SCENE = { width: 750, height: 1624 };
/** Scenes are laid out on the normal stage, which begins so far down the picture. */
const TOP = 145;
const BOTTOM = SCENE.height - TOP;

function stars(count: number, height: number, seed: number): Svg {
  const random = rng(seed);
  return times(count, i => {
    const x = oneDecimal(random() * SCENE.width);
    const y = oneDecimal(random() * height);
    if (i % 14 === 0) return twinkle(x, y, oneDecimal(0.3 + random() * 0.3));
    return circle(x, y, oneDecimal(0.8 + random() * 1.7), { fill: '#fff', opacity: oneDecimal(0.25 + random() * 0.6) });
  });
}

const dusk = (from: number, to: number, opacity: number): Svg =>
  rect(0, from, SCENE.width, BOTTOM - from, 0, {
    fill: linearXY(0, from, 0, to, [
      [0, '#10132e', 0],
      [1, '#10132e', opacity],
    ]),
  });

const RUNES = [
  'M0 -14V14M0 -10L9 -2L0 5',
  'M-7 12L0 -14L7 12M-5 2H6',
  'M-7 -13L7 13M7 -13L-7 13',
  'M0 -14L8 0L0 14L-8 0Z',
];

/** A standing stone with a glowing rune, its foot at 0,0. */
function menhir(h: number, rune: number, colour: Colour): Svg {
  const outline = 'M-19 3L-15 -82L-3 -100L15 -88L19 3Z';
  return at(
    0,
    0,
    [
      ellipse(4, 2, 30, 6, { fill: INK, opacity: 0.35 }),
      shape(outline, '#a49cc0', 2.2, 20),
      shade('M4 -95L15 -88L19 3H5Z', 0.24),
      glow(-2, -54, 32, colour, 0.6),
      at(-2, -54, stroke(RUNES[rune], colour, 5, 0.55) + stroke(RUNES[rune], '#fff', 2), 0.8),
    ],
    h / 100,
  );
}

/** Night grass below the horizon, tufts thinning out towards the viewer. */
function meadow(h: number): Svg {
  const random = rng(7);
  const tufts = Array.from({ length: 60 }, () => {
    const t = random();
    const [x, y, s] = [random() * 750, 604 + t * t * 560, 0.7 + t];
    return `M${oneDecimal(x)} ${oneDecimal(y)}l${oneDecimal(-4 * s)} ${oneDecimal(-8 * s)}M${oneDecimal(x + 4 * s)} ${oneDecimal(y)}l${oneDecimal(s)} ${oneDecimal(-10 * s)}M${oneDecimal(x + 8 * s)} ${oneDecimal(y)}l${oneDecimal(5 * s)} ${oneDecimal(-7 * s)}`;
  });
  return (
    path(`M0 592C160 566 300 574 420 568C560 562 660 578 750 590V${h}H0Z`, {
      fill: linearXY(0, 566, 0, 1200, ['#7fa07c', [0.1, '#4c7c70'], [0.45, '#2c4c62'], '#171f42']),
    }) +
    stroke('M0 592C160 566 300 574 420 568C560 562 660 578 750 590', '#ffdcae', 3, 0.55) +
    stroke(tufts.join(''), '#152a3c', 2.6, 0.55)
  );
}

/** The paved ring on which the platforms stand: centre, half axes. */
const runeRing = (cx: number, cy: number, rx: number, ry: number): Svg =>
  ellipse(cx, cy + 8, rx + 26, ry + 16, { fill: '#0e1230', opacity: 0.45 }) +
  ellipse(cx, cy, rx, ry, { fill: radialXY(cx, cy, rx, ['#d8c3d6', [0.4, '#8d80b2'], '#4a4580']) }) +
  group(
    [0.42, 0.7]
      .map(k =>
        ellipse(cx, cy, oneDecimal(rx * k), oneDecimal(ry * k), { fill: 'none', stroke: '#352f66', strokeWidth: 2.6 }),
      )
      .join('') +
      times(18, i => {
        const a = (i * Math.PI) / 9 + 0.1;
        const k = i % 2 ? 0.7 : 0.42;
        return stroke(
          `M${oneDecimal(cx + rx * k * Math.cos(a))} ${oneDecimal(cy + ry * k * Math.sin(a))}L${oneDecimal(cx + rx * Math.cos(a))} ${oneDecimal(cy + ry * Math.sin(a))}`,
          '#352f66',
          2.6,
        );
      }),
    { opacity: 0.6 },
  ) +
  (
    [
      [0, '#6b4a24', 15],
      [0, '#e0b060', 9],
      [-1.5, '#fff0b8', 2.4],
    ] as const
  )
    .map(([dy, c, w]) => ellipse(cx, cy + dy, rx, ry, { fill: 'none', stroke: c, strokeWidth: w }))
    .join('');

export const moor = (): Svg =>
  sky(SCENE.width, 812, [
    '#0e1336',
    [0.2, '#141a44'],
    [0.47, '#2a2d70'],
    [0.73, '#5a4796'],
    [0.9, '#b06a9c'],
    '#f0a878',
  ]) +
  stars(90, 570, 11) +
  at(0, TOP, [
    glow(190, 210, 190, '#cfdcff', 0.55),
    circle(190, 210, 50, { fill: radialXY(174, 192, 76, ['#ffffff', '#dfe6ff', '#a9b4e8']) }),
    circle(206, 224, 9, { fill: '#b9c2ee', opacity: 0.7 }),
    circle(174, 228, 6, { fill: '#b9c2ee', opacity: 0.6 }),
    at(330, 330, cloud(360, 5, { colour: '#8a78c4', under: '#5d4f9e', opacity: 0.55 })),
    at(-70, 400, cloud(330, 8, { colour: '#a884c0', under: '#6a559e', opacity: 0.6 })),
    at(-60, 600, peak(380, 230, '#6a5fae', 3, '#d9cdf2')),
    at(420, 600, peak(420, 260, '#7263b0', 6, '#e2d2f0')),
    ridge(750, 600, 46, 4, '#5a4a92', 800, 70),
    mist(750, 500, 130, '#ffc49a', 0.4),
    meadow(BOTTOM),
    ...[
      [48, 640, 170, 1],
      [706, 640, 160, 2],
      [250, 594, 104, 3],
      [500, 594, 98, 0],
    ].map(([x, y, h, rune]) => at(x, y, menhir(h, rune, '#ffd98a'))),
    runeRing(375, 710, 280, 140),
    glow(375, 700, 360, '#ffcf6a', 0.42),
    rays(375, 760, 700, '#ffe2a0', 16, 0.1, 5),
    dusk(960, 1150, 0.8),
  ]);

/** A mage in the light of the ring, with the feet at 0,0. */
const mage = (name: string, turn: number): Svg =>
  ellipse(0, 0, 52, 11, { fill: INK, opacity: 0.4 }) +
  figure(heroNamed(name), 'cast', { scale: 0.6, turn, rim: '#ffe2a0' });

/** Two mages call heroes and treasures on the moor at night. What comes floats in the light of their ring. */
export const resultNight = (): Svg =>
  sky(SCENE.width, SCENE.height, ['#0b0e2a', [0.3, '#1b1850'], [0.55, '#3d2a7c'], [0.68, '#7a4a98'], '#c87a9a']) +
  stars(150, 900, 11) +
  at(0, TOP, [
    at(-130, 1010, peak(420, 250, '#4a3c88', 3, '#b9a4dc')),
    at(450, 1010, peak(420, 220, '#4a3c88', 6, '#b9a4dc')),
    ridge(750, 1004, 40, 4, '#33286c', 1100, 70),
    mist(750, 900, 130, '#ffb49a', 0.35),
    at(0, 420, meadow(BOTTOM)),
    rect(0, 980, SCENE.width, 500, 0, { fill: '#12143a', opacity: 0.45 }),
    ...[
      [70, 1046, 150, 1],
      [684, 1046, 140, 2],
    ].map(([x, y, h, rune]) => at(x, y, menhir(h, rune, '#ffd98a'))),
    runeRing(375, 1210, 290, 96),
    at(375, 1208, group(runeCircle(232, '#fff0b8', 20), { opacity: 0.8 }), [1, 0.33]),
    glow(375, 1200, 330, '#ffcf6a', 0.5),
    group(
      path('M130 1210L-40 0H790L620 1210C580 1272 170 1272 130 1210Z', {
        fill: linearXY(0, 0, 0, 1250, [
          [0, '#8a6cff', 0],
          [0.5, '#9a80ff', 0.26],
          [0.85, '#ffd9a0', 0.36],
          [1, '#fff2c8', 0.4],
        ]),
      }),
      { filter: blur(14) },
    ),
    ...[
      [196, 1150, 1.1],
      [560, 1136, 0.9],
      [300, 1016, 0.8],
      [160, 930, 0.8],
      [600, 900, 1],
    ].map(([x, y, scale]) => twinkle(x, y, scale)),
    at(112, 1308, mage('星杖翁', 28)),
    at(638, 1308, mage('潮音', -28)),
  ]);

/** Two circles with runes between them, round 0,0. */
const runeCircle = (r: number, colour: Colour, count: number): Svg =>
  [r, r - 54].map(radius => circle(0, 0, radius, { fill: 'none', ...line(3, colour) })).join('') +
  circle(0, 0, r + 14, { fill: 'none', ...line(2, colour), strokeDasharray: '4 14' }) +
  Array.from({ length: count }, (_, i) =>
    at(0, 0, at(0, 27 - r, stroke(RUNES[i % RUNES.length], colour, 3)), 1, (i * 360) / count),
  ).join('');

/** A golden seal in the night sky, behind a rare hero. */
export const rareSky = (): Svg =>
  sky(SCENE.width, SCENE.height, ['#0b0d26', [0.25, '#2b1a5e'], [0.45, '#6a2f86'], [0.62, '#3a1d68'], '#0b0d26']) +
  stars(150, SCENE.height, 3) +
  glow(375, 700, 520, '#ff9a3c', 0.6) +
  at(375, 690, group(runeCircle(330, '#ffd98a', 28), { opacity: 0.6 })) +
  at(-90, 1130, cloud(480, 5, { colour: '#8a4fa8', under: '#2b1a5e', opacity: 0.7 })) +
  at(360, 1140, cloud(480, 8, { colour: '#8a4fa8', under: '#2b1a5e', opacity: 0.7 })) +
  mist(750, 1020, 220, '#24144e', 0.95);

/** A floating rock, its top at 0,0. */
const rock = (x: number, y: number, scale: number): Svg =>
  at(
    x,
    y,
    shape('M-50 0L-32 34L-12 46L2 84L20 42L38 28L52 0Z', '#3c3478', 3) +
      shape('M-50 0L-20 -12H28L52 0L18 12H-24Z', '#7a70c0', 3),
    scale,
  );

/** An island with the void array, afloat before a rift. */
export const voidRift = (): Svg =>
  sky(SCENE.width, SCENE.height, ['#070920', [0.25, '#181450'], [0.45, '#28307e'], [0.65, '#161446'], '#070920']) +
  stars(190, SCENE.height, 8) +
  at(0, TOP, [
    glow(120, 330, 330, '#b04ae0', 0.4),
    glow(650, 520, 330, '#2fc0e0', 0.35),
    glow(375, 420, 300, '#a98aff', 0.75),
    at(375, 420, group(runeCircle(205, '#bfeaff', 18), { opacity: 0.7 })),
    circle(375, 420, 136, {
      fill: radialXY(375, 420, 136, ['#05061a', [0.7, '#170f4a'], [0.93, '#7a55ea'], '#e2d6ff']),
    }),
    rock(80, 430, 0.7),
    rock(680, 330, 0.55),
    rock(590, 240, 0.3),
    shape('M10 720L70 880L170 930L240 1040L330 1020L390 1130L470 1010L580 960L680 870L740 720Z', '#2a2460', 4),
    shade('M390 860L390 1130L470 1010L580 960L680 870L740 720Z', 0.35),
    ellipse(375, 716, 368, 176, {
      fill: radialXY(375, 716, 368, ['#7f78d0', [0.5, '#4a4496'], '#322c72']),
      ...line(4),
    }),
    at(375, 712, group(runeCircle(335, '#9fe6ff', 24), { opacity: 0.65 }), [1, 0.47]),
    dusk(940, 1150, 0.8),
  ]);

/** A pond in a garden at twilight. The wheel stands in it. */
export function wishingPond(): Svg {
  const random = rng(4);
  const fireflies = Array.from({ length: 26 }, () =>
    glow(oneDecimal(random() * 750), oneDecimal(300 + random() * 620), 12, '#fff2a0', 1),
  );
  const lily = (x: number, y: number) =>
    at(x, y, shape('M0 0L26 -7C20 -16 -30 -16 -30 0C-30 14 24 16 29 2Z', '#58a860', 2.5));
  return (
    sky(SCENE.width, 860, ['#0f1e48', [0.4, '#1f4a82'], [0.72, '#4a9ab0'], '#ffe0b0']) +
    stars(70, 480, 5) +
    at(0, TOP, [
      at(400, 300, cloud(380, 3, { colour: '#8ac0dc', under: '#4a7aa8', opacity: 0.5 })),
      at(-120, 650, peak(420, 260, '#4a78a8', 2, '#dceaf6')),
      at(470, 650, peak(400, 230, '#4a78a8', 7, '#dceaf6')),
      ridge(750, 660, 40, 9, linearXY(0, 620, 0, 1200, ['#3f8a70', '#1a3c48']), BOTTOM),
      at(30, 700, pine(1.8, '#2a6a5a')),
      at(720, 700, tree(1.6, '#3a8060', 3)),
      ellipse(375, 812, 420, 128, { fill: '#5a5c86', ...line(4) }),
      ellipse(375, 798, 420, 124, { fill: '#b0b0d0', ...line(4) }),
      ellipse(375, 798, 392, 106, {
        fill: radialXY(375, 798, 392, ['#d0fbff', [0.45, '#4ac0e0'], '#1f5aa0']),
        ...line(3),
      }),
      ...[190, 260, 330].map(r =>
        ellipse(375, 798, r, oneDecimal(r * 0.26), { fill: 'none', ...line(2, '#e6ffff'), opacity: 0.4 }),
      ),
      lily(190, 858),
      lily(540, 868),
      glow(375, 500, 420, '#bff0ff', 0.5),
      at(-30, 960, heather(170, 2)),
      at(610, 960, heather(170, 5)),
      ...fireflies,
      dusk(900, 1100, 0.7),
    ])
  );
}
