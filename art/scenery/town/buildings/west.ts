/** The buildings of the old moor and of the magic garden. */
import { dark, light } from '../../../draw/colour';
import { gem, line, shade, shape, stroke } from '../../../draw/ink';
import { at, circle, ellipse, linear, linearXY, path, radialXY, type Svg } from '../../../draw/svg';
import { glow } from '../../sky';
import { cart, column, crystals } from '../props';
import { bowl, cornice, crag, drum, flame, footing, lancet, lit, pillar, stairs } from './masonry';

const BLOOD = '#a8324a';
const DUSK = '#8f7a96';

const spire = (w: number, h: number, roof: number): Svg =>
  drum(w, w * 0.9, h, DUSK, h) +
  shape(`M${-w * 0.62} ${-h - 4}L0 ${-h - roof}L${w * 0.62} ${-h - 4}Z`, BLOOD, 3.2, 25) +
  shade(`M0 ${-h - roof}L${w * 0.62} ${-h - 4}H${w * 0.12}Z`) +
  lancet(0, -h + 50, w * 0.34, 36, lit(-h + 50, 36, ['#ffd0a0', '#f0503a'])) +
  gem(0, -h - roof, 4.5, '#f0bd55');

/** 血色神殿 (blood temple): a gothic front with red spires. */
export const temple = (): Svg =>
  [
    footing(112),
    at(0, -60, spire(58, 140, 84)),
    at(-88, 0, spire(46, 132, 88)),
    at(88, 0, spire(46, 132, 88)),
    shape('M-66 0V-128L0 -214L66 -128V0Z', DUSK, 3.4, 15),
    shade('M20 -188L66 -128V0H34Z', 0.18),
    shape('M-76 -122L0 -222L76 -122L66 -112L0 -200L-66 -112Z', BLOOD, 3.2),
    circle(0, -132, 27, { fill: radialXY(0, -132, 27, ['#fff0b0', '#ff7a4a', '#a01c38']), ...line(5, '#5a3050') }),
    stroke('M0 -158V-106M-26 -132H26M-18 -150L18 -114M18 -150L-18 -114', '#5a3050', 3),
    circle(0, -132, 8, { fill: '#ffd86a', ...line(3, '#5a3050') }),
    lancet(0, -12, 50, 84, linear(['#ff8a5a', '#8a1c38', '#3a1230']), '#caa6b0'),
    stroke('M0 -12V-92M-24 -46H24', '#e0b0a8', 2.6, 0.7),
    cornice(132, -98, DUSK),
    ...[-48, 48].map(x => lancet(x, -40, 15, 42, lit(-40, 42, ['#ffd0a0', '#f0503a']))),
    stairs(150, 2, '#a997ac'),
    gem(0, -224, 7, '#f0bd55'),
    bowl(-58, 0, '#6a5a72'),
    bowl(58, 0, '#6a5a72'),
  ].join('');

/** 迷雾矿区 (misty mine): a timbered gallery into the rock. */
export const mine = (): Svg =>
  [
    footing(122),
    crag(252, 160, '#8c7798', 6),
    path('M-54 0V-58C-54 -96 54 -96 54 -58V0Z', { fill: linear(['#1a1230', '#4a3a66']), ...line(3, '#2a1c3c') }),
    glow(0, -30, 52, '#7fe0ff', 0.5),
    stroke('M-58 2V-78M58 2V-78', '#4a2f24', 17),
    stroke('M-58 2V-78M58 2V-78', '#b07a48', 11),
    stroke('M-76 -84H76', '#4a2f24', 19),
    stroke('M-76 -84H76', '#c29056', 13),
    stroke('M-52 -62L-34 -80M52 -62L34 -80', '#8a5a3a', 8),
    shape('M-26 -110H26V-76H-26Z', '#e2c28a', 2.8),
    stroke('M-12 -100L12 -84M12 -100L-12 -84', '#5a4a6a', 5),
    stroke('M-22 14L-10 -40M22 14L10 -40', '#8f96b0', 4),
    stroke('M-22 8H22M-18 -6H18M-15 -19H15M-12 -31H12', '#6a4a38', 4),
    at(-98, -2, crystals('#6fd8ff', 0.95)),
    at(102, 0, crystals('#b88aff', 0.8)),
    at(76, 6, cart('#6fd8ff'), 0.72),
    stroke('M-58 -70V-52', '#3a3150', 3),
    glow(-58, -46, 26, '#ffd27a', 0.8),
    shape('M-65 -52H-51L-53 -38H-63Z', '#ffe28a', 2.4),
  ].join('');

