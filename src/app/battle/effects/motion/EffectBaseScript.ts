import { Script } from '#engine';
import type { Node3D, Point3 } from '#engine/three';

const DEGREES = 180 / Math.PI;

export const distance = (a: Point3, b: Point3): number => Math.hypot(b.x - a.x, b.y - a.y, b.z - a.z);

/** Turns a node's z axis from one point towards another. */
export function face(node: Node3D, from: Point3, to: Point3): void {
  const dx = to.x - from.x;
  const dy = to.y - from.y;
  const dz = to.z - from.z;
  node.rotation = { x: -Math.atan2(dy, Math.hypot(dx, dz)) * DEGREES, y: 90 - Math.atan2(dz, dx) * DEGREES, z: 0 };
}

/** Moves its node and calls back once on arrival. No callback if it is removed before. */
export abstract class EffectBaseScript extends Script<Node3D> {
  constructor(private done: (() => void) | null = null) {
    super();
  }

  override onAwake(): void {
    this.startEff();
  }
  protected abstract startEff(): void;

  protected arrive(): void {
    const { done } = this;
    this.done = null;
    done?.();
  }

  override onDestroy(): void {
    this.done = null;
  }
}
