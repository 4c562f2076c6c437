import { ATools } from '#core/utils/ATools';
import type { Point } from '#engine';
import {
  type Animator,
  type Camera3D,
  compileShader,
  findAnimator,
  findParticle,
  type Node3D,
  type Particles,
  type Point3,
} from '#engine/three';

/** Helpers for nodes in space. */
export const ModelUtils = {
  findAnimator,
  findParticle,
  compileShader,

  /** Where a point of the world is seen on the stage. */
  to2dPos: (point: Point3, camera: Camera3D): Point => camera.toStage(point),

  /** Puts a node where another one is, turned and scaled alike. */
  replaceTransform(node: Node3D, { position, rotation, scale }: Node3D): void {
    Object.assign(node, { position, rotation, scale });
  },

  resetTransform(node: Node3D): void {
    node.position = node.rotation = ATools.getZero();
    node.setScale(1);
  },

  posAdd: (point: Point3, x: number, y: number, z: number): Point3 =>
    Object.assign(point, { x: point.x + x, y: point.y + y, z: point.z + z }),

  /** Milliseconds of a clip at the animator's speed or another one; 0 where it stands still. */
  aniDuration: (animator: Animator | null, clip: string, speed = animator?.speed ?? 0): number =>
    animator && speed > 0 ? Math.ceil(animator.seconds(clip) * 1000) / speed : 0,

  /** Milliseconds until nothing is left of the particles. */
  particleTime: (particles: Particles): number => Math.ceil(particles.seconds * 1000),
};
