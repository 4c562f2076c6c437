import { MathUtils, Vector3 } from 'three';
import type { Pixels } from '../bake/render';

type Size = Omit<Pixels, 'data'>;

/** Lighting as in the game's shader, in the camera's space. */
const SUN = new Vector3(-0.55, 0.7, 0.6).normalize();
const SUNLIGHT = new Vector3(1.08, 1, 0.9);
const SHADE = new Vector3(0.58, 0.52, 0.78);

/** The colour that is seen of a linear colour. `glow` is the share that light and shade do not change. */
export function lit({ x, y, z }: Vector3, normal: Vector3, glow: number): Vector3 {
  const light = normal.dot(SUN);
  const share = 0.72 * MathUtils.smoothstep(light, -0.08, 0.1) + 0.28 * MathUtils.smoothstep(light, 0.35, 0.75);
  const base = new Vector3(x ** (1 / 2.2), y ** (1 / 2.2), z ** (1 / 2.2));
  return base.clone().multiply(SHADE.clone().lerp(SUNLIGHT, share)).lerp(base, glow);
}

/**
 * Draws the triangles that face the camera, the nearest on top. Each point has six numbers: its place in the picture
 * from -1 to 1, its depth, and its colour.
 */
export const draw = (points: Float32Array, index: ArrayLike<number>, { width, height }: Size): Pixels =>
  halve(fill(points, index, { width: width * 2, height: height * 2 }));

function fill(points: Float32Array, index: ArrayLike<number>, { width, height }: Size): Pixels {
  const data = new Uint8Array(width * height * 4);
  const nearest = new Float32Array(width * height).fill(Number.POSITIVE_INFINITY);
  const column = (corner: number) => ((points[corner] + 1) / 2) * width;
  const row = (corner: number) => ((1 - points[corner + 1]) / 2) * height;
  for (let i = 0; i < index.length; i += 3) {
    const [a, b, c] = [index[i] * 6, index[i + 1] * 6, index[i + 2] * 6];
    const [ax, ay, bx, by, cx, cy] = [column(a), row(a), column(b), row(b), column(c), row(c)];
    const area = (cx - ax) * (by - ay) - (bx - ax) * (cy - ay);
    if (area <= 0) continue;
    const left = Math.max(0, Math.ceil(Math.min(ax, bx, cx)));
    const right = Math.min(width - 1, Math.max(ax, bx, cx));
    const bottom = Math.min(height - 1, Math.max(ay, by, cy));
    for (let y = Math.max(0, Math.ceil(Math.min(ay, by, cy))); y <= bottom; y++) {
      for (let x = left; x <= right; x++) {
        const ofB = ((cx - ax) * (y - ay) - (x - ax) * (cy - ay)) / area;
        const ofC = ((x - ax) * (by - ay) - (bx - ax) * (y - ay)) / area;
        const ofA = 1 - ofB - ofC;
        if (ofA < 0 || ofB < 0 || ofC < 0) continue;
        // Written out: a function would double the time of drawing all portraits.
        const depth = points[a + 2] * ofA + points[b + 2] * ofB + points[c + 2] * ofC;
        const pixel = y * width + x;
        if (depth >= nearest[pixel]) continue;
        nearest[pixel] = depth;
        for (let k = 0; k < 3; k++) {
          const light = points[a + 3 + k] * ofA + points[b + 3 + k] * ofB + points[c + 3 + k] * ofC;
          data[pixel * 4 + k] = Math.min(255, Math.max(0, light * 255));
        }
        data[pixel * 4 + 3] = 255;
      }
    }
  }
  return { width, height, data };
}

/** Smooths the edges by averaging four pixels. Colours count only where something was drawn. */
function halve({ width, height, data }: Pixels): Pixels {
  const small = { width: width / 2, height: height / 2 };
  const mixed = new Uint8Array(small.width * small.height * 4);
  for (let pixel = 0; pixel < small.width * small.height; pixel++) {
    const from = (Math.floor(pixel / small.width) * 2 * width + (pixel % small.width) * 2) * 4;
    const four = (k: number) =>
      data[from + k] + data[from + 4 + k] + data[from + width * 4 + k] + data[from + width * 4 + 4 + k];
    const drawn = four(3) / 255;
    for (let k = 0; k < 3; k++) mixed[pixel * 4 + k] = four(k) / Math.max(1, drawn);
    mixed[pixel * 4 + 3] = (drawn * 255) / 4;
  }
  return { ...small, data: mixed };
}
