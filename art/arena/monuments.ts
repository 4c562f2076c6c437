import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, highlight, line, shade, shape, stroke } from '../draw/ink';
import { at, circle, linear, mirrored, path, type Svg } from '../draw/svg';
import { tower } from '../scenery/castle';
import { glow, rays } from '../scenery/sky';

/** What towers over the court in each round of the cross-server arena. All stand on 0,0. */

const GOLD = '#f0bd55';

/** The gate of the court, between two towers. */
export const courtGate = (): Svg => {
  const arch = 'M-104 0V-190A104 104 0 0 1 104 -190V0';
  return [
    glow(0, -180, 330, '#ffe0a0', 0.7),
    mirrored(
      at(-210, 0, tower(96, 330, { wall: '#b8b4e0', roof: '#4a5cc8', roofHeight: 130, flag: '#e2503a', windows: 3 })),
    ),
    shape('M-172 0V-300H172V0Z', '#a8a4d4', 4, 20),
    shape(
      'M-190 -290V-326H-150V-306H-110V-326H-70V-306H-30V-326H30V-306H70V-326H110V-306H150V-326H190V-290Z',
      '#c4c0e8',
      4,
    ),
    path(`${arch}Z`, { fill: linear(['#8aa8ff', '#2c3a8c']) }),
    rays(0, -120, 190, '#ffffff', 12, 0.2),
    band(arch, GOLD, 11),
    gem(0, -294, 17, '#e2503a'),
  ].join('');
};

const sword = (blade: Colour): Svg =>
  shape('M-24 -90L-20 -400L0 -452L20 -400L24 -90Z', blade, 5) +
  shade('M2 -90V-440L20 -400L24 -90Z', 0.22) +
  highlight('M-17 -100L-14 -396L-6 -420V-100Z', 0.45) +
  shape('M-92 -92Q0 -66 92 -92L84 -58Q0 -40 -84 -58Z', GOLD, 5) +
  shape('M-13 -56H13V30H-13Z', '#7a3a3c', 4) +
  stroke('M-12 -40L12 -28M-12 -18L12 -6M-12 4L12 16', '#d8a070', 4) +
  gem(0, 42, 21, '#e2503a') +
  gem(0, -74, 14, '#e2503a');

/** Two swords as high as houses, thrust into the ground. */
export const crossedSwords = (): Svg =>
  [
    glow(0, -240, 380, '#ff9a6a', 0.7),
    at(0, 0, mirrored(at(-170, -330, sword('#d0d4ec'), 1.02, 148))),
    shape('M-170 6L-140 -34L-96 -20L-52 -58L0 -30L56 -60L98 -22L144 -36L172 6Z', '#8a5a68', 4),
  ].join('');

/** A cut diamond over its golden claws. */
export const greatDiamond = (): Svg => {
  const facet = (d: string, colour: Colour): Svg => path(d, { fill: colour, ...line(4, '#12366c') });
  return [
    glow(0, -270, 420, '#8ae0ff', 0.8),
    rays(0, -270, 430, '#e8fbff', 16, 0.2),
    shape('M-150 10H150L120 -34H-120Z', '#8a94d4', 4) + shape('M-104 -34H104L76 -74H-76Z', '#a8b0e4', 4),
    mirrored(
      shape('M-20 -70Q-150 -110 -190 -250L-164 -262Q-120 -150 0 -118V-70Z', GOLD, 5) + gem(-180, -258, 13, '#ffe8a0'),
    ),
    facet('M-210 -310L-120 -420H120L210 -310L0 -90Z', '#5ab4f4'),
    facet('M-210 -310L-120 -420L-96 -310Z', '#a8e4ff'),
    facet('M-120 -420H0L-96 -310Z', '#d8f6ff'),
    facet('M0 -420L96 -310H-96Z', '#8ad4ff'),
    facet('M0 -420H120L96 -310Z', '#6ac0fa'),
    facet('M120 -420L210 -310H96Z', '#4aa0ec'),
    facet('M-210 -310H-96L0 -90Z', '#8ad8ff'),
    facet('M-96 -310H96L0 -90Z', '#58b4f6'),
    facet('M96 -310H210L0 -90Z', '#3478d0'),
    highlight('M-106 -410H-20L-84 -330Z', 0.5),
    at(-150, -376, path('M0 -40Q4 -4 40 0Q4 4 0 40Q-4 4 -40 0Q-4 -4 0 -40Z', { fill: '#ffffff' })),
    at(128, -196, path('M0 -40Q4 -4 40 0Q4 4 0 40Q-4 4 -40 0Q-4 -4 0 -40Z', { fill: '#ffffff' }), 0.6),
  ].join('');
};

/** The kings' high seat: a winged crown over a hanging cloth. */
export const kingsCrown = (): Svg => {
  const feather = (i: number): Svg =>
    at(
      -86,
      -150 - i * 34,
      shape('M0 0C-60 -10 -150 -60 -196 -150C-120 -110 -40 -80 6 -44Z', mix(GOLD, '#fff6d8', i * 0.18), 4),
      1,
      26 - i * 20,
    );
  return [
    glow(0, -260, 440, '#ffd88a', 0.8),
    rays(0, -280, 520, '#fff4d0', 18, 0.18),
    mirrored([0, 1, 2, 3].map(feather).join('')),
    shape('M-120 0V-330H120V0L0 36Z', '#7a34b8', 5),
    stroke('M-102 -320V-10L0 20L102 -10V-320', '#ffd873', 5),
    shape('M-132 -300L-156 -440L-78 -372L0 -480L78 -372L156 -440L132 -300Q0 -270 -132 -300Z', GOLD, 5, 20),
    stroke('M-128 -322Q0 -292 128 -322', dark(GOLD, 0.4), 6),
    ...[
      [-156, -440, 14],
      [0, -482, 19],
      [156, -440, 14],
    ].map(([x, y, r]) => gem(x, y, r, '#e2503a')),
    ...[-70, 0, 70].map(x => gem(x, -338 + Math.abs(x) * -0.1, 15, x ? '#5cc0ff' : '#e2503a')),
    circle(0, -150, 62, { fill: light('#7a34b8', 0.2), ...line(6, GOLD) }),
    at(0, -150, shape('M0 -44L13 -14L44 -12L20 8L28 40L0 22L-28 40L-20 8L-44 -12L-13 -14Z', '#ffd24a', 4)),
  ].join('');
};
