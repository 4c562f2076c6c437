import { type Colour, mix } from '../draw/colour';
import { linear, path, type Svg } from '../draw/svg';
import { bronze, cutCorners, steel } from './outline';

interface Jewel {
  /** Lit, own and deep colour of the stone. */
  body: readonly [Colour, Colour, Colour];
  /** Its outline, and the stroke of the caption on it. */
  line: Colour;
}
/** Yellow for the main action, blue for others, red for losing something or leaving, gray for disabled. */
export const BUTTON = {
  yellow: { body: ['#fff0a6', '#f9bf38', '#e08a14'], line: '#5D3600' },
  blue: { body: ['#a6dcff', '#3f8fea', '#2258b8'], line: '#052A61' },
  red: { body: ['#ffb39a', '#e8493c', '#aa1d24'], line: '#4E0808' },
  gray: { body: ['#dfe3ea', '#9aa2b0', '#6a7180'], line: '#2A2A2A' },
} as const satisfies Record<string, Jewel>;
export type ButtonKind = keyof typeof BUTTON;

/** The corners of a cut rectangle, clockwise from the left end of its top edge. */
function corners(left: number, top: number, right: number, bottom: number, corner: number): string[] {
  return [
    [left + corner, top],
    [right - corner, top],
    [right, top + corner],
    [right, bottom - corner],
    [right - corner, bottom],
    [left + corner, bottom],
    [left, bottom - corner],
    [left, top + corner],
  ].map(point => point.join(' '));
}

/** Eight facets between the rim and the table of the stone; light falls on them from the top left. */
function facets(outer: string[], inner: string[], { body, line }: Jewel): Svg {
  const [lit, own, deep] = body;
  const shades = [
    lit,
    mix(own, deep, 0.35),
    mix(deep, line, 0.1),
    mix(deep, line, 0.22),
    mix(deep, line, 0.38),
    mix(own, deep, 0.35),
    mix(lit, own, 0.55),
    mix(lit, '#ffffff', 0.45),
  ];
  return shades
    .map((fill, i) => {
      const next = (i + 1) % 8;
      return path(`M${outer[i]}L${outer[next]}L${inner[next]}L${inner[i]}Z`, { fill });
    })
    .join('');
}

/** Jewel button; the last 4 units of its height are the shadow. Lower than 64 it has the small cut. */
export function button(w: number, h: number, kind: ButtonKind): Svg {
  const jewel: Jewel = BUTTON[kind];
  const [lit, own, deep] = jewel.body;
  const big = h > 64;
  const corner = big ? 15 : 11;
  const height = h - 4;
  const rim = 5.6;
  const table = big ? 12 : 10.5;
  const tableWidth = w - 2 * table;
  const tableHeight = height - 2 * table;
  const outer = corners(rim, rim, w - rim, height - rim, corner - 2.5);
  const inner = corners(table, table, w - table, height - table, corner - 5);
  return (
    path(cutCorners(1, 5, w - 2, height - 1, corner), { fill: '#0a0716', opacity: 0.45 }) +
    path(cutCorners(0, 0, w, height, corner), { fill: jewel.line }) +
    path(cutCorners(1.8, 1.8, w - 3.6, height - 3.6, corner - 0.8), { fill: kind === 'gray' ? steel() : bronze() }) +
    path(cutCorners(4.4, 4.4, w - 8.8, height - 8.8, corner - 2), { fill: jewel.line }) +
    path(cutCorners(rim, rim, w - 2 * rim, height - 2 * rim, corner - 2.5), { fill: own }) +
    facets(outer, inner, jewel) +
    path(cutCorners(table, table, tableWidth, tableHeight, corner - 5), {
      fill: linear([
        [0, mix(lit, own, 0.35)],
        [0.46, own],
        [0.5, mix(own, deep, 0.35)],
        [1, deep],
      ]),
    }) +
    path(`M${table + corner - 5} ${table + 1.5}H${w - table - corner + 5}`, {
      stroke: '#fff',
      strokeWidth: 2,
      opacity: 0.65,
    })
  );
}
