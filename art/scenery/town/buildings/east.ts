/** The buildings of the autumn wood and of the burnt ground. */
import { type Colour, dark, light } from '../../../draw/colour';
import { gem, line, shade, shape, stroke } from '../../../draw/ink';
import { at, circle, ellipse, linear, path, radialXY, type Svg } from '../../../draw/svg';
import { icon } from '../../../icons/icon';
import { glow } from '../../sky';
import { barrel, column } from '../props';
import { bowl, cornice, crag, drum, flame, footing, lancet, pillar, stairs } from './masonry';

const MARBLE = '#e4dccf';
/** 英雄合成 (compose heroes): an observatory. The rings above its dome are animated by the skeleton. */
export const observatory = (): Svg =>
  [
    footing(104),
    stairs(204, 3, MARBLE),
    at(0, -20, drum(150, 144, 74, MARBLE, 12)),
    ...[-66, -34, 34, 66].map(x => pillar(x, -20, 74, light(MARBLE, 0.3), 15)),
    lancet(0, -20, 40, 62, linear(['#7fe0ff', '#3a62c0', '#2a2458'])),
    cornice(168, -100, MARBLE),
    shape('M-74 -106C-70 -168 70 -168 74 -106Z', '#3f7fd0', 3.4, 30),
    shade('M22 -150C52 -146 72 -132 74 -106H34C36 -126 32 -140 22 -150Z', 0.2),
    stroke('M-44 -110C-42 -136 -26 -148 -8 -152M44 -110C42 -136 26 -148 8 -152M0 -108V-152', '#f0bd55', 3.4),
    shape('M-16 -150H16L11 -166H-11Z', '#f0bd55', 2.8),
    gem(-74, -108, 4.5, '#f0bd55'),
    gem(74, -108, 4.5, '#f0bd55'),
  ].join('');

const SCALE = '#c2402e';
const batWing = (side: 1 | -1): Svg =>
  at(
    side * 34,
    -118,
    shape(
      'M0 0C14 -52 50 -96 112 -112C104 -92 108 -82 116 -66C98 -66 92 -56 94 -40' +
        'C76 -44 68 -34 66 -18C50 -24 42 -16 36 0C24 8 10 10 0 0Z',
      '#8a2a3a',
      3.4,
    ) +
      stroke(
        'M2 -2C24 -44 60 -84 112 -112M4 -2C36 -40 66 -58 116 -66M6 0C36 -24 60 -34 94 -40M10 2C30 -8 46 -12 66 -18',
        dark('#8a2a3a', 0.45),
        4,
      ) +
      stroke('M0 0C14 -52 50 -96 112 -112', '#e0704a', 4),
    [side, 1],
  );
/** 世界首领 (world boss): a dragon on the ruins of a castle. */
export const lair = (): Svg =>
  [
    footing(138),
    batWing(-1),
    batWing(1),
    crag(276, 74, '#6d4a58', 9),
    at(-104, -20, column(60, '#9a8490')),
    at(106, -14, column(42, '#9a8490')),
    // Tail, body, neck, head.
    stroke('M40 -44C96 -30 118 -60 96 -82', dark(SCALE, 0.72), 27),
    stroke('M40 -44C96 -30 118 -60 96 -82', SCALE, 20),
    shape('M86 -78L92 -108L108 -88Z', '#f0b12c', 2.6),
    shape('M-52 -34C-66 -86 -30 -128 4 -128C44 -128 68 -84 54 -34Z', SCALE, 3.6),
    path('M-26 -36C-34 -80 -14 -110 6 -110C28 -110 38 -78 30 -36Z', {
      fill: linear(['#ffd98a', '#e8953a']),
      ...line(2.8, '#6a2418'),
    }),
    stroke('M-28 -54H31M-30 -70H33M-26 -86H30M-16 -100H22', '#a85a28', 3),
    stroke('M2 -112C2 -148 -26 -150 -28 -178', dark(SCALE, 0.72), 37),
    stroke('M2 -112C2 -148 -26 -150 -28 -178', SCALE, 30),
    at(
      -34,
      -190,
      shape('M6 -30C34 -32 56 -44 74 -66C78 -34 56 -8 22 -10Z', '#f4e2c0', 2.8) +
        shape('M-16 -32C2 -42 16 -54 22 -72C34 -52 26 -32 8 -22Z', '#f4e2c0', 2.8) +
        shape('M22 4L52 0L38 14L50 28L24 20Z', '#8a2a3a', 2.8) +
        shape(
          'M30 14C38 -14 20 -36 -8 -36C-34 -36 -42 -20 -58 -12C-72 -6 -74 6 -62 10L-20 12C-8 24 18 28 30 14Z',
          SCALE,
          3.4,
        ) +
        shape('M-60 12L-18 14C-10 26 -2 28 6 28C-14 36 -44 32 -58 20Z', dark(SCALE, 0.2), 3) +
        path('M-52 11L-48 20L-43 11ZM-36 12L-32 21L-27 12Z', { fill: '#fff4dc', ...line(1.6, '#5a2418') }) +
        path('M-24 -16L-4 -20L-8 -8Z', { fill: '#ffe86a', ...line(2.4, '#3a1018') }) +
        circle(-12, -14, 2.4, { fill: '#3a1018' }) +
        circle(-58, -2, 2.6, { fill: '#3a1018' }),
    ),
    ...[-30, 30].map(x => shape(`M${x - 22} -30C${x - 22} -52 ${x + 22} -52 ${x + 22} -30Z`, SCALE, 3)),
    ...[-44, -30, -16, 16, 30, 44].map(x => shape(`M${x - 6} -32L${x} -18L${x + 6} -32Z`, '#f4e2c0', 2)),
    stroke('M-70 -10L-48 -4L-30 -12M60 -8L82 -2L100 -10', '#ffb04a', 4),
  ].join('');

