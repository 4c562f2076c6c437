import { type Colour, dark, light } from '../draw/colour';
import { gem, line, shape, stroke } from '../draw/ink';
import { oneDecimal } from '../draw/random';
import { at, circle, group, linear, linearXY, path, type Svg } from '../draw/svg';
import { pane } from './castle';

/** A door with a round top. x is its middle. */
const door = (x: number, w: number, h: number, colour: Colour = '#7a4a2c'): Svg =>
  path(`M${x - w / 2} 0V${-h + w / 2}A${w / 2} ${w / 2} 0 0 1 ${x + w / 2} ${-h + w / 2}V0Z`, {
    fill: linear([light(colour, 0.2), dark(colour, 0.3)]),
    ...line(3.4, dark(colour, 0.7)),
  }) +
  stroke(`M${x} 0V${-h + 2}`, dark(colour, 0.6), 2) +
  circle(x + w * 0.16, -h * 0.4, 2.4, { fill: '#ffd56a' });

export interface HouseStyle {
  wall?: Colour;
  roof?: Colour;
  beam?: Colour;
  chimney?: boolean;
  /** Drawn in place of the door, with its foot at y = 0. */
  front?: Svg;
}
/** Gabled house, seen from its front left corner. `front` and `side` are widths, `walls` and `gable` heights. */
export function house(front: number, side: number, walls: number, gable: number, style: HouseStyle = {}): Svg {
  const { wall = '#f1dfbd', roof = '#d9553c', beam = '#7a4a2c' } = style;
  const lift = side * 0.22;
  const eaves = 10;
  const left = -(front + side) / 2;
  const right = left + front;
  const far = right + side;
  const topX = left + front / 2;
  const topY = -walls - gable;
  const between = (from: number, to: number, share: number): number => oneDecimal(from + (to - from) * share);
  const rows = [0.25, 0.5, 0.75].map(share => {
    const start = `${between(topX, right + eaves, share)} ${between(topY, -walls + eaves, share)}`;
    const x = between(topX + side + 4, far + eaves + 4, share);
    const y = between(topY - lift, -walls - lift + eaves, share);
    return `M${start}L${x} ${y}`;
  });
  const windows = [0.3, 0.7].map(share => {
    const x = oneDecimal(right + side * share - 8);
    const y = oneDecimal(-walls * 0.34 - lift * share);
    const d = `M${x} ${y}v${oneDecimal(-walls * 0.34)}l16 -3.5`;
    return path(`${d}v${oneDecimal(walls * 0.34)}Z`, { fill: '#ffbe4c', ...line(2.8, '#4a2a1c') });
  });
  const slope =
    `M${topX} ${topY}L${topX + side + 4} ${topY - lift}L${far + eaves + 4} ${-walls - lift + eaves}` +
    `L${right + eaves} ${-walls + eaves}Z`;
  const timber =
    `M${left + 3} ${-walls + 2}H${right - 3}M${left + front * 0.24} ${-walls}V-2` +
    `M${left + front * 0.76} ${-walls}V-2M${topX} ${-walls}V${topY + 18}`;
  const edge = `M${left - eaves} ${-walls + eaves}L${topX} ${topY}`;
  const chimney = `M${topX + side * 0.45} ${topY + 10}V${topY - 26}h20V${topY + 20}Z`;
  return group([
    style.chimney ? shape(chimney, '#a08088', 3) : '',
    path(`M${right} 0L${far} ${-lift}V${-walls - lift}L${right} ${-walls}Z`, {
      fill: linearXY(right, 0, far, 0, [dark(wall, 0.28), dark(wall, 0.42)]),
      ...line(3.2, dark(wall, 0.75)),
    }),
    ...windows,
    shape(`M${left} 0V${-walls}L${topX} ${topY + 6}L${right} ${-walls}V0Z`, wall, 3.2, 50),
    stroke(timber, beam, 5.5),
    pane(topX, -walls - gable * 0.5, front * 0.17, front * 0.2),
    style.front ?? door(topX, front * 0.3, walls * 0.7),
    shape(slope, roof, 3.2, 80),
    stroke(rows.join(''), dark(roof, 0.5), 2.4, 0.7),
    stroke(`${edge}L${right + eaves} ${-walls + eaves}`, dark(roof, 0.75), 15),
    stroke(`${edge}L${right + eaves} ${-walls + eaves}`, light(roof, 0.16), 9.5),
    at(0, -3, stroke(edge, light(roof, 0.7), 2.6)),
    gem(topX, topY - 2, 5.5, '#f0bd55'),
  ]);
}
