import { isJoining, isWide } from './breaks';
import { type Context2D, contextOf, makeCanvas } from './canvas';
import { fontOf } from './look';

/** Changing a canvas's font is slow, so text is measured and painted in one size, and scaled. */
export const BASE_SIZE = 100;
const MOST_KEPT = 5000;

/** Chinese characters fill a square in every font. */
const SQUARES = /^[\u4e00-\u9fff]*$/;

/** Measures text in one font weight. */
interface Ruler {
  readonly pen: Context2D;
  readonly known: Map<string, number>;
}

const rulers = new Map<boolean, Ruler | null>();

function rulerFor(bold: boolean): Ruler | null {
  let ruler = rulers.get(bold);
  if (ruler === undefined) {
    const canvas = makeCanvas(1, 1);
    ruler = canvas && { pen: contextOf(canvas), known: new Map() };
    if (ruler) ruler.pen.font = fontOf(BASE_SIZE, bold);
    rulers.set(bold, ruler);
  }
  return ruler;
}

/** The estimate without a canvas: one font size for wide characters, half for others. */
function byRule(text: string): number {
  let width = 0;
  for (const letter of text) width += isJoining(letter) ? 0 : isWide(letter) ? 1 : 0.5;
  return width;
}

function byPen({ pen, known }: Ruler, text: string): number {
  let width = known.get(text);
  if (width === undefined) {
    width = pen.measureText(text).width / BASE_SIZE;
    if (known.size >= MOST_KEPT) known.clear();
    known.set(text, width);
  }
  return width;
}

/** The width of a text on one line. */
export function widthOf(text: string, fontSize: number, bold: boolean): number {
  if (SQUARES.test(text)) return text.length * fontSize;
  const ruler = rulerFor(bold);
  return (ruler ? byPen(ruler, text) : byRule(text)) * fontSize;
}

/** The ink bounds relative to the text's origin, per unit of font size. */
export function inkBounds(text: string, bold: boolean): { left: number; right: number; above: number; below: number } {
  const ink = rulerFor(bold)!.pen.measureText(text);
  return {
    left: ink.actualBoundingBoxLeft / BASE_SIZE,
    right: ink.actualBoundingBoxRight / BASE_SIZE,
    above: ink.actualBoundingBoxAscent / BASE_SIZE,
    below: ink.actualBoundingBoxDescent / BASE_SIZE,
  };
}

/** The distance from a line's middle down to the browser's baseline, per unit of font size. */
export function domBaseline(bold: boolean): number {
  const font = rulerFor(bold)!.pen.measureText('');
  return (font.fontBoundingBoxAscent - font.fontBoundingBoxDescent) / 2 / BASE_SIZE;
}
