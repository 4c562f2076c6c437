import type { Colour } from '../draw/colour';
import { gem } from '../draw/ink';
import { COLOUR } from '../draw/palette';
import { blur, clipped, linearXY, path, type Stop, type Svg } from '../draw/svg';
import { bronze, concaveCorners, cutCorners } from './outline';

export interface PanelStyle {
  /** How deep the corners are scooped out. */
  scoop?: number;
  beads?: boolean;
  fill?: readonly Stop[];
  opacity?: number;
}

const beads = (w: number, h: number): Svg =>
  gem(6, 6, 5, '#e9bb5c') + gem(w - 6, 6, 5, '#e9bb5c') + gem(6, h - 6, 5, '#e9bb5c') + gem(w - 6, h - 6, 5, '#e9bb5c');

const frame = (w: number, h: number, scoop: number, line: Colour): Svg =>
  path(concaveCorners(0, 0, w, h, scoop), { fill: line, stroke: line, strokeWidth: 3, strokeLinejoin: 'round' }) +
  path(concaveCorners(1.5, 1.5, w - 3, h - 3, scoop), { fill: bronze() });

/** Navy panel in a bronze frame. Its line reaches 1.5 beyond its size. */
export function panelDark(w: number, h: number, style: PanelStyle = {}): Svg {
  const { scoop = 14, fill = ['#2b3a66', [0.3, '#202c50'], '#141c36'], opacity } = style;
  return (
    frame(w, h, scoop, '#0a0d1c') +
    path(concaveCorners(5.5, 5.5, w - 11, h - 11, scoop), { fill: '#0d1225' }) +
    path(concaveCorners(7.5, 7.5, w - 15, h - 15, scoop), { fill: linearXY(0, 0, 0, h, fill), opacity }) +
    path(concaveCorners(12, 12, w - 24, h - 24, scoop), {
      fill: 'none',
      stroke: COLOUR.gold,
      strokeWidth: 1.4,
      opacity: 0.32,
    }) +
    (style.beads === false ? '' : beads(w, h))
  );
}

/** Parchment panel in a bronze frame, for texts. */
export function panelLight(w: number, h: number, style: PanelStyle = {}): Svg {
  const { scoop = 14, fill = [COLOUR.parchmentLight, [0.25, COLOUR.parchment], '#e8cf9f'] } = style;
  const page = concaveCorners(7, 7, w - 14, h - 14, scoop);
  const browned = { fill: 'none', stroke: '#a8733a', strokeWidth: 16, opacity: 0.3, filter: blur(6) };
  return (
    frame(w, h, scoop, '#2a1710') +
    path(concaveCorners(5.2, 5.2, w - 10.4, h - 10.4, scoop), { fill: '#5a371d' }) +
    path(page, { fill: linearXY(0, 0, 0, h, fill) }) +
    clipped(path(page, browned), page) +
    path(concaveCorners(13, 13, w - 26, h - 26, scoop), {
      fill: 'none',
      stroke: '#b88848',
      strokeWidth: 1.5,
      opacity: 0.65,
    }) +
    (style.beads === false ? '' : beads(w, h))
  );
}

const ROW = {
  plain: ['#fffaea', '#f3e2b9', '#c2934f'],
  done: ['#e6d7b8', '#d8c49b', '#b0905c'],
  night: ['#2f3f6e', '#222e54', '#4a5d94'],
} as const;
/** A line of a list: light paper on parchment, slate on navy. */
export function row(w: number, h: number, kind: keyof typeof ROW = 'plain'): Svg {
  const [top, bottom, line] = ROW[kind];
  return (
    path(cutCorners(1, 3, w - 2, h - 3, 10), { fill: '#3a1f10', opacity: 0.25 }) +
    path(cutCorners(0, 0, w, h - 3, 10), { fill: line }) +
    path(cutCorners(2, 2, w - 4, h - 7, 9), { fill: linearXY(0, 0, 0, h, [top, bottom]) }) +
    path(`M11 3.2H${w - 11}`, { stroke: '#fff', strokeWidth: 1.6, opacity: kind === 'night' ? 0.25 : 0.9 })
  );
}

export interface InsetStyle {
  /** On parchment; else on night blue. */
  light?: boolean;
  corner?: number;
  opacity?: number;
}
/** A sunken field: inputs, counters, plates behind numbers. */
export function inset(w: number, h: number, style: InsetStyle = {}): Svg {
  const { light = false, corner = 8, opacity } = style;
  // On parchment only a shadow below the upper edge is darker: texts need a light ground.
  const bed: Stop[] = light ? ['#d2b27a', [0.2, '#ecd8aa'], '#f2e0b6'] : ['#0e1426', '#1d2745'];
  // A shine on parchment would leave the lower edge open.
  const shine = light
    ? ''
    : path(`M${corner} ${h - 0.6}H${w - corner}`, { stroke: '#55689f', strokeWidth: 1.4, opacity: 0.8 });
  return (
    path(cutCorners(0, 0, w, h, corner), { fill: light ? '#b88a52' : '#080c1a', opacity }) +
    path(cutCorners(1.6, 1.6, w - 3.2, h - 3.2, corner - 0.8), { fill: linearXY(0, 0, 0, h, bed), opacity }) +
    shine
  );
}

/** A speech bubble of light paper; its tip hangs from the left of its lower edge, 12 long. */
export function bubble(w: number, h: number): Svg {
  const outline = (i: number): string => {
    const r = 16 - i;
    const foot = h - 13 - i;
    return (
      `M${r + i} ${i}H${w - r - i}A${r} ${r} 0 0 1 ${w - i} ${r + i}V${foot - r}A${r} ${r} 0 0 1 ${w - r - i} ${foot}` +
      `H${44 - i}L${26 + i * 0.4} ${h - 1 - i * 2.2}L${28 + i} ${foot}H${r + i}A${r} ${r} 0 0 1 ${i} ${foot - r}V${r + i}` +
      `A${r} ${r} 0 0 1 ${r + i} ${i}Z`
    );
  };
  return (
    path(outline(0), { fill: '#2a1710' }) +
    path(outline(2.4), { fill: linearXY(0, 0, 0, h, ['#fffaea', COLOUR.parchment]) })
  );
}
