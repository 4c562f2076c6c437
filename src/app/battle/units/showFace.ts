import type { Model3D } from '#app/components/model/Model3D';
import { clamp } from '#engine';
import type { Point3 } from '#engine/three';
import { FreeBone } from '#enums/model';

const DEGREE = Math.PI / 180;
/** How far a head turns towards the camera: a share of the way there, and the most in degrees. */
const ASIDE = { share: 0.4, most: 30 };
const UP = { share: 0.45, most: 24 };
/** The irises go back towards the opponent: by a share of the head's way. */
const GAZE = 0.18;

type Fighter = Pick<Model3D, 'sprite' | 'rotation' | 'worldPosition'>;

/** Fighters look at each other, so a camera beside them would see them in profile. They turn their heads a little to it. */
export function showFace({ sprite, rotation, worldPosition }: Fighter, camera: Point3): void {
  const [away, height, ahead] = [camera.x - worldPosition.x, camera.y - worldPosition.y, camera.z - worldPosition.z];
  const bearing = Math.atan2(away, ahead) / DEGREE - rotation.y;
  const aside = (((bearing % 360) + 540) % 360) - 180;
  const up = Math.atan2(height, Math.hypot(away, ahead)) / DEGREE;
  const turn = clamp(-ASIDE.most, ASIDE.most, aside * ASIDE.share);
  const neck = sprite?.find(FreeBone.Neck);
  if (neck) neck.rotation = { x: -Math.min(UP.most, up * UP.share), y: turn, z: 0 };
  const eyes = sprite?.find(FreeBone.Gaze);
  if (eyes) eyes.rotation = { x: 0, y: -turn * GAZE, z: 0 };
}
