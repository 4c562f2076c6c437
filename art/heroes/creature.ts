import { crc32, deflateSync } from 'node:zlib';
import { MathUtils, Matrix4, Vector3 } from 'three';
import type { Boss } from '#formats/bosses';
import type { Pixels } from '../bake/render';
import { rimLight } from '../draw/relief';
import { group, type Svg } from '../draw/svg';
import { BOSS_MESHES } from '../models/beasts/bosses';
import type { MeshBuilder } from '../models/mesh/MeshBuilder';
import { draw, lit } from '../models/raster';

/** The box that a bust fills. The picture goes on below it, where the card's frame covers its edge. */
const BOX = 200;
const BELOW = 40;
const SQUEEZE = BOX / (BOX + BELOW);
/** Pixels per unit of the box. */
const SHARP = 1.2;
/** Widens the outlines: the picture is small. */
const INK = 0.012;
/** Small pictures need more light and stronger colours than models. */
const LIGHT = 1.12;
const VIVID = 1.28;
/** Looks to the left, and a little down on it. */
const VIEW = new Matrix4()
  .makeRotationX(8 * MathUtils.DEG2RAD)
  .multiply(new Matrix4().makeRotationY(-28 * MathUtils.DEG2RAD));

/** The part of each body that its bust shows: its middle, and half the height. */
const PARTS: Record<string, [x: number, y: number, half: number]> = {
  boar: [-0.26, 0.95, 0.74],
  toad: [-0.1, 0.88, 0.84],
  wyvern: [-0.18, 1.5, 0.62],
};
const GIANT_PART = [-0.08, 1.37, 0.66] as const;

/** The bust of a boss, drawn from its model, in a box of 200 x 200. */
export function creatureBust(name: Boss): Svg {
  const [x, y, half] = PARTS[name.replace(/_.*/, '')] ?? GIANT_PART;
  const mesh = BOSS_MESHES[name]();
  const picture = draw(project(mesh, x, y, half), mesh.index, { width: BOX * SHARP, height: (BOX + BELOW) * SHARP });
  const source = `data:image/png;base64,${pngOf(picture).toString('base64')}`;
  return group(`<image width="${BOX}" height="${BOX + BELOW}" href="${source}"/>`, { filter: rimLight('#fff4d2') });
}

function project({ vertices }: MeshBuilder, x: number, y: number, half: number): Float32Array {
  const points = new Float32Array(vertices.length * 6);
  for (const [i, { at, normal, colour, glow, outlineOf }] of vertices.entries()) {
    const seen = at
      .clone()
      .addScaledVector(normal, outlineOf ? INK : 0)
      .applyMatrix4(VIEW);
    const shown = lit(new Vector3(colour.r, colour.g, colour.b), normal.clone().transformDirection(VIEW), glow);
    points.set([(seen.x - x) / half, 1 - ((y + half - seen.y) / half) * SQUEEZE, -seen.z, ...vivid(shown)], i * 6);
  }
  return points;
}

function vivid(colour: Vector3): number[] {
  const grey = (colour.x + colour.y + colour.z) / 3;
  return colour.toArray().map(value => (grey + (value - grey) * VIVID) * LIGHT);
}

/** A PNG without filters. The drawing that holds it is compressed again. */
function pngOf({ width, height, data }: Pixels): Buffer {
  const rows = Buffer.alloc(height * (width * 4 + 1));
  for (let y = 0; y < height; y++) rows.set(data.subarray(y * width * 4, (y + 1) * width * 4), y * (width * 4 + 1) + 1);
  const header = Buffer.alloc(13);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  header.set([8, 6, 0, 0, 0], 8);
  const chunks = [chunk('IHDR', header), chunk('IDAT', deflateSync(rows)), chunk('IEND', Buffer.alloc(0))];
  return Buffer.concat([Buffer.from('89504e470d0a1a0a', 'hex'), ...chunks]);
}

function chunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const [length, sum] = [Buffer.alloc(4), Buffer.alloc(4)];
  length.writeUInt32BE(data.length);
  sum.writeUInt32BE(crc32(body));
  return Buffer.concat([length, body, sum]);
}
