import { type Colour, dark, light } from '../draw/colour';
import { INK, line, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { circle, clipped, group, linearXY, path, type Svg } from '../draw/svg';

export interface TerraceStyle {
  turf?: Colour;
  rock?: Colour;
  seed?: number;
  /** Height of the visible top surface. */
  flat?: number;
  /** Path data of a road. */
  road?: string;
  /** For free-standing ground: how much each side narrows towards the foot. */
  taper?: number;
}
type Point = readonly [x: number, y: number];

/** Rock face of vertical slabs, each with a lit and a dark side. */
function slabs(
  from: number,
  to: number,
  yAt: (x: number) => number,
  depth: number,
  rock: Colour,
  random: () => number,
) {
  const pieces: Svg[] = [];
  for (let x = from - 30; x < to; ) {
    const width = 38 + random() * 52;
    const y = oneDecimal(yAt(Math.min(Math.max(x, from), to)) - 8);
    const height = depth * (0.55 + random() * 0.6);
    const face = width * (0.55 + random() * 0.2);
    const left = oneDecimal(x);
    const edge = oneDecimal(x + face);
    const right = oneDecimal(x + width);
    const low = oneDecimal(y + height * 0.8);
    const lower = oneDecimal(y + height);
    const nick = oneDecimal(y + height * (0.4 + random() * 0.3));
    pieces.push(
      path(
        `M${left} ${y}H${edge}L${oneDecimal(x + face - 6)} ${lower}L${oneDecimal(x + 5)} ${oneDecimal(y + height * 0.86)}Z`,
        {
          fill: light(rock, 0.5),
          opacity: 0.3,
        },
      ),
      path(`M${edge} ${y}H${right}L${oneDecimal(x + width - 7)} ${low}L${oneDecimal(x + face - 6)} ${lower}Z`, {
        fill: INK,
        opacity: 0.2,
      }),
      stroke(
        `M${right} ${y}L${oneDecimal(x + width - 7)} ${low}M${oneDecimal(x + 6)} ${nick}h${oneDecimal(face * 0.5)}`,
        dark(rock, 0.62),
        2.4,
        0.6,
      ),
    );
    x += width;
  }
  return pieces;
}

/**
 * A terrace: a meadow (`flat` high), a turf fringe and a rock face (`depth` high). The points are the back edge of the
 * meadow, from left to right. Buildings stand at a third of the meadow's height.
 */
export function terrace(points: readonly Point[], depth: number, style: TerraceStyle = {}): Svg {
  const { turf = '#84b24c', rock = '#a5838a', seed = 5, flat = 50, road, taper = 0 } = style;
  const random = rng(seed);
  const [x0, y0] = points[0];
  const [x1, y1] = points[points.length - 1];
  const yAt = (x: number): number => {
    let i = 1;
    while (i < points.length - 1 && points[i][0] < x) i++;
    const from = points[i - 1];
    const to = points[i];
    const share = (x - from[0]) / (to[0] - from[0]);
    return from[1] + (to[1] - from[1]) * share * share * (3 - 2 * share);
  };
  const edge = (lower: number): string =>
    points
      .map(([x, y], i) => {
        if (!i) return `M${x} ${y + lower}`;
        const middle = oneDecimal((points[i - 1][0] + x) / 2);
        return `C${middle} ${points[i - 1][1] + lower} ${middle} ${y + lower} ${x} ${y + lower}`;
      })
      .join('');
  const end = taper ? 18 : 0; // free-standing ground has rounded ends
  let fringe = `Q${x1 + end} ${oneDecimal(y1 + flat * 0.35)} ${x1} ${oneDecimal(y1 + flat)}`;
  for (let x = x1; x > x0; ) {
    const next = Math.max(x0, x - 12 - random() * 20);
    const tuft = yAt((x + next) / 2) + flat + 10 + random() * 22;
    fringe += `Q${oneDecimal((x + next) / 2)} ${oneDecimal(tuft)} ${oneDecimal(next)} ${oneDecimal(yAt(next) + flat)}`;
    x = next;
  }
  const top = Math.min(y0, y1);
  const low = Math.max(y0, y1) + flat + depth;
  const cliff =
    `${edge(flat)}L${oneDecimal(x1 - taper * 0.35)} ${oneDecimal(y1 + flat + depth * 0.45)}L${x1 - taper} ${low}` +
    `H${x0 + taper}L${oneDecimal(x0 + taper * 0.45)} ${oneDecimal(y0 + flat + depth * 0.5)}Z`;
  const facets = slabs(x0, x1, x => yAt(x) + flat, depth, rock, random);
  const meadow = `${edge(0)}${fringe}Q${x0 - end} ${oneDecimal(y0 + flat * 0.35)} ${x0} ${y0}Z`;
  const flowers = Array.from({ length: Math.round((x1 - x0) / 26) }, () => {
    const x = x0 + random() * (x1 - x0);
    const y = oneDecimal(yAt(x) + 8 + random() * (flat - 14));
    if (random() <= 0.4)
      return circle(oneDecimal(x), y, 2.4, { fill: ['#fff', '#ffd86a', '#e79ae0'][Math.floor(random() * 3)] });
    return stroke(
      `M${oneDecimal(x)} ${y}l-3 -7M${oneDecimal(x + 3)} ${y}l1 -8M${oneDecimal(x + 6)} ${y}l4 -6`,
      dark(turf, 0.35),
      2,
      0.7,
    );
  });
  const paved = road
    ? stroke(road, dark('#d9b88a', 0.25), 33, 0.55) + stroke(road, '#ecd3a4', 27) + stroke(road, '#f8e6c2', 12, 0.6)
    : '';
  return group([
    path(cliff, {
      fill: linearXY(0, top, 0, low, [light(rock, 0.22), [0.45, rock], dark(rock, 0.42)]),
      ...line(3, dark(rock, 0.6)),
    }),
    clipped(facets, cliff),
    path(meadow, { fill: INK, opacity: 0.3, transform: 'translate(0 9)' }),
    path(meadow, { fill: dark(turf, 0.38), transform: 'translate(0 5)' }),
    path(meadow, {
      fill: linearXY(0, top, 0, Math.max(y0, y1) + flat + 14, [light(turf, 0.42), [0.5, turf], dark(turf, 0.16)]),
    }),
    clipped([paved, ...flowers], meadow),
    stroke(edge(0), light(turf, 0.7), 2.6, 0.8),
  ]);
}

/** A terrace across a picture of the stage's width. `heights` = its back edge, from left to right. */
export const ledge = (heights: readonly number[], depth: number, style: TerraceStyle): Svg =>
  terrace(
    heights.map((y, i) => [(790 * i) / (heights.length - 1) - 20, y]),
    depth,
    style,
  );
