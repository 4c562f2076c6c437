import { type Colour, dark, light } from '../draw/colour';
import { gem, highlight, line, shape, stroke } from '../draw/ink';
import { at, circle, ellipse, linear, linearXY, path, radialXY, type Svg } from '../draw/svg';
import { WEAPONS } from '../heroes/weapons';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { bronze, cutCorners } from '../kit/outline';
import { nibOrnament } from '../kit/plate';
import { glow, rays } from '../scenery/sky';

/** A round foot of stone with a coloured ring. Everything here stands on 0,0. */
export const plinth = (ring: Colour, r = 37): Svg =>
  ellipse(3, 2, r + 7, r * 0.34, { fill: '#1f1536', opacity: 0.4 }) +
  path(`M${-r} -12V-3A${r} ${r * 0.34} 0 0 0 ${r} -3V-12Z`, {
    fill: linearXY(-r, 0, r, 0, ['#c9bccb', [0.5, '#9686a4'], '#5a4a70']),
    ...line(3, '#34264a'),
  }) +
  ellipse(0, -12, r, r * 0.34, { fill: linearXY(0, -26, 0, 0, ['#f3eaf2', '#b8a9c0']), ...line(3, '#34264a') }) +
  ellipse(0, -12, r * 0.74, r * 0.24, {
    fill: radialXY(0, -14, r, [light(ring, 0.7), ring, dark(ring, 0.4)]),
    ...line(2.4, dark(ring, 0.7)),
  });

/** Stage markers on the campaign path by state, 100 x 110. */
export const STAGE_MARKERS: Record<string, () => Svg> = {
  /** A won stage. */
  pass: () =>
    plinth('#ffc63a', 32) +
    stroke('M-12 -14V-84', '#4a2a1a', 8) +
    stroke('M-12 -14V-84', '#e0a050', 3.6) +
    shape('M-10 -82C4 -90 16 -74 36 -82L28 -64L37 -46C18 -38 6 -54 -10 -46Z', '#f2b02c', 3.2) +
    at(8, -64, nibOrnament(0.62, '#fff0b4')) +
    gem(-12, -86, 5, '#ffe08a'),
  /** Stages that are not won yet: a normal one, the chapter's middle boss and its last boss. */
  lock: () => plinth('#8a6ad8', 30) + at(0, -42, icon('swords', 52)),
  bossLock2: () => plinth('#e2503a', 41) + at(0, -55, glyphIcon('daemon-skull', 'bone', { size: 80 })),
  bossLock: () =>
    circle(0, -60, 48, {
      fill: radialXY(0, -60, 48, [
        [0, '#ff7a3a', 0.55],
        [1, '#ff3a2a', 0],
      ]),
    }) +
    plinth('#e2503a', 42) +
    [-1, 1].map(side => at(side * 40, -18, icon('spark', 34))).join('') +
    at(0, -62, glyphIcon('spiked-dragon-head', 'ruby', { size: 92 })),
};

/** The ring on the ground around the chosen stage. */
export const ring = (): Svg =>
  ellipse(0, 0, 54, 17, { fill: '#fff3b4', ...line(8, '#7a3f0c') }) +
  ellipse(0, 0, 54, 17, { fill: 'none', ...line(4, '#ffd24a') });

/** Map pin below a player's head. */
export const mapPin = (ring: Colour): Svg =>
  ellipse(3, 0, 24, 8, { fill: '#1f1536', opacity: 0.45 }) + shape('M-20 -30H20L0 0Z', ring, 3.2);

/** The light in which the chosen stage stands. */
export const beacon = (): Svg =>
  path('M-50 0L-104 -250H104L50 0Z', {
    fill: linearXY(0, 0, 0, -250, [
      [0, '#ffe9a0', 0.95],
      [0.5, '#ffe9a0', 0.5],
      [1, '#ffe9a0', 0],
    ]),
  }) +
  glow(0, -62, 138, '#fff0a8', 1) +
  rays(0, -62, 150, '#fffbe0', 12, 0.5);

/** Bubble for the first-clear reward of a stage. */
export const prizeBubble = (): Svg =>
  path('M-36 -88H36Q44 -88 44 -80V-20Q44 -12 36 -12H12L0 2L-12 -12H-36Q-44 -12 -44 -20V-80Q-44 -88 -36 -88Z', {
    fill: linear(['#fff8e2', '#f0d8a4']),
    ...line(4, '#5a371d'),
  }) + highlight('M-36 -84H36L30 -78H-32Z', 0.7);

/** The ground of a stage's number, w x 30. */
export const numberPlate = (w: number): Svg =>
  path(cutCorners(0, 0, w, 30, 8), { fill: '#120c1c' }) +
  path(cutCorners(1.5, 1.5, w - 3, 27, 7), { fill: bronze() }) +
  path(cutCorners(3.6, 3.6, w - 7.2, 22.8, 6), { fill: linearXY(0, 3, 0, 27, ['#41558f', '#1b2549']) });

export const blade = (): Svg => at(0, 31, WEAPONS.sword('#e2503a', '#f0bd55'), 0.62);
