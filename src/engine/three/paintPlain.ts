import { BufferAttribute, type Material, type Mesh } from 'three';

/**
 * Gives a mesh without vertex colours those of its material's base colour, which our shaders don't read. Without a
 * texture its texture coordinates go: the shaders would take them for gloss and glow.
 */
export function paintPlain(mesh: Mesh): void {
  if (mesh.geometry.hasAttribute('color')) return;
  const { color, map } = mesh.material as Material & { color?: { toArray(): number[] }; map?: unknown };
  // Another mesh may share the geometry, in another colour.
  const geometry = mesh.geometry.clone();
  if (!map) geometry.deleteAttribute('uv');
  const { count } = geometry.getAttribute('position');
  const colours = Array(count).fill(color?.toArray() ?? [1, 1, 1]);
  geometry.setAttribute('color', new BufferAttribute(new Float32Array(colours.flat()), 3));
  mesh.geometry = geometry;
}
