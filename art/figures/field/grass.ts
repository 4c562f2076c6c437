import { emptyPiece, stack, v } from '../clay/piece';
import type { Land } from './Land';

/** Tufts of three blades that face the camera. Their normals point up, so that they are lit like the ground. */
export function tufts(land: Land): void {
  const { grass, blades, bloomingBlades } = land.biome;
  for (let i = 0; i < 420; i++) {
    const z = land.random(-11, 7.4);
    const x = land.random(-6.5, 6.5);
    if (!land.isDry(x, z) || land.away(x, z) < 4.15 || (Math.abs(x) < 0.9 && z < 0)) continue;
    const y = land.height(x, z);
    const height = land.random(0.18, 0.36);
    const blooms = land.wave(x * 0.8 + 4, z * 0.7) > 0.3 && land.random() < 0.7;
    const tuft = emptyPiece();
    for (const k of [-1, 0, 1]) {
      const first = tuft.points.length;
      const tip = v(x + k * 0.13 + land.random(-0.04, 0.04), y + height * (k ? 0.8 : 1.15), z);
      tuft.points.push(v(x + k * 0.07 - 0.035, y - 0.03, z), v(x + k * 0.07 + 0.035, y - 0.03, z), tip);
      tuft.way.push(0.3, 0.3, 1);
      tuft.triangles.push([first, first + 1, first + 2]);
      tuft.bands.push(0);
    }
    const from = land.clay.vertices.length;
    const paint = blooms
      ? { colour: grass[3], to: land.one(bloomingBlades) }
      : { colour: grass[1], to: land.one(blades) };
    land.clay.add(tuft, '', { ...paint, glow: 0.35 }, { decal: true });
    for (const vertex of land.clay.vertices.slice(from)) vertex.normal.set(0, 1, 0.2).normalize();
  }
}

export function flowers(land: Land): void {
  for (let i = 0; i < 90; i++) {
    const z = land.random(-9, 7.4);
    const x = land.random(-5.5, 5.5);
    if (!land.isDry(x, z) || land.away(x, z) <= 4.3 || (z <= 0 && Math.abs(x) <= 1.2)) continue;
    const colour = land.one(['#fff2c0', '#ffffff', '#f0a8d8', '#ffd870']);
    const at: [number, number, number] = [x, land.height(x, z) + land.random(0.06, 0.16), z];
    land.add(stack('0 .05, .05 0', 4), { colour, glow: 0.3 }, { at }, { ink: 0 });
  }
}
