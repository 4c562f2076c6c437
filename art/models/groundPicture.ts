import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { type BufferGeometry, Color, MathUtils, type Matrix4, type Mesh, type PerspectiveCamera, Vector3 } from 'three';
import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { BATTLEFIELDS, sceneOfMap, VENUES } from '#formats/battlefields';
import type { MoodExtras } from '#formats/show';
import { cached } from '../bake/cache';
import { smallJpeg } from '../bake/png';
import type { Pixels } from '../bake/render';
import type { Made } from '../make';
import { FOLDER } from './modelFiles';

/** The part of the stage that the pictures cover; a scene's camera is designed for the height of `DESIGN`. */
const SIZE = { width: 750, height: 1700 };
const DESIGN = 1334;
/** Pixels per stage unit. */
const SCALE = 0.5;
const QUALITY = 75;

/** Lighting as in the game's shader, in the camera's space. */
const SUN = new Vector3(-0.55, 0.7, 0.6).normalize();
const SUNLIGHT = new Vector3(1.08, 1, 0.9);
const SHADE = new Vector3(0.58, 0.52, 0.78);

/** The pictures by their addresses, each with the address of its scene. */
export const GROUND_PICTURES: Readonly<Record<string, string>> = Object.fromEntries(
  [...BATTLEFIELDS, ...VENUES].map(name => [
    `res/assets/a__scene/3dbg/${name}.jpg`,
    `${FOLDER}a__scene/${sceneOfMap(`${name}.jpg`)}.ls`,
  ]),
);

/** Draws a battle scene's ground as the battle's camera sees it. */
export async function makeGroundPicture(address: string, scene: Uint8Array): Promise<Made> {
  return { address, scale: SCALE, bytes: await paint(scene) };
}

function paint(scene: Uint8Array): Promise<Uint8Array> {
  const source = readFileSync(join(import.meta.dirname, 'groundPicture.ts'), 'utf8');
  return cached(source + Buffer.from(scene).toString('latin1'), async () => {
    const { scene: file } = await new GLTFLoader().parseAsync(scene.slice().buffer, '');
    const [root] = file.children;
    const camera = root.getObjectByName('Camera') as PerspectiveCamera;
    const half = Math.tan((camera.fov / 2) * MathUtils.DEG2RAD) * (SIZE.height / DESIGN);
    camera.fov = 2 * Math.atan(half) * MathUtils.RAD2DEG;
    camera.aspect = SIZE.width / SIZE.height;
    camera.updateProjectionMatrix();
    file.updateMatrixWorld();
    const mesh = root.getObjectByName('bj') as Mesh;
    const toView = camera.matrixWorldInverse.clone().multiply(mesh.matrixWorld);
    const points = project(mesh.geometry, toView, camera.projectionMatrix, root.userData as MoodExtras);
    return smallJpeg(halve(fill(points, mesh.geometry.index!.array)), QUALITY);
  });
}

/** Screen position, depth and colour of each vertex, six numbers each. */
function project(geometry: BufferGeometry, toView: Matrix4, lens: Matrix4, { fog, ink = 0 }: MoodExtras): Float32Array {
  const { position, normal, color, uv } = geometry.attributes;
  const points = new Float32Array(position.count * 6);
  const [haze, from, to, most] = fog!;
  const mist = new Vector3(...new Color(haze).convertLinearToSRGB().toArray());
  for (let i = 0; i < position.count; i++) {
    const isLine = uv.getX(i) * uv.getY(i) > 0.98;
    const facing = new Vector3().fromBufferAttribute(normal, i);
    const at = new Vector3().fromBufferAttribute(position, i).addScaledVector(facing, isLine ? ink : 0);
    at.applyMatrix4(toView);
    const light = facing.transformDirection(toView).dot(SUN);
    const lit = 0.72 * MathUtils.smoothstep(light, -0.08, 0.1) + 0.28 * MathUtils.smoothstep(light, 0.35, 0.75);
    const base = new Vector3().fromBufferAttribute(color, i);
    base.set(base.x ** (1 / 2.2), base.y ** (1 / 2.2), base.z ** (1 / 2.2));
    const seen = base.clone().multiply(SHADE.clone().lerp(SUNLIGHT, lit));
    seen.lerp(base, isLine ? 1 : uv.getY(i));
    seen.lerp(mist, MathUtils.clamp((-at.z - from) / (to - from), 0, 1) * most);
    points.set([...at.applyMatrix4(lens).toArray(), ...seen.toArray()], i * 6);
  }
  return points;
}

/** Draws the triangles that face the camera, the nearest on top, in twice the picture's size. */
function fill(points: Float32Array, index: ArrayLike<number>): Pixels {
  const width = SIZE.width * SCALE * 2;
  const height = SIZE.height * SCALE * 2;
  const data = new Uint8Array(width * height * 4).fill(255);
  const nearest = new Float32Array(width * height).fill(Number.POSITIVE_INFINITY);
  const column = (corner: number) => ((points[corner] + 1) / 2) * width;
  const row = (corner: number) => ((1 - points[corner + 1]) / 2) * height;
  for (let i = 0; i < index.length; i += 3) {
    const [a, b, c] = [index[i] * 6, index[i + 1] * 6, index[i + 2] * 6];
    const [ax, ay, bx, by, cx, cy] = [column(a), row(a), column(b), row(b), column(c), row(c)];
    const area = (cx - ax) * (by - ay) - (bx - ax) * (cy - ay);
    if (area <= 0) continue;
    for (let y = Math.max(0, Math.ceil(Math.min(ay, by, cy))); y <= Math.min(height - 1, Math.max(ay, by, cy)); y++) {
      for (let x = Math.max(0, Math.ceil(Math.min(ax, bx, cx))); x <= Math.min(width - 1, Math.max(ax, bx, cx)); x++) {
        const ofB = ((cx - ax) * (y - ay) - (x - ax) * (cy - ay)) / area;
        const ofC = ((x - ax) * (by - ay) - (bx - ax) * (y - ay)) / area;
        const ofA = 1 - ofB - ofC;
        if (ofA < 0 || ofB < 0 || ofC < 0) continue;
        const blend = (k: number) => points[a + k] * ofA + points[b + k] * ofB + points[c + k] * ofC;
        const pixel = y * width + x;
        if (blend(2) >= nearest[pixel]) continue;
        nearest[pixel] = blend(2);
        for (let k = 0; k < 3; k++) data[pixel * 4 + k] = Math.min(255, Math.max(0, blend(3 + k) * 255));
      }
    }
  }
  return { width, height, data };
}

/** Smooths the edges by averaging four pixels. */
function halve({ width, height, data }: Pixels): Pixels {
  const small = { width: width / 2, height: height / 2 };
  const mixed = new Uint8Array(small.width * small.height * 4);
  for (let i = 0; i < mixed.length; i++) {
    const pixel = i >> 2;
    const from = (Math.floor(pixel / small.width) * 2 * width + (pixel % small.width) * 2) * 4 + (i & 3);
    mixed[i] = (data[from] + data[from + 4] + data[from + width * 4] + data[from + width * 4 + 4]) / 4;
  }
  return { ...small, data: mixed };
}
