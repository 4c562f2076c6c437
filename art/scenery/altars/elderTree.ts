import { dark, light } from '../../draw/colour';
import { gem, line, shade, shape, stroke } from '../../draw/ink';
import { oneDecimal, rng } from '../../draw/random';
import { at, circle, linear, path, radialXY, type Svg, times } from '../../draw/svg';
import { ALTAR, FLOOR_Y, specks } from '../altar';
import { heather, pine } from '../plants';
import { glow, mist, rays, ridge, sky } from '../sky';

const BARK = '#6a5a6c';

/** One tone of the crown, which hangs in from the upper edge. */
function leaves(bottom: number, colour: string, seed: number): Svg {
  const random = rng(seed);
  return (
    times(16, i => {
      const x = i * 52 - 20;
      const side = Math.abs(x - 375) / 375;
      return circle(x, oneDecimal(bottom + side * side * 110 - random() * 50), oneDecimal(56 + random() * 30), {
        fill: colour,
      });
    }) + path(`M0 0H750V${bottom + 60}Q375 ${bottom - 90} 0 ${bottom + 60}Z`, { fill: colour })
  );
}

/** Tufts in the dark of the crown, of which tall screens show more. */
function tufts(): Svg {
  const random = rng(21);
  const fill = linear(['#22665c', [0.5, '#17484a']], 70);
  return Array.from({ length: 16 }, (_, i) =>
    circle(
      oneDecimal(((i * 5) % 16) * 50 + random() * 30),
      oneDecimal(random() * 110),
      oneDecimal(44 + random() * 40),
      {
        fill,
      },
    ),
  ).join('');
}

/** The hollow trunk, standing on 0,0. The totem's spirit stands before its opening. */
function trunk(): Svg {
  const hollow = 'M-150 0C-170 -150 -130 -330 0 -372C130 -330 170 -150 150 0Z';
  const runes = [
    [-214, -250],
    [-196, -390],
    [212, -270],
    [190, -410],
  ];
  return [
    shape(
      'M-420 60C-330 40 -270 -10 -250 -120C-230 -300 -250 -460 -330 -700H330C250 -460 232 -300 254 -120C276 -10 340 40 430 60C330 64 250 50 196 10H-196C-250 50 -330 66 -420 60Z',
      BARK,
      5,
      20,
    ),
    shade(
      'M150 -700H330C250 -460 232 -300 254 -120C276 -10 340 40 430 60C330 64 250 50 196 10C190 -200 150 -440 150 -700Z',
      0.25,
    ),
    stroke(
      'M-270 -680C-210 -500 -200 -420 -204 -300M-150 -700C-130 -560 -120 -500 -110 -440M90 -700C84 -580 70 -500 74 -430M-226 -110C-230 -40 -280 20 -340 44M226 -90C240 -20 290 26 350 48',
      dark(BARK, 0.5),
      7,
      0.6,
    ),
    path(hollow, {
      fill: radialXY(0, -120, 280, ['#e8fff0', [0.35, '#6ae0b0'], '#12504c']),
      ...line(16, dark(BARK, 0.45)),
    }),
    stroke(hollow, light(BARK, 0.35), 5),
    ...runes.map(
      ([x, y]) =>
        glow(x, y, 46, '#7affd0', 0.7) + at(x, y, stroke('M0 -26V26M-15 -12L0 2L15 -12M-12 18H12', '#d8fff0', 6)),
    ),
  ].join('');
}

/** The hollow tree of the totem spirits, deep in the forest. */
export const elderTree = (): Svg =>
  [
    sky(ALTAR.width, FLOOR_Y + 160, ['#0c2438', [0.5, '#1f6a64'], '#a0e8b0']),
    glow(375, 700, 520, '#b8ffd0', 0.6),
    ...[20, 120, 640, 730].map((x, i) =>
      at(x, 860, shape('M-16 0L-10 -860H10L16 0Z', i % 2 ? '#2f7470' : '#28605f', 3, 0)),
    ),
    rays(375, 200, 900, '#e0ffe0', 13, 0.12),
    ridge(ALTAR.width, 850, 30, 5, '#1f5a50', 900),
    mist(ALTAR.width, 740, 150, '#c8ffe0', 0.45),
    path(`M0 860Q375 820 750 860V${ALTAR.height}H0Z`, { fill: '#2c6a50' }) +
      path(`M0 890Q375 850 750 890V${ALTAR.height}H0Z`, { fill: '#1c4a48' }),
    at(375, 880, trunk()),
    leaves(250, '#3f9a66', 3) + leaves(190, '#26705a', 5) + leaves(120, '#17484a', 8) + tufts(),
    ...[
      [90, 372],
      [196, 330],
      [560, 330],
      [668, 380],
    ].map(
      ([x, y]) =>
        stroke(`M${x} ${y - 90}V${y}`, '#123c3c', 4) +
        glow(x, y + 12, 60, '#ffe88a', 0.8) +
        gem(x, y + 12, 15, '#ffd24a'),
    ),
    at(20, 1000, pine(3.2, '#1f5a55')) + at(738, 1010, pine(3.4, '#1f5a55')),
    ...[10, 600].map(x => at(x, 1070, heather(140, x, '#7fe6c8', '#1f5a55'))),
    specks(60, 360, 1040, '#e8ffa0', 2.6),
  ].join('');
