import { type Colour, dark, light } from '../draw/colour';
import { INK, stroke } from '../draw/ink';
import { circle, clipped, ellipse, linearXY, path, type Svg } from '../draw/svg';

export interface EyeStyle {
  /** Height of the outer corner above the middle of the eye. */
  slant: number;
  /** Share of the eye that the upper lid leaves open. */
  open?: number;
  lash?: boolean;
  /** Fills the whole eye with glowing iris colour. */
  glow?: boolean;
  /** The left one in the picture: its outer corner points left. */
  far?: boolean;
}

/** Path data of an eye: its upper lid, its whole outline, and the lash at its outer corner. */
export function eyeLines(
  cx: number,
  cy: number,
  w: number,
  h: number,
  { slant, open = 1, far }: EyeStyle,
): Record<'lid' | 'white' | 'lash', string> {
  const out = (distance: number): number => +(cx + (far ? -distance : distance)).toFixed(1);
  const inner = `${out(-w)} ${cy + 3}`;
  const outer = `${out(w)} ${cy - slant}`;
  const raised = h * open;
  const lid = `M${inner}C${out(-w * 0.75)} ${cy - raised * 0.72} ${out(w * 0.4)} ${cy - raised * 0.95} ${outer}`;
  return {
    lid,
    white: `${lid}C${out(w * 0.75)} ${cy + h * 0.75} ${out(-w * 0.5)} ${cy + h * 0.85} ${inner}Z`,
    lash: `M${out(w - 4)} ${cy - 3}L${out(w + 6.5)} ${cy - 6.5}L${out(w + 0.5)} ${cy + 3}Z`,
  };
}

/** Half axes of what lies in an eye, in heights of the eye. */
export const EYEBALL = { iris: [0.62, 0.8], pupil: [0.25, 0.36] } as const;

export function eye(cx: number, cy: number, w: number, h: number, iris: Colour, style: EyeStyle): Svg {
  const { lid, white, lash } = eyeLines(cx, cy, w, h, style);
  if (style.glow) {
    return (
      path(white, { fill: iris, stroke: iris, strokeWidth: 8, opacity: 0.35 }) +
      path(white, { fill: light(iris, 0.2) }) +
      ellipse(cx - 1, cy, w * 0.5, h * 0.3, { fill: '#fff' })
    );
  }
  const x = cx - w * 0.1;
  const depth = linearXY(0, cy - h * 0.7, 0, cy + h * 0.8, [dark(iris, 0.82), [0.45, iris], light(iris, 0.75)]);
  const ball = [
    ellipse(x, cy + 0.5, h * EYEBALL.iris[0], h * EYEBALL.iris[1], { fill: depth }),
    ellipse(x, cy, h * EYEBALL.pupil[0], h * EYEBALL.pupil[1], { fill: dark(iris, 0.9) }),
    path(`${lid}V${cy - h}H${style.far ? cx + w : cx - w}Z`, {
      fill: INK,
      opacity: 0.28,
      transform: 'translate(0 3)',
    }),
    circle(x - h * 0.24, cy - h * 0.22, h * 0.2, { fill: '#fff' }),
    circle(x + h * 0.22, cy + h * 0.38, h * 0.1, { fill: '#fff', opacity: 0.8 }),
  ];
  return (
    path(white, { fill: '#fffaf0' }) +
    clipped(ball, white) +
    stroke(lid, INK, style.lash ? 4 : 3.2) +
    (style.lash ? path(lash, { fill: INK }) : '')
  );
}
