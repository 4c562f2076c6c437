import { MeshBuilder, type Paint, type PieceOptions } from '../mesh/MeshBuilder';
import { type Piece, type Transform, transformed } from '../mesh/piece';
import type { Biome, FieldTheme } from './biomes';

/** Radius of the flat ground, on which all fighters stand. */
const SQUARE = 4.9;

/**
 * Ground shape and mesh of a battlefield. The random numbers have a fixed seed, so that every build places the same
 * scenery.
 */
export class FieldBuilder<S extends FieldTheme = Biome> {
  readonly mesh = new MeshBuilder();
  #seed = 7;

  constructor(readonly biome: S) {}

  random(from = 0, to = 1): number {
    this.#seed = (Math.imul(this.#seed, 1103515245) + 12345) & 0x7fffffff;
    return from + (((this.#seed >> 8) % 10007) / 10007) * (to - from);
  }

  pick<T>(list: readonly T[]): T {
    return list[Math.floor(this.random(0, list.length))];
  }

  /** Height of the ground: flat where the fighters stand, rising around them, or sinking below the lake's water. */
  height(x: number, z: number): number {
    const beyond = Math.max(0, this.distance(x, z) - SQUARE);
    if (this.biome.landmark === 'lake') return -0.05 - Math.min(0.6, beyond * (0.3 + this.noise(x, z) * 0.12));
    const slope = Math.max(0, Math.abs(x) - 3.4) * 0.16 + Math.max(0, -z - 7) * 0.13;
    return -0.05 + this.noise(x, z) * Math.min(0.16, beyond * 0.1) + slope;
  }

  isDry(x: number, z: number): boolean {
    return this.biome.landmark !== 'lake' || this.distance(x, z) < SQUARE + 0.35;
  }

  /** Smooth noise from -1 to 1, for hills and patches of colour. */
  noise(x: number, z: number): number {
    return Math.sin(x * 0.9 + Math.cos(z * 0.7) * 1.3) * 0.5 + Math.sin(z * 1.3 + x * 0.4) * 0.5;
  }

  /** Distance from the centre. z is scaled, because the stone circle is longer than wide. */
  distance(x: number, z: number): number {
    return Math.hypot(x, z * 0.86);
  }

  add(piece: Piece, paint: Paint, place: Transform = {}, finish: PieceOptions = {}): void {
    this.mesh.add(transformed(piece, place), '', paint, { crease: 40, ink: 1.5, ...finish });
  }
}