const FIRE = ['#f0ffff', '#6fd0ff', '#3a6ae0'];
const wing = (side: 1 | -1): Svg =>
  at(
    0,
    0,
    shape(
      'M0 0C-10 -30 -34 -46 -66 -50C-58 -40 -62 -34 -70 -32' +
        'C-58 -24 -60 -18 -64 -12C-48 -8 -46 -2 -48 6C-30 8 -12 10 0 0Z',
      '#e8ddd6',
      2.8,
    ) + stroke('M-8 -4C-24 -18 -36 -26 -56 -32M-8 0C-24 -8 -34 -10 -52 -12', '#a08f98', 2.4),
    [side, 1],
  );
/** 英雄祭坛 (hero altar): an altar with blue fire. */
export const altar = (): Svg =>
  [
    footing(104),
    stairs(206, 4, '#cfc0c8'),
    at(0, -27, drum(96, 84, 44, '#cfc0c8', 8)),
    at(-38, -96, wing(1)),
    at(38, -96, wing(-1)),
    shape('M-52 -100C-44 -70 44 -70 52 -100Z', '#e0bd6a', 3),
    ellipse(0, -100, 52, 11, { fill: '#5a3a2a', ...line(3, '#6a4426') }),
    flame(0, -98, 2, FIRE),
    flame(-20, -98, 1.1, FIRE),
    flame(20, -98, 1.1, FIRE),
    shape('M-13 -42L0 -62L13 -42L0 -24Z', '#6fb8ff', 2.6),
    at(-88, 0, column(64, '#cfc0c8')),
    at(88, 0, column(84, '#cfc0c8')),
  ].join('');

const portal = (x: number, y: number, w: number, h: number, colour: string): Svg => {
  const d = `M${x - w / 2} ${y}V${y - h + w / 2}A${w / 2} ${w / 2} 0 0 1 ${x + w / 2} ${y - h + w / 2}V${y}Z`;
  const stone = '#d8c6be';
  return (
    glow(x, y - h * 0.5, h * 0.72, colour, 0.45) +
    path(d, { fill: 'none', ...line(25, dark(stone, 0.74)) }) +
    path(d, { fill: 'none', ...line(19, stone) }) +
    path(d, {
      fill: radialXY(x, y - h * 0.45, h * 0.62, ['#ffffff', light(colour, 0.35), colour, dark(colour, 0.45)]),
      ...line(3, dark(colour, 0.7)),
    }) +
    [0.34, 0.22, 0.1]
      .map(r =>
        at(
          x,
          y - h * 0.45,
          ellipse(0, 0, w * r, h * r, { fill: 'none', ...line(2.6, '#ffffff'), opacity: 0.6 }),
          1,
          24,
        ),
      )
      .join('') +
    shape(`M${x - 11} ${y - h - 14}H${x + 11}L${x + 7} ${y - h + 4}H${x - 7}Z`, stone, 2.6)
  );
};
/** 日常副本 (daily dungeons): three gates. */
export const gates = (): Svg =>
  [
    footing(120),
    portal(-78, -8, 46, 86, '#f0b12c'),
    portal(78, -8, 46, 86, '#a05af0'),
    stairs(232, 2, '#cbb8b4'),
    portal(0, -16, 62, 118, '#3f9af0'),
    at(-114, 2, column(46)),
    at(116, 2, column(30)),
  ].join('');

const rune = (x: number, h: number): Svg =>
  pillar(x, 0, h, '#b9aed0', 20) +
  stroke(`M${x - 4} ${-h * 0.7}L${x + 4} ${-h * 0.55}L${x - 4} ${-h * 0.42}`, '#c9f4ff', 3.2);
/** 召唤法阵 (summoning circle): a ring of runes. The light above it is animated by the skeleton. */
export const circleOfSummons = (): Svg =>
  [
    footing(138),
    ellipse(0, -34, 134, 36, { fill: '#6a5f8c', ...line(3.4, '#2b2145') }),
    ellipse(0, -42, 134, 36, {
      fill: linearXY(-134, 0, 134, 0, ['#d6cce8', '#a79bc4', '#7a6f9c']),
      ...line(3.4, '#2b2145'),
    }),
    ellipse(0, -43, 112, 28, { fill: '#4a3f78', ...line(2.6, '#2b2145') }),
    ellipse(0, -43, 108, 26, { fill: radialXY(0, -43, 108, ['#b8f4ff', '#4a8ae8', '#3a3080']) }),
    ellipse(0, -43, 88, 21, { fill: 'none', ...line(3, '#d8f8ff') }),
    path('M0 -63L76 -33H-76ZM0 -22L76 -53H-76Z', { fill: 'none', ...line(2.6, '#d8f8ff') }),
    at(-118, -42, rune(0, 92)),
    at(118, -42, rune(0, 92)),
    at(-74, -64, rune(0, 70), 0.82),
    at(74, -64, rune(0, 70), 0.82),
  ].join('');
