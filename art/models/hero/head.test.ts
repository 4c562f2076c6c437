import { Ray, type Vector3 } from 'three';
import { expect, test } from 'vitest';
import { EXPRESSIONS, type Mood } from '../../heroes/expression';
import { OUTLINE } from '../../heroes/face';
import { HAIR, type HairStyle } from '../../heroes/hair';
import { withDefaults } from '../../heroes/look';
import { MeshBuilder } from '../mesh/MeshBuilder';
import { vec3 } from '../mesh/piece';
import { hair } from './hair';
import { head } from './head';

const keys = <T extends string>(table: Record<T, unknown>): T[] => Object.keys(table) as T[];

/** The triangles of the skull, and those of what is drawn on it. */
function trianglesOf({ vertices, index }: MeshBuilder): { skull: Vector3[][]; drawn: Vector3[][] } {
  const triangles = Array.from({ length: index.length / 3 }, (_, i) =>
    index.slice(3 * i, 3 * i + 3).map(k => vertices[k]),
  ).filter(([vertex]) => !vertex.outlineOf);
  const places = (shaded: boolean) =>
    triangles.filter(([vertex]) => vertex.shaded === shaded).map(corners => corners.map(({ at }) => at));
  return { skull: places(true), drawn: places(false) };
}

test.each(keys(OUTLINE))('nothing that is drawn on a %s face sinks into it', face => {
  for (const mood of keys<Mood>(EXPRESSIONS)) {
    const mesh = new MeshBuilder();
    head(mesh, withDefaults({ face, mood, marks: ['marks', 'scar'] }));
    const { skull, drawn } = trianglesOf(mesh);
    const sunk = drawn.filter(([a, b, c]) => {
      const middle = a.clone().add(b).add(c).divideScalar(3);
      const ray = new Ray(middle, vec3(0, 0, 1));
      return skull.some(([from, to, over]) => ray.intersectTriangle(from, to, over, false, vec3()));
    });
    expect([mood, drawn.length > 100, sunk]).toEqual([mood, true, []]);
  }
});

test.each(keys<HairStyle>(HAIR))('hair "%s" leaves the eyes free', style => {
  const mesh = new MeshBuilder();
  hair(mesh, { style, colour: '#5a3324', trim: '#f0bd55', flat: false });
  const isOverEye = ({ x, y, z }: Vector3) =>
    z > 0.2 && Math.abs(Math.abs(x) - 0.16) < 0.06 && Math.abs(y - 1.23) < 0.04;
  expect(mesh.vertices.filter(({ at }) => isOverEye(at))).toEqual([]);
});
