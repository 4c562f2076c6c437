/** Towers and walls. The origin is the middle of the foot, the light comes from the left. */
import { type Colour, dark } from '../draw/colour';
import { gem, line, shade, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { group, linear, linearXY, path, type Svg, times } from '../draw/svg';

/** A lit window with a round top. x, y is the middle of its upper edge. */
export const pane = (x: number, y: number, w: number, h: number): Svg =>
  path(`M${x - w / 2} ${y + h}V${y + w / 2}A${w / 2} ${w / 2} 0 0 1 ${x + w / 2} ${y + w / 2}V${y + h}Z`, {
    fill: linearXY(0, y, 0, y + h, ['#fff3a8', '#ffb23e']),
    ...line(3, '#5a3220'),
  }) + stroke(`M${x} ${y + 2}V${y + h}M${x - w / 2} ${y + h * 0.55}H${x + w / 2}`, '#7a4a26', 1.8);

export function bricks(x: number, y: number, w: number, h: number, colour: Colour, seed: number, count: number): Svg {
  const random = rng(seed);
  return times(count, () => {
    const left = oneDecimal(x + random() * (w - 16));
    const top = oneDecimal(y + random() * (h - 8));
    return stroke(`M${left} ${top}h${oneDecimal(7 + random() * 6)}`, dark(colour, 0.42), 2.4, 0.55);
  });
}

/** Pole and cloth are separate, because the cloth is also a sprite of its own that is animated. */
const flagPole = (x: number, y: number): Svg => stroke(`M${x} ${y}V${y - 30}`, '#5a3a24', 3);
export const flagCloth = (x: number, y: number, colour: Colour): Svg =>
  shape(
    `M${x + 1} ${y - 30}C${x + 12} ${y - 36} ${x + 18} ${y - 24} ${x + 32} ${y - 29}L${x + 25} ${y - 20}` +
      `L${x + 31} ${y - 12}C${x + 18} ${y - 9} ${x + 12} ${y - 20} ${x + 1} ${y - 14}Z`,
    colour,
    2.2,
  );
export const flag = (x: number, y: number, colour: Colour): Svg => flagPole(x, y) + flagCloth(x, y, colour);

export interface TowerStyle {
  wall?: Colour;
  roof?: Colour;
  roofHeight?: number;
  seed?: number;
  windows?: number;
  flag?: Colour;
}
/** Round tower with a swept cone roof. */
export function tower(w: number, h: number, style: TowerStyle = {}): Svg {
  const { wall = '#ead2a8', roof = '#3c7fd6', roofHeight = w * 1.25, seed = 2, windows = 2 } = style;
  const half = w / 2;
  const eaves = half * 1.32;
  const top = -h - roofHeight;
  const roofAt = (share: number): number => -h - roofHeight * share;
  const slope = `C${half * 0.2} ${roofAt(0.7)} ${half * 0.7} ${roofAt(0.25)} ${eaves} ${-h - 2}`;
  /** Path data of a curved line of tiles around the roof. `reach` is its half width, as a share of the tower's. */
  const ring = (reach: number, middle: number, high: number, low: number): string =>
    `M${-half * reach} ${roofAt(high)}C${-half * middle} ${roofAt(low)} ${half * middle} ${roofAt(low)} ` +
    `${half * reach} ${roofAt(high)}`;
  const rings = ring(0.84, 0.3, 0.2, 0.13) + ring(0.46, 0.1, 0.46, 0.41);
  const panes = Array.from({ length: windows }, (_, i) =>
    pane(-half * 0.12, -h + 20 + i * (h / (windows + 0.4)), w * 0.24, w * 0.36),
  );
  return group([
    shape(`M${-half} 0L${-half * 0.92} ${-h}H${half * 0.92}L${half} 0Z`, wall, 3.2, 10),
    shade(`M${half * 0.3} ${-h}H${half * 0.92}L${half} 0H${half * 0.42}Z`, 0.2),
    bricks(-half + 5, -h + 12, w - 10, h - 18, wall, seed, Math.round(h / 18)),
    ...panes,
    shape(`M${-half * 1.1} ${-h + 8}H${half * 1.1}L${half * 1.02} ${-h - 6}H${-half * 1.02}Z`, dark(wall, 0.15), 3),
    shape(
      `M${-eaves} ${-h - 2}C${-half * 0.7} ${roofAt(0.25)} ${-half * 0.2} ${roofAt(0.7)} 0 ${top}${slope}` +
        `C${half * 0.6} ${-h + 9} ${-half * 0.6} ${-h + 9} ${-eaves} ${-h - 2}Z`,
      roof,
      3.2,
      25,
    ),
    shade(
      `M0 ${top}${slope}Q${half * 0.9} ${-h + 5} ${half * 0.3} ${-h + 6}` +
        `C${half * 0.5} ${roofAt(0.3)} ${half * 0.15} ${roofAt(0.6)} 0 ${top}Z`,
    ),
    stroke(rings, dark(roof, 0.5), 2.4, 0.7),
    style.flag ? flag(0, top + 4, style.flag) : gem(0, top, 5, '#f0bd55'),
  ]);
}

/** Battlement between towers, `w` wide and `h` high. */
export function wall(w: number, h: number, colour: Colour = '#e4cda9'): Svg {
  let d = `M${-w / 2} 0V${-h}`;
  for (let x = -w / 2; x < w / 2 - 8; x += 18) {
    d += `H${oneDecimal(Math.min(x + 10, w / 2))}v8H${oneDecimal(Math.min(x + 18, w / 2))}v-8`;
  }
  return (
    shape(`${d}H${w / 2}V0Z`, colour, 3, 70) + bricks(-w / 2 + 6, -h + 14, w - 12, h - 20, colour, 7, Math.round(w / 9))
  );
}

export function gate(w = 46, h = 58): Svg {
  const arch = `M${-w / 2} 0V${-h + w / 2}A${w / 2} ${w / 2} 0 0 1 ${w / 2} ${-h + w / 2}V0`;
  const bars = `M${-w / 4} 0V${-h + 12}M0 0V${-h + 4}M${w / 4} 0V${-h + 12}M${-w / 2 + 2} ${-h * 0.4}H${w / 2 - 2}`;
  return (
    path(`${arch}Z`, { fill: linear(['#5a3550', '#2b1a3a']), ...line(5, '#caa878') }) +
    stroke(bars, '#8a6a5a', 3) +
    path(arch, { fill: 'none', ...line(3, '#4a2f2c') })
  );
}
