/** The trial temple: its backdrops, and the frames of its cards. */
import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, line, shape, stroke } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, ellipse, linear, linearXY, rect, type Size, type Svg, times } from '../draw/svg';
import { framed, textShade } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { cloud, glow, peak, rays, ridge, sky } from '../scenery/sky';

export function stars({ width, height }: Size, count: number, seed: number): Svg {
  const random = rng(seed);
  return times(count, () =>
    circle(random() * width, random() * height, 0.8 + random() * 1.6, {
      fill: '#fff6d8',
      opacity: 0.3 + random() * 0.6,
    }),
  );
}

/** A fluted column that stands on 0,0. */
export const column = (height: number, stone: Colour): Svg =>
  shape(`M-22 0V${-height}H22V0Z`, stone, 3, 0) +
  stroke(`M-8 -24V${24 - height}M8 -24V${24 - height}`, dark(stone, 0.6), 3, 0.5) +
  shape('M-32 0V-22H32V0Z', dark(stone, 0.12)) +
  shape(`M-34 ${-height}V${-height - 22}H34V${-height}Z`, light(stone, 0.1)) +
  band(`M-24 ${14 - height}H24M-24 -34H24`, '#e0ac50', 4);

/** A round stone dais whose top lies around 0,0. */
export const dais = (radius: number, colour: Colour): Svg =>
  ellipse(0, radius * 0.14, radius, radius * 0.25, { fill: '#2a2450', ...line(3) }) +
  ellipse(0, 0, radius, radius * 0.25, { fill: linear(['#ffe3a0', '#a8702c'], 0), ...line(3) }) +
  ellipse(0, -1, radius * 0.9, radius * 0.2, { fill: linear([dark(colour, 0.5), light(colour, 0.3)]) }) +
  ellipse(0, -1, radius * 0.62, radius * 0.13, { fill: 'none', stroke: '#fff6d8', strokeWidth: 2.5, opacity: 0.6 });

/** A wide picture: mountains under a coloured sky, a subject on the right, and shade for words on the left. */
export function panorama({ width, height }: Size, colour: Colour, subject: Svg): Svg {
  const far = mix(colour, '#3a3878', 0.7);
  const x = width - 30 - height * 0.58;
  return framed(cutCorners(6, 6, width - 12, height - 12, height / 11), [
    sky(width, height, [dark(colour, 0.7), mix(colour, '#4a3a88', 0.4), light(colour, 0.45)]),
    stars({ width, height: height / 2 }, 30, width),
    rays(x, height / 2, height * 1.3, '#ffffff', 12, 0.16),
    at(0, height, peak(width * 0.5, height * 0.6, far, 4)),
    at(width * 0.3, height, peak(width * 0.4, height * 0.42, far, 6)),
    ridge(width, height * 0.9, height * 0.14, 8, dark(far, 0.4), height),
    textShade(width, height, 0.8),
    glow(x, height / 2, height * 0.6, light(colour, 0.6), 0.7),
    at(x, height / 2, subject),
  ]);
}

export const BACKDROP: Size = { width: 750, height: 1624 };

/** A colonnade above the clouds. */
export function temple(top: Colour, horizon: Colour): Svg {
  const { width, height } = BACKDROP;
  const stone = mix('#d8cce0', top, 0.45);
  const floorY = 1290;
  return [
    sky(width, floorY, [dark(top, 0.7), [0.45, top], horizon]),
    stars({ width, height: 700 }, 110, 5),
    rays(375, 260, 900, light(horizon, 0.5), 14, 0.1),
    glow(375, 260, 330, light(horizon, 0.4), 0.45),
    at(-120, floorY, peak(520, 420, mix(top, horizon, 0.35), 4)),
    at(360, floorY, peak(520, 340, mix(top, horizon, 0.45), 6)),
    ...[-60, 250, 500].map((x, i) => at(x, floorY, cloud(340, i + 2, { opacity: 0.7 }))),
    rect(0, floorY, width, height - floorY, 0, { fill: linearXY(0, floorY, 0, height, [stone, dark(stone, 0.8)]) }),
    times(9, i => stroke(`M${375 + (i - 4) * 90} ${floorY}L${375 + (i - 4) * 260} ${height}`, '#171b40', 3, 0.4)),
    ...[14, 736].map(x => at(x, floorY + 20, column(820, stone), 1.5)),
    shape('M-10 -10H760V250Q375 -40 -10 250Z', dark(stone, 0.35), 4),
    band('M-10 250Q375 -40 760 250', '#e0ac50', 8),
    gem(375, 105, 18, horizon),
  ].join('');
}

/** The wall above and below the roads. */
export const masonry = ({ width, height }: Size): Svg =>
  rect(0, 0, width, height, 0, { fill: linear(['#151c33', '#34386b']) }) +
  times(8, row =>
    times(7, i =>
      rect(i * 125 - (row % 2) * 62 + 3, row * 50 + 3, 119, 44, 5, {
        fill: '#5a5f9c',
        opacity: 0.12 + ((i * 7 + row * 3) % 4) * 0.05,
      }),
    ),
  );
