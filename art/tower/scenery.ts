import { type Colour, dark, light } from '../draw/colour';
import { line, shade, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, group, linearXY, path, radial, radialXY, type Stop, type Svg } from '../draw/svg';
import { bronze } from '../kit/outline';
import { nibOrnament } from '../kit/plate';
import { tower } from '../scenery/castle';
import { fullMoon, isle } from '../scenery/floating';
import { pine } from '../scenery/plants';
import { cloud, glow, rays, sky } from '../scenery/sky';

export const SKY = { width: 750, height: 1624 };
export const DUSK: readonly Stop[] = ['#1f2a66', [0.3, '#4a4c9e'], [0.62, '#b07ab8'], [0.86, '#ffb394'], '#ffd9a8'];
export const NIGHT: readonly Stop[] = ['#0a1030', [0.4, '#1a3470'], [0.75, '#2f7a9e'], '#9ee0d8'];

const CLOUDS = [
  [-190, 760],
  [610, 670],
  [-160, 1130],
  [600, 1260],
  [-150, 1500],
];

/** Islands in the haze beside and above the towers. */
const farIsles = (): Svg =>
  group(
    [
      at(604, 346, isle(0.84, at(-14, 2, tower(40, 56, { windows: 1, flag: '#ffd24a' })) + at(40, 4, pine(0.6)))),
      at(352, 322, isle(0.45, pine(1))),
      at(424, 172, isle(0.3, pine(0.9))),
    ],
    { opacity: 0.75 },
  );

/** High air: moon and stars, a low light on the left, clouds far below. */
export function highSky(colours: readonly Stop[]): Svg {
  const random = rng(4);
  const star = () => circle(random() * 750, random() * 800, 1 + random() * 1.8, { fill: '#fff6d8', opacity: 0.7 });
  return group([
    sky(SKY.width, SKY.height, colours),
    ...Array.from({ length: 50 }, star),
    glow(150, 340, 200, '#fff0d0', 0.6) + at(150, 340, fullMoon(), 0.66),
    farIsles(),
    glow(30, 1200, 360, '#fff0c0', 0.7),
    rays(30, 1200, 900, '#fff0d0', 12, 0.1),
    ...CLOUDS.map(([x, y], i) => at(x, y, cloud(320, 3 + i, { colour: '#fbe8ec', under: '#a884b8' }))),
  ]);
}

/** Soft heaps around 0,0 without edges, so that rows flow together. They reach 560 to each side and 210 up and down. */
export function fogBank(): Svg {
  const random = rng(14);
  const heap = (_: unknown, i: number) => {
    const width = 170 + random() * 60;
    const colour = i % 3 ? '#f1eaff' : '#cdbcec';
    return ellipse(
      (i % 4) * 200 - 330 + random() * 60,
      Math.floor(i / 4) * 66 - 110 + random() * 20,
      width,
      width * 0.42,
      {
        fill: radial([
          [0, colour, 0.5],
          [0.45, colour, 0.34],
          [1, colour, 0],
        ]),
      },
    );
  };
  return group(Array.from({ length: 16 }, heap));
}

const TICK = 'M-13 1L-4 11L14 -11';

export const clearedSeal = (): Svg =>
  shape('M-22 16L-30 52L-14 43L-3 52L0 20Z', '#58b23c') +
  shape('M22 16L30 52L14 43L3 52L0 20Z', '#3f8f34') +
  circle(0, 0, 32, { fill: bronze(), ...line(2, '#123d10') }) +
  circle(0, 0, 25.5, { fill: radialXY(-7, -9, 38, ['#d3f59a', [0.5, '#58b23c'], '#1f6a24']) }) +
  stroke(TICK, '#123d10', 12) +
  stroke(TICK, '#fffdf2', 6.5);

/** The cloth that carries the next goal, with its top middle at 0,0. Its tip reaches 48 below `h`. */
export function goalBanner(w: number, h: number, colour: Colour): Svg {
  const half = w / 2;
  return (
    path(`M${-half} 0H${half}V${h}L0 ${h + 26}L${-half} ${h}Z`, {
      fill: linearXY(-half, 0, half, 0, [light(colour, 0.2), colour, dark(colour, 0.35)]),
      ...line(4, dark(colour, 0.78)),
    }) +
    stroke(`M${9 - half} 0V${h - 6}L0 ${h + 17}L${half - 9} ${h - 6}V0`, '#ffd873', 3) +
    shade(`M${w * 0.3} 0H${half}V${h}L${w * 0.3} ${h + 10}Z`, 0.14) +
    at(0, h + 25, nibOrnament(0.9))
  );
}
