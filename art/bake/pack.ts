export interface Box {
  width: number;
  height: number;
}
interface Spot {
  x: number;
  y: number;
}
export interface Packed extends Box {
  /** In the order of the boxes. */
  spots: Spot[];
}

/** A horizontal segment of the skyline. From its y on, the sheet is still free. */
interface Segment extends Spot {
  width: number;
}

/** The free place with the smallest y; of several, the leftmost. */
function findPlace(skyline: readonly Segment[], box: Box, sheetWidth: number): Spot | null {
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

function raise(skyline: readonly Segment[], { x, y }: Spot, box: Box): Segment[] {
  const end = x + box.width;
  const next: Segment[] = [];
  for (const segment of skyline) {
    const segmentEnd = segment.x + segment.width;
    if (segment.x < x) next.push({ ...segment, width: Math.min(segmentEnd, x) - segment.x });
    if (segment.x <= x && x < segmentEnd) next.push({ x, y: y + box.height, width: box.width });
    if (segmentEnd > end) {
      const from = Math.max(segment.x, end);
      next.push({ x: from, y: segment.y, width: segmentEnd - from });
    }
  }
  return next;
}

function packInto(boxes: readonly Box[], order: readonly number[], width: number): Packed | null {
  let skyline: Segment[] = [{ x: 0, y: 0, width }];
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

/** Prefers a small area and a nearly square sheet: long strips waste texture memory on some devices. */
const cost = ({ width, height }: Box): number => width * height + 0.05 * (width - height) ** 2;

/** Packs boxes into one small sheet (skyline algorithm). Neither side is longer than `limit` pixels. */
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
