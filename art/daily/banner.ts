import { type Colour, dark } from '../draw/colour';
import { gem, shape, stroke } from '../draw/ink';
import { path, type Svg } from '../draw/svg';

/** A hanging tab, 170 by 200. The selected one hangs lower. */
export function banner(cloth: Colour, trim: Colour, length: number): Svg {
  const outline = (inset: number): string =>
    `M${10 + inset} 2V${length - 28 - inset / 2}L85 ${length - inset}L${160 - inset} ${length - 28 - inset / 2}V2`;
  return (
    path(`${outline(0)}Z`, { fill: '#0a0716', opacity: 0.4, transform: 'translate(3 6)' }) +
    shape(`${outline(0)}Z`, cloth, 3, 70) +
    stroke('M48 4V120M122 4V120', dark(cloth, 0.5), 9, 0.12) +
    stroke(outline(9), trim, 3) +
    gem(85, length + 4, 6, trim)
  );
}
