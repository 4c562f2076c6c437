import { BufferGeometry, Camera, Group, Mesh } from 'three';
import { drawing } from '../draw';
import { Material } from './Material';
import type { Node3D } from './Node3D';
import { compile } from './painter';
import { Quads } from './particles/Quads';

/** Keeps one material of each kind: three.js drops a compiled shader with its last user. */
const looks = new Group();

/** Compiles the shaders of a node and its particles, so that its first appearance does not stutter. */
export function compileShader(node: Node3D): void {
  if (!looks.children.length)
    for (const kind of ['painted', 'plain'] as const)
      looks.add(new Mesh(new BufferGeometry(), new Material(kind).shader));
  drawing().lend(screen => {
    const particles = new Quads().mesh;
    for (const object of [looks, node.object, particles]) compile(screen, object, new Camera());
    particles.geometry.dispose();
  });
}
