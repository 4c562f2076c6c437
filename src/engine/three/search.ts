import type { Animator } from './Animator';
import { Model } from './Model';
import type { Node3D } from './Node3D';
import { Particles } from './particles/Particles';

/** The first node of a kind at or below another, depth first. */
function first<T extends Node3D>(node: Node3D, fits: (node: Node3D) => node is T): T | null {
  if (fits(node)) return node;
  for (const child of node.children) {
    const found = first(child, fits);
    if (found) return found;
  }
  return null;
}

/** The first particles at or below a node, or those of a name. */
export const findParticle = (node: Node3D, name?: string): Particles | null =>
  first(node, (n): n is Particles => n instanceof Particles && (name === undefined || n.name === name));

/** The animator of the first model at or below a node. */
export const findAnimator = (node: Node3D): Animator | null =>
  first(node, (n): n is Model => n instanceof Model && n.animator !== null)?.animator ?? null;
