import { MathUtils, Ray, type Vector3 } from 'three';
import { expect, test } from 'vitest';
import { EXPRESSIONS, type Mood } from '../../heroes/expression';
import { OUTLINE } from '../../heroes/face';
import { HAIR, type HairStyle } from '../../heroes/hair';
import { withDefaults } from '../../heroes/look';
import { MeshBuilder, type Vertex } from '../mesh/MeshBuilder';
import { vec3 } from '../mesh/piece';
import { hair } from './hair';
import { head } from './head';

const keys = <T extends string>(table: Record<T, unknown>): T[] => Object.keys(table) as T[];

/** The farthest that irises turn in a fight. */
const ASIDE = 6;

const isOn = (bone: string, corners: Vertex[]): boolean => corners.every(({ weights }) => weights[0][0] === bone);
const placesOf = (triangles: Vertex[][]): Vector3[][] => triangles.map(corners => corners.map(({ at }) => at));
/** The triangles that lie behind others. */
const sunken = (triangles: Vector3[][], others: Vector3[][]): Vector3[][] =>
  triangles.filter(([a, b, c]) => {
    const ray = new Ray(a.clone().add(b).add(c).divideScalar(3), vec3(0, 0, 1));
    return others.some(([from, to, over]) => ray.intersectTriangle(from, to, over, false, vec3()));
  });

test.each(keys(OUTLINE))('nothing that is drawn on a %s face sinks into it', face => {
  for (const mood of keys<Mood>(EXPRESSIONS)) {
    const mesh = new MeshBuilder();
    const { vertices, index } = mesh;
    head(mesh, withDefaults({ face, mood, marks: ['marks', 'scar'] }));
    const triangles = Array.from({ length: index.length / 3 }, (_, i) =>
      index.slice(3 * i, 3 * i + 3).map(k => vertices[k]),
    ).filter(([vertex]) => !vertex.outlineOf);
    const skull = placesOf(triangles.filter(([vertex]) => vertex.shaded));
    const drawn = triangles.filter(([vertex]) => !vertex.shaded);
    expect([mood, drawn.length > 100, sunken(placesOf(drawn), skull)]).toEqual([mood, true, []]);

    const whites = placesOf(
      drawn.filter(corners => isOn('Eyes', corners) && corners.every(({ weights }) => weights.length === 1)),
    );
    for (const degrees of [-ASIDE, ASIDE]) {
      const irises = placesOf(drawn.filter(corners => isOn('Gaze', corners))).map(corners =>
        corners.map(at => at.clone().applyAxisAngle(vec3(0, 1, 0), degrees * MathUtils.DEG2RAD)),
      );
      expect([mood, degrees, sunken(irises, [...skull, ...whites])]).toEqual([mood, degrees, []]);
    }
  }
});

test.each(keys<HairStyle>(HAIR))('hair "%s" leaves the eyes free', style => {
  const mesh = new MeshBuilder();
  hair(mesh, { style, colour: '#5a3324', trim: '#f0bd55', flat: false });
  const isOverEye = ({ x, y, z }: Vector3) =>
    z > 0.2 && Math.abs(Math.abs(x) - 0.16) < 0.06 && Math.abs(y - 1.23) < 0.04;
  expect(mesh.vertices.filter(({ at }) => isOverEye(at))).toEqual([]);
});