/** 噩梦地宫 (nightmare dungeon): a cave with two eyes. */
export const cave = (): Svg =>
  [
    footing(120),
    crag(246, 186, '#5f5478', 15),
    glow(0, -40, 90, '#7af0b0', 0.35),
    shape('M-74 -96C-66 -130 -24 -124 -22 -98C-30 -84 -62 -80 -74 -96Z', '#2a1f40', 3),
    shape('M74 -96C66 -130 24 -124 22 -98C30 -84 62 -80 74 -96Z', '#2a1f40', 3),
    ellipse(-48, -100, 13, 9, { fill: radialXY(-48, -100, 13, ['#f0ffe0', '#7af0b0', '#2a8a6a']) }),
    ellipse(48, -100, 13, 9, { fill: radialXY(48, -100, 13, ['#f0ffe0', '#7af0b0', '#2a8a6a']) }),
    path('M-78 0C-84 -50 -50 -70 0 -70C50 -70 84 -50 78 0Z', {
      fill: linear(['#1a1230', '#2a4a52']),
      ...line(3.6, '#2a1c3c'),
    }),
    ...[-62, -38, -13, 13, 38, 62].map((x, i) =>
      shape(
        `M${x - 12} ${-64 + Math.abs(x) * 0.24}L${x} ${-30 + (i % 2) * 10}L${x + 12} ${-64 + Math.abs(x) * 0.24}Z`,
        '#d8cce0',
        2.6,
      ),
    ),
    ...[-54, 54].map(x => shape(`M${x - 11} 1L${x} -28L${x + 11} 1Z`, '#d8cce0', 2.6)),
    at(0, 0, stairs(76, 2, '#8f80a8')),
    shape('M-84 -110C-116 -126 -122 -158 -110 -184C-104 -160 -84 -148 -58 -144Z', '#cbbcd4', 3),
    shape('M84 -110C116 -126 122 -158 110 -184C104 -160 84 -148 58 -144Z', '#cbbcd4', 3),
    bowl(-104, 2, '#5a4a72'),
    bowl(104, 2, '#5a4a72'),
    flame(-104, -30, 0.85, ['#f4ffe8', '#6af0a8', '#2a9a7a']),
    flame(104, -30, 0.85, ['#f4ffe8', '#6af0a8', '#2a9a7a']),
  ].join('');

const face = (w: number, h: number, wood: Colour, paint: Colour, beak: boolean): Svg =>
  [
    shape(
      `M${-w / 2} 0C${-w / 2 - 5} ${-h * 0.5} ${-w / 2} ${-h} ${-w / 2 + 4} ${-h}` +
        `H${w / 2 - 4}C${w / 2} ${-h} ${w / 2 + 5} ${-h * 0.5} ${w / 2} 0Z`,
      wood,
      3,
      10,
    ),
    ...[-1, 1].map(
      side =>
        ellipse(side * w * 0.22, -h * 0.64, w * 0.16, h * 0.13, { fill: '#fff6dc', ...line(2.6, '#3a2218') }) +
        circle(side * w * 0.2, -h * 0.63, w * 0.06, { fill: '#3a2218' }) +
        stroke(`M${side * w * 0.08} ${-h * 0.8}L${side * w * 0.4} ${-h * 0.88}`, paint, 5),
    ),
    beak
      ? shape(`M${-w * 0.14} ${-h * 0.52}H${w * 0.14}L0 ${-h * 0.14}Z`, '#f0b12c', 2.6)
      : path(
          `M${-w * 0.3} ${-h * 0.34}H${w * 0.3}` +
            `C${w * 0.2} ${-h * 0.1} ${-w * 0.2} ${-h * 0.1} ${-w * 0.3} ${-h * 0.34}Z`,
          { fill: '#5a1f28', ...line(2.6, '#3a2218') },
        ) + stroke(`M${-w * 0.16} ${-h * 0.33}v6M0 ${-h * 0.33}v6M${w * 0.16} ${-h * 0.33}v6`, '#fff6dc', 4),
    stroke(`M${-w / 2 + 3} -4H${w / 2 - 3}`, paint, 5),
  ].join('');
