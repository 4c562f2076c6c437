import { BoxGeometry, Mesh, MeshStandardMaterial, Texture } from 'three';
import { expect, test } from 'vitest';
import { paintPlain } from './paintPlain';

test('meshes that share a geometry show the base colours of their materials', () => {
  const box = new BoxGeometry();
  const materials = [{ color: 0xff0000 }, { color: 0x0000ff, map: new Texture() }];
  const meshes = materials.map(material => new Mesh(box, new MeshStandardMaterial(material)));
  meshes.forEach(paintPlain);
  const seen = meshes.map(({ geometry }) => [
    ...geometry.getAttribute('color').array.slice(-3),
    geometry.hasAttribute('uv'),
  ]);
  expect(seen).toEqual([
    [1, 0, 0, false],
    [0, 0, 1, true],
  ]);
});
