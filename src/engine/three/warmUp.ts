import { BufferGeometry, Camera, Group, Mesh } from 'three';
import { drawing } from '../draw';
import { Material } from './Material';
import type { Node3D } from './Node3D';
import { compile } from './painter';
import { Quads } from './particles/Quads';

/** One of each look stays for good: three.js forgets what it compiled with the last one. */
const looks = new Group();

/** Compiles what a node and its particles are drawn with, so that its first appearance does not stutter. */
export function warmUp(node: Node3D): void {
  if (!looks.children.length)
    for (const kind of ['painted', 'plain'] as const)
      looks.add(new Mesh(new BufferGeometry(), new Material(kind).shader));
  drawing().lend(screen => {
    const particles = new Quads().mesh;
    for (const object of [looks, node.object, particles]) compile(screen, object, new Camera());
    particles.geometry.dispose();
  });
}
