import { type BufferGeometry, Color, MathUtils, type Matrix4, type Mesh, type PerspectiveCamera, Vector3 } from 'three';
import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { BATTLEFIELDS, sceneOfMap, VENUES } from '#formats/battlefields';
import type { MoodExtras } from '#formats/show';
import { smallJpeg } from '../bake/png';
import type { ArtFile } from '../make';
import { FOLDER } from './modelFiles';
import { draw, lit } from './raster';

/** The part of the stage that the pictures cover; a scene's camera is designed for the height of `DESIGN`. */
const SIZE = { width: 750, height: 1700 };
const DESIGN = 1334;
/** Pixels per stage unit. */
const SCALE = 0.5;
const PIXELS = { width: SIZE.width * SCALE, height: SIZE.height * SCALE };
const QUALITY = 75;

/** The pictures, by the addresses of their scenes. */
export const GROUND_PICTURES: Readonly<Record<string, ArtFile>> = Object.fromEntries(
  [...BATTLEFIELDS, ...VENUES].map(name => [
    `${FOLDER}a__scene/${sceneOfMap(`${name}.jpg`)}.ls`,
    { address: `res/assets/a__scene/3dbg/${name}.jpg`, scale: SCALE },
  ]),
);

/** A battle scene's ground as the battle's camera sees it. */
export async function paintGround(scene: Uint8Array): Promise<Uint8Array> {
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
  return smallJpeg(draw(points, mesh.geometry.index!.array, PIXELS), QUALITY);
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
    const base = new Vector3().fromBufferAttribute(color, i);
    const seen = lit(base, facing.transformDirection(toView), isLine ? 1 : uv.getY(i));
    seen.lerp(mist, MathUtils.clamp((-at.z - from) / (to - from), 0, 1) * most);
    points.set([...at.applyMatrix4(lens).toArray(), ...seen.toArray()], i * 6);
  }
  return points;
}