const feathers = (y: number, reach: number, colour: Colour): Svg =>
  [1, -1]
    .map(side =>
      at(
        side * 20,
        y,
        shape(
          `M0 0C14 -16 ${reach * 0.6} -22 ${reach} -16L${reach * 0.86} -4` +
            `L${reach * 0.94} 6L${reach * 0.72} 10L${reach * 0.74} 20L0 20Z`,
          colour,
          2.8,
        ) + stroke(`M10 4H${reach * 0.7}M10 12H${reach * 0.56}`, dark(colour, 0.45), 2.4),
        [side, 1],
      ),
    )
    .join('');
/** 图腾 (totems): carved and painted poles. */
export const totems = (): Svg =>
  [
    footing(108),
    at(
      -76,
      0,
      face(44, 52, '#a9764a', '#3f9ae0', false) +
        at(0, -52, face(40, 48, '#b98a5c', '#58b23c', true)) +
        at(0, -100, shape('M-16 0L-22 -20L-8 -10L0 -26L8 -10L22 -20L16 0Z', '#58b23c', 2.6)),
    ),
    at(
      78,
      0,
      face(44, 50, '#a06a3c', '#f0b12c', true) +
        at(0, -50, face(40, 44, '#b98a5c', '#e2503a', false)) +
        at(
          0,
          -94,
          shape(
            'M-14 0C-30 -10 -30 -28 -22 -36C-20 -20 -8 -14 0 -14C8 -14 20 -20 22 -36C30 -28 30 -10 14 0Z',
            '#f4e2c0',
            2.6,
          ),
        ),
    ),
    feathers(-134, 84, '#3f8fea'),
    at(0, 4, face(62, 66, '#b07a48', '#e2503a', false)),
    at(0, -62, face(56, 58, '#c29056', '#3f8fea', true)),
    at(0, -120, face(50, 50, '#a9764a', '#f0b12c', false)),
    shape('M-25 -168L-34 -194L-14 -182L0 -202L14 -182L34 -194L25 -168Z', '#f0b12c', 2.8),
    gem(0, -178, 5, '#6fe0ff'),
  ].join('');

const poster = (x: number, y: number, w: number, h: number, turn: number, mark: Svg): Svg =>
  at(
    x,
    y,
    shape(`M${-w / 2} 0H${w / 2}V${h}L${w * 0.2} ${h - 3}L${-w / 2} ${h}Z`, '#fbeed0', 2.4) +
      at(0, h * 0.42, mark) +
      stroke(`M${-w * 0.3} ${h * 0.78}H${w * 0.3}`, '#a8794a', 2.4) +
      circle(0, 3, 2.8, { fill: '#d9402e' }),
    1,
    turn,
  );
/** 悬赏栏 (bounties): the notice board. */
export const bounties = (): Svg =>
  [
    footing(104),
    stroke('M-82 0V-128M82 0V-128', '#4a2f24', 17),
    stroke('M-82 0V-128M82 0V-128', '#a9764a', 11),
    shape('M-92 -26V-112H92V-26Z', '#c29056', 3.2),
    path('M-82 -34V-104H82V-34Z', { fill: '#8a5a3a', ...line(2.6, '#5a3a2a') }),
    poster(-52, -102, 40, 52, -4, icon('swords', 26)),
    poster(-6, -98, 36, 46, 3, icon('helm', 24)),
    poster(38, -104, 34, 40, -2, icon('coin', 20)),
    poster(64, -84, 30, 40, 5, icon('key', 20)),
    shape('M-112 -106L-84 -148H84L112 -106Z', '#7a5ab8', 3.2, 80),
    stroke('M-98 -120H98M-90 -134H90', dark('#7a5ab8', 0.45), 2.6, 0.7),
    gem(0, -150, 7, '#f0bd55'),
    at(-98, 3, barrel(), 0.9),
    stroke('M92 -100V-82', '#3a3150', 3),
    glow(92, -72, 26, '#ffd27a', 0.8),
    shape('M84 -82H100L98 -64H86Z', '#ffe28a', 2.4),
  ].join('');
