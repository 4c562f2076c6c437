import { INK, line, shape, stroke } from '../draw/ink';
import { at, circle, linearXY, path, radial, radialXY, rect, type Svg, times } from '../draw/svg';
import { goldText } from '../draw/text';
import { type IconName, icon } from '../icons/icon';
import { bronze, cutCorners } from '../kit/outline';

/** The upper 330 show only on tall screens. */
export const STALL = { width: 750, height: 660 };

export const glow = (x: number, y: number, r: number, opacity = 0.6): Svg =>
  circle(x, y, r, {
    fill: radial([
      [0, '#ffc46a', opacity],
      [1, '#ffc46a', 0],
    ]),
  });

const plank = (i: number): Svg =>
  rect(i * 75, 0, 75, STALL.height, 0, {
    fill: linearXY(
      0,
      0,
      0,
      STALL.height,
      i % 2 ? ['#33203f', '#6a4264', '#3c2750'] : ['#392445', '#734a68', '#432b56'],
    ),
  }) + stroke(`M${i * 75} 0V${STALL.height}`, '#241638', 3, 0.8);

const shelf = (y: number, wares: readonly IconName[]): Svg =>
  stroke(`M24 ${y + 14}v18M110 ${y + 14}v18`, '#4a2a24', 6) +
  shape(`M8 ${y}H126V${y + 12}H8Z`, '#a8683c') +
  wares.map((name, i) => at(40 + i * 52, y - 23, icon(name, 46))).join('');

const lantern = (x: number, y: number): Svg =>
  glow(x, y + 34, 120) +
  stroke(`M${x} ${y - 40}V${y}`, '#2a1a2c', 4) +
  shape(
    `M${x - 17} ${y + 50}L${x - 22} ${y + 14}L${x} ${y - 4}L${x + 22} ${y + 14}L${x + 17} ${y + 50}Z`,
    '#c8503c',
    3.2,
  ) +
  path(`M${x - 12} ${y + 44}L${x - 15} ${y + 18}H${x + 15}L${x + 12} ${y + 44}Z`, {
    fill: radialXY(x, y + 32, 22, ['#fffbe0', '#ffd36a']),
  });

const awning = (): Svg =>
  rect(0, 0, 750, 80, 0, {
    fill: linearXY(0, 0, 0, 80, [
      [0, INK, 0.7],
      [1, INK, 0],
    ]),
  }) +
  times(11, i =>
    path(`M${i * 75 - 38} 0h75V34c0 30 -75 30 -75 0Z`, {
      fill: linearXY(
        0,
        0,
        0,
        56,
        i % 2 ? ['#fffaf0', [0.6, '#f8e6c4'], '#d8b48e'] : ['#f0705a', [0.6, '#d8453a'], '#9c2430'],
      ),
      ...line(3.4, '#3a1420'),
    }),
  );

/** Its cords reach up to the stage's edge also beside a notch. */
export const SIGNBOARD = { width: 386, height: 396 };

export const signboard = (): Svg =>
  stroke('M58 0V290M328 0V290', '#2a1a2c', 6) +
  path(cutCorners(3, 280, 380, 112, 22), { fill: bronze(), ...line(4, '#2a1408') }) +
  shape(cutCorners(13, 290, 360, 92, 18), '#6a3a24', 2, 90) +
  goldText(193, 334, '石楠集市', { size: 58 });

const upperWall = (): Svg =>
  glow(375, 250, 260, 0.35) + lantern(96, 220) + lantern(654, 220) + stroke('M96 0V190M654 0V190', '#2a1a2c', 4);

export const stall = (): Svg =>
  times(10, plank) +
  upperWall() +
  at(0, 330, [
    shelf(208, ['potion', 'book']),
    shelf(292, ['egg', 'key']),
    lantern(604, 138),
    lantern(706, 138),
    at(0, 70, awning()),
  ]);

/** One half of the curtain of the upgrade show. Its middle stretches. */
export const curtain = (): Svg =>
  times(5, i =>
    rect(i * 75, 0, 75, 140, 0, {
      fill: linearXY(i * 75, 0, i * 75 + 75, 0, ['#6a1424', '#d8453a', '#b02c34', '#5a1020']),
    }),
  ) +
  rect(0, 70, 375, 10, 0, { fill: bronze() }) +
  rect(0, 90, 375, 26, 0, { fill: bronze() });
