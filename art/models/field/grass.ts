import { emptyPiece, stack, vec3 } from '../mesh/piece';
import type { FieldBuilder } from './FieldBuilder';

/** Tufts of three blades that face the camera. Their normals point up, so that they are lit like the ground. */
export function tufts(field: FieldBuilder): void {
  const { grass, blades, bloomingBlades } = field.biome;
  for (let i = 0; i < 420; i++) {
    const z = field.random(-11, 7.4);
    const x = field.random(-6.5, 6.5);
    if (!field.isDry(x, z) || field.distance(x, z) < 4.15 || (Math.abs(x) < 0.9 && z < 0)) continue;
    const y = field.height(x, z);
    const height = field.random(0.18, 0.36);
    const blooms = field.noise(x * 0.8 + 4, z * 0.7) > 0.3 && field.random() < 0.7;
    const tuft = emptyPiece();
    for (const k of [-1, 0, 1]) {
      const first = tuft.points.length;
      const tip = vec3(x + k * 0.13 + field.random(-0.04, 0.04), y + height * (k ? 0.8 : 1.15), z);
      tuft.points.push(vec3(x + k * 0.07 - 0.035, y - 0.03, z), vec3(x + k * 0.07 + 0.035, y - 0.03, z), tip);
      tuft.gradient.push(0.3, 0.3, 1);
      tuft.triangles.push([first, first + 1, first + 2]);
      tuft.bands.push(0);
    }
    const from = field.mesh.vertices.length;
    const paint = blooms
      ? { colour: grass[3], to: field.pick(bloomingBlades) }
      : { colour: grass[1], to: field.pick(blades) };
    field.mesh.add(tuft, '', { ...paint, glow: 0.35 }, { decal: true });
    for (const vertex of field.mesh.vertices.slice(from)) vertex.normal.set(0, 1, 0.2).normalize();
  }
}

export function flowers(field: FieldBuilder): void {
  for (let i = 0; i < 90; i++) {
    const z = field.random(-9, 7.4);
    const x = field.random(-5.5, 5.5);
    if (!field.isDry(x, z) || field.distance(x, z) <= 4.3 || (z <= 0 && Math.abs(x) <= 1.2)) continue;
    const colour = field.pick(['#fff2c0', '#ffffff', '#f0a8d8', '#ffd870']);
    const at: [number, number, number] = [x, field.height(x, z) + field.random(0.06, 0.16), z];
    field.add(stack('0 .05, .05 0', 4), { colour, glow: 0.3 }, { at }, { ink: 0 });
  }
}
