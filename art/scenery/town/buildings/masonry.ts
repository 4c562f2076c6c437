/** Parts shared by the city's buildings. The origin is the middle of the foot, the light comes from the left. */
import { type Colour, dark, light } from '../../../draw/colour';
import { line, shade, shape, stroke } from '../../../draw/ink';
import { oneDecimal, rng } from '../../../draw/random';
import { ellipse, linear, linearXY, path, type Svg, times } from '../../../draw/svg';
import { bricks } from '../../castle';
import { glow } from '../../sky';

/** Shadow of a building on the ground. */
export const footing = (r: number): Svg => ellipse(4, 0, r, r * 0.15, { fill: '#1f1536', opacity: 0.3 });

/** A round wall with a cornice: `w` wide at its foot, `top` wide at its top. */
export function drum(w: number, top: number, h: number, colour: Colour, seed = 3): Svg {
  const foot = w / 2;
  const head = top / 2;
  return [
    shape(`M${-foot} 0L${-head} ${-h}H${head}L${foot} 0Z`, colour, 3.2, 10),
    shade(`M${head * 0.3} ${-h}H${head}L${foot} 0H${foot * 0.42}Z`, 0.2),
    bricks(-head + 5, -h + 12, top - 10, h - 18, colour, seed, Math.round(h / 14)),
    cornice(top, -h, colour),
  ].join('');
}

export const cornice = (w: number, y: number, colour: Colour): Svg =>
  shape(`M${-w * 0.56} ${y + 7}H${w * 0.56}L${w * 0.52} ${y - 6}H${-w * 0.52}Z`, dark(colour, 0.12), 3);

/** A door or window with a pointed arch. */
export const lancet = (x: number, y: number, w: number, h: number, fill: string, rim: Colour = '#4a2f3c'): Svg =>
  path(
    `M${x - w / 2} ${y}V${y - h * 0.55}Q${x - w / 2} ${y - h * 0.85} ${x} ${y - h}` +
      `Q${x + w / 2} ${y - h * 0.85} ${x + w / 2} ${y - h * 0.55}V${y}Z`,
    {
      fill,
      ...line(3, rim),
    },
  );
export const lit = (y: number, h: number, colours: readonly Colour[] = ['#fff3a8', '#ffb23e']): string =>
  linearXY(0, y - h, 0, y, colours);

/** Broad stairs, seen from the front. */
export function stairs(w: number, count: number, stone: Colour = '#d9c6be'): Svg {
  return times(count, i => {
    const half = w / 2 - i * 9;
    const y = -i * 7;
    return path(`M${-half} ${y}H${half}V${y - 7}H${-half}Z`, {
      fill: linearXY(0, y - 7, 0, y, [light(stone, 0.45), [0.45, stone], dark(stone, 0.34)]),
      ...line(2.2, dark(stone, 0.72)),
    });
  });
}

export const pillar = (x: number, y: number, h: number, stone: Colour = '#e6d8cc', w = 16): Svg => {
  const half = w / 2;
  return (
    shape(`M${x - half} ${y}V${y - h}H${x + half}V${y}Z`, stone, 2.6, 0) +
    stroke(`M${x - half * 0.3} ${y - 6}V${y - h + 8}`, dark(stone, 0.25), 2, 0.7) +
    shape(`M${x - half - 4} ${y - h + 3}H${x + half + 4}V${y - h - 5}H${x - half - 4}Z`, stone, 2.4) +
    shape(`M${x - half - 4} ${y + 1}H${x + half + 4}V${y - 6}H${x - half - 4}Z`, stone, 2.4)
  );
};

/** Static flame. The flickering glow above it belongs to the skeleton of the building. */
export const flame = (
  x: number,
  y: number,
  scale: number,
  colours: readonly Colour[] = ['#fff2a0', '#ff9a2a', '#e2402a'],
): Svg => {
  const s = (n: number): number => oneDecimal(n * scale);
  return (
    glow(x, y - s(12), s(34), colours[1], 0.6) +
    path(
      `M${x - s(9)} ${y}C${x - s(16)} ${y - s(14)} ${x - s(4)} ${y - s(18)} ${x - s(5)} ${y - s(32)}` +
        `C${x + s(6)} ${y - s(26)} ${x + s(4)} ${y - s(18)} ${x + s(8)} ${y - s(20)}` +
        `C${x + s(14)} ${y - s(10)} ${x + s(10)} ${y} ${x + s(8)} ${y}Z`,
      { fill: linear([colours[2], colours[1], colours[0]]), ...line(s(2.4), dark(colours[2], 0.5)) },
    )
  );
};

export const bowl = (x: number, y: number, colour: Colour = '#8a6a4a'): Svg =>
  stroke(`M${x} ${y}v-26`, dark(colour, 0.6), 6) +
  shape(`M${x - 15} ${y - 34}H${x + 15}L${x + 8} ${y - 23}H${x - 8}Z`, colour, 2.6);

export function crag(w: number, h: number, rock: Colour, seed = 4): Svg {
  const random = rng(seed);
  const count = 7;
  const ridge = Array.from({ length: count + 1 }, (_, i) => {
    const t = i / count;
    const rise = Math.sin(t * Math.PI) ** 0.55;
    return [oneDecimal(-w / 2 + w * t), oneDecimal(-h * rise * (0.82 + random() * 0.18))];
  });
  const outline = `M${ridge.map(([x, y]) => `${x} ${y}`).join('L')}L${w / 2} 0H${-w / 2}Z`;
  const facets = ridge.slice(1, -1).map(([x, y], i) => {
    const foot = oneDecimal(x + (random() - 0.4) * 30);
    return i % 2
      ? shade(`M${x} ${y}L${ridge[i + 2][0]} ${ridge[i + 2][1]}L${foot + 26} 0H${foot}Z`, 0.18)
      : stroke(`M${x} ${y}L${foot} ${oneDecimal(y * 0.35)}`, dark(rock, 0.55), 2.6, 0.7);
  });
  return shape(outline, rock, 3.4, 60) + facets.join('');
}
