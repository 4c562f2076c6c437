import { Camera } from 'three';
import { drawing } from '../draw';
import type { Node3D } from './Node3D';
import { compile } from './painter';
import { Quads } from './particles/Quads';

/** Compiles what a node and its particles are drawn with, so that its first appearance does not stutter. */
export function warmUp(node: Node3D): void {
  drawing().lend(screen => {
    const particles = new Quads().mesh;
    for (const object of [node.object, particles]) compile(screen, object, new Camera());
    particles.geometry.dispose();
  });
}
