import { line, stroke } from '../draw/ink';
import { at, circle, group, linear, linearXY, path, radialXY, type Svg } from '../draw/svg';
import { bronze, cutCorners } from '../kit/outline';

/** A channel's tab at the window's left edge, open to the right. The chosen one is of the page's paper. */
export function sideTab(w: number, h: number, chosen: boolean): Svg {
  const outline = (i: number) => `M${w} ${i}H${12 + i}L${i} ${12 + i}V${h - 12 - i}L${12 + i} ${h - i}H${w}Z`;
  const ground = linearXY(0, 0, w, 0, chosen ? ['#fffaea', [0.75, '#f6e8c6'], '#efdcb4'] : ['#34436f', '#1a2444']);
  return (
    path(outline(0), { fill: chosen ? '#3a2012' : '#0a0d1c' }) +
    path(outline(1.6), { fill: chosen ? bronze() : linear(['#a8814a', '#5a4028']) }) +
    path(outline(4.6), { fill: chosen ? '#5a371d' : '#0d1225' }) +
    path(outline(5.6), { fill: ground })
  );
}

export const BUBBLE = { width: 72, height: 60, tip: 14, shadow: 4 };

/** A speech bubble with its tip towards the head: white to the left, the player's own blue to the right. */
export function speechBubble(isOwn: boolean): Svg {
  const { width, height, tip, shadow } = BUBBLE;
  const [left, top, right, bottom, r] = [tip, 1.3, width - 1.3, height - shadow - 1.3, 13];
  const d =
    `M${left + r} ${top}H${right - r}Q${right} ${top} ${right} ${top + r}V${bottom - r}Q${right} ${bottom} ${right - r} ${bottom}` +
    `H${left + r}Q${left} ${bottom} ${left} ${bottom - r}V33L1.5 22L${left} 16V${top + r}Q${left} ${top} ${left + r} ${top}Z`;
  const fill = linearXY(
    0,
    0,
    0,
    height,
    isOwn ? ['#eaf5ff', [0.6, '#d8eafc'], '#bddcf8'] : ['#ffffff', [0.6, '#fffaec'], '#fbeecb'],
  );
  const drawing =
    at(0, shadow, path(d, { fill: '#3a1f10', opacity: 0.22 })) +
    path(d, { fill, ...line(2.4, isOwn ? '#4a7fb8' : '#b88848') });
  return isOwn ? group(drawing, { transform: `translate(${width} 0) scale(-1 1)` }) : drawing;
}

/** A plate with cut corners: its rim, and two colours from top to bottom. */
export const plate = (w: number, h: number, rim: string, from: string, to: string): Svg =>
  path(cutCorners(0, 0, w, h, 11), { fill: rim }) +
  path(cutCorners(2, 2, w - 4, h - 4, 10), { fill: linear([from, to]) });

/** A round bead, 54 across, centred. */
export const horn = (): Svg =>
  circle(0, 0, 27, { fill: '#8a3f12' }) +
  circle(0, 0, 24.5, { fill: radialXY(-7, -9, 36, ['#ffb48a', [0.5, '#e8603a'], '#a82a1c']) }) +
  at(
    0,
    0,
    path('M-30 -8H-14L24 -30V32L-14 10H-30Z', { fill: '#fff6dc', ...line(5, '#6a1c10') }) +
      stroke('M-18 12L-12 34H-2L-6 14', '#6a1c10', 7) +
      stroke('M34 -10Q42 1 34 12', '#fff6dc', 6),
    0.5,
  );

export const crossMark = (): Svg =>
  circle(0, 0, 14, { fill: '#141d3d' }) + stroke('M-5 -5l10 10m0 -10l-10 10', '#dbe4fa', 3.6);
export const downArrow = (): Svg => stroke('M0 -10V10M-9 2L0 11L9 2', '#ffd25a', 4.5);
