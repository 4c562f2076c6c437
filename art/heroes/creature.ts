import { crc32, deflateSync } from 'node:zlib';
import { Box3, MathUtils, Matrix4, Vector3 } from 'three';
import type { Boss } from '#formats/bosses';
import type { Pixels } from '../bake/render';
import { rimLight } from '../draw/relief';
import { blur, group, type Svg } from '../draw/svg';
import { BOSS_MESHES } from '../models/beasts/bosses';
import type { MeshBuilder } from '../models/mesh/MeshBuilder';
import { draw, lit } from '../models/raster';

/** The box that a bust fills. The picture goes on below it, where the card's frame covers its edge. */
const BOX = 200;
const BELOW = 40;
const SQUEEZE = BOX / (BOX + BELOW);
/** Pixels per unit of the box. */
const SHARP = 2;
/** Widens the outlines to those of the drawn heroes. */
const INK = 0.024;
/** Small pictures need more light, deeper shade and stronger colours than models. */
const LIGHT = 1.22;
const DEPTH = 1.5;
const VIVID = 1.3;
/** Looks to the left, and a little down on it. */
const VIEW = new Matrix4()
  .makeRotationX(8 * MathUtils.DEG2RAD)
  .multiply(new Matrix4().makeRotationY(-28 * MathUtils.DEG2RAD));

/** The part of the box that no frame covers. The whole head fills it, with its horns and whatever rises above it. */
const HEAD = { left: 25, right: 175, top: 8, bottom: 143 };

/** The bust of a boss, drawn from its model, in a box of 200 x 200. */
export function creatureBust(name: Boss): Svg {
  const mesh = BOSS_MESHES[name]();
  const frame = frameOf(mesh);
  const body = group(picture(mesh, frame, seen), { filter: rimLight('#fff4d2') });
  return body + group(picture(mesh, frame, embers), { filter: blur(5), style: 'mix-blend-mode: screen', opacity: 0.8 });
}

/** The place of the box's top left corner in the model, as the portrait sees it, and the box's size there. */
interface Frame {
  left: number;
  top: number;
  size: number;
}

function frameOf({ vertices }: MeshBuilder): Frame {
  const fromCamera = ({ at }: Vertex): Vector3 => at.clone().applyMatrix4(VIEW);
  const { min, max } = new Box3().setFromPoints(vertices.filter(isOfHead).map(fromCamera));
  for (const { x, y } of vertices.map(fromCamera)) if (x > min.x && x < max.x) max.y = Math.max(max.y, y);
  const unit = Math.max((max.x - min.x) / (HEAD.right - HEAD.left), (max.y - min.y) / (HEAD.bottom - HEAD.top));
  return {
    left: (min.x + max.x - (HEAD.left + HEAD.right) * unit) / 2,
    // A wide head stands low, below the camp's mark in the corner.
    top: min.y + HEAD.bottom * unit,
    size: BOX * unit,
  };
}

const isOfHead = ({ weights: [[bone]] }: Vertex): boolean => bone === 'Head';

type Vertex = MeshBuilder['vertices'][number];

function picture(mesh: MeshBuilder, frame: Frame, paint: (vertex: Vertex) => Vector3): Svg {
  const size = { width: BOX * SHARP, height: (BOX + BELOW) * SHARP };
  const source = pngOf(draw(project(mesh, frame, paint), mesh.index, size)).toString('base64');
  return `<image width="${BOX}" height="${BOX + BELOW}" href="data:image/png;base64,${source}"/>`;
}

function project(
  { vertices }: MeshBuilder,
  { left, top, size }: Frame,
  paint: (vertex: Vertex) => Vector3,
): Float32Array {
  const points = new Float32Array(vertices.length * 6);
  for (const [i, vertex] of vertices.entries()) {
    const at = vertex.at
      .clone()
      .addScaledVector(vertex.normal, vertex.outlineOf ? INK : 0)
      .applyMatrix4(VIEW);
    const place = [((at.x - left) / size) * 2 - 1, 1 - ((top - at.y) / size) * 2 * SQUEEZE, -at.z];
    points.set([...place, ...paint(vertex).toArray()], i * 6);
  }
  return points;
}

const seen = ({ normal, colour, glow }: Vertex): Vector3 =>
  vivid(lit(new Vector3(colour.r, colour.g, colour.b), normal.clone().transformDirection(VIEW), glow));

/** Only what glows, such as eyes and cracks: the light around it. */
const embers = (vertex: Vertex): Vector3 => (vertex.glow > 0.5 && !vertex.outlineOf ? seen(vertex) : new Vector3());

function vivid(colour: Vector3): Vector3 {
  const grey = (colour.x + colour.y + colour.z) / 3;
  const brightness = LIGHT * Math.min(1, grey * 2) ** (DEPTH - 1);
  return colour.clone().subScalar(grey).multiplyScalar(VIVID).addScalar(grey).multiplyScalar(brightness);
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
