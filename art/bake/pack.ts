export interface Box {
  width: number;
  height: number;
}
export interface Spot {
  x: number;
  y: number;
}
export interface Packed extends Box {
  /** In the order of the boxes. */
  spots: Spot[];
}

/** What lies lowest so far, from left to right. */
interface Ledge extends Spot {
  width: number;
}

/** The lowest place for a box on the skyline, leftmost first. */
function findPlace(skyline: readonly Ledge[], box: Box, sheetWidth: number): Spot | null {
  let best: Spot | null = null;
  for (let i = 0; i < skyline.length; i++) {
    const { x } = skyline[i];
    if (x + box.width > sheetWidth) break;
    let y = 0;
    for (let k = i; k < skyline.length && skyline[k].x < x + box.width; k++) y = Math.max(y, skyline[k].y);
    if (!best || y < best.y) best = { x, y };
  }
  return best;
}

function raise(skyline: readonly Ledge[], { x, y }: Spot, box: Box): Ledge[] {
  const end = x + box.width;
  const next: Ledge[] = [];
  for (const ledge of skyline) {
    const ledgeEnd = ledge.x + ledge.width;
    if (ledge.x < x) next.push({ ...ledge, width: Math.min(ledgeEnd, x) - ledge.x });
    if (ledge.x <= x && x < ledgeEnd) next.push({ x, y: y + box.height, width: box.width });
    if (ledgeEnd > end) {
      const from = Math.max(ledge.x, end);
      next.push({ x: from, y: ledge.y, width: ledgeEnd - from });
    }
  }
  return next;
}

function packInto(boxes: readonly Box[], order: readonly number[], width: number): Packed | null {
  let skyline: Ledge[] = [{ x: 0, y: 0, width }];
  const spots: Spot[] = new Array(boxes.length);
  let height = 0;
  for (const i of order) {
    const spot = findPlace(skyline, boxes[i], width);
    if (!spot) return null;
    spots[i] = spot;
    skyline = raise(skyline, spot, boxes[i]);
    height = Math.max(height, spot.y + boxes[i].height);
  }
  return { width, height, spots };
}

/** Little lost area, and no long strips: those waste memory on some devices. */
const cost = ({ width, height }: Box): number => width * height + 0.05 * (width - height) ** 2;

/** Places boxes on one small sheet, neither side longer than `limit`. */
export function pack(boxes: readonly Box[], limit = 2048): Packed {
  const order = boxes
    .map((_, i) => i)
    .sort((a, b) => boxes[b].height - boxes[a].height || boxes[b].width - boxes[a].width);
  let best: Packed | null = null;
  for (let width = 64; width <= limit; width += 32) {
    const packed = packInto(boxes, order, width);
    if (!packed || packed.height > limit) continue;
    if (!best || cost(packed) < cost(best)) best = packed;
  }
  if (!best) throw new Error(`${boxes.length} pictures do not fit on one sheet of ${limit} x ${limit}.`);
  return best;
}
