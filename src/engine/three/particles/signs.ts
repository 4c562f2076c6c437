import { DataTexture, LinearFilter, type Object3D, RedFormat } from 'three';
import { type ParticleExtras, SIGN_LEVELS, SIGN_SIZE } from '#formats/show';

/** Signs in a row of the texture. */
export const SIGNS_ACROSS = 8;
const SIDE = SIGN_SIZE * SIGNS_ACROSS;
const FIRST_CHARACTER = 35;

const pixels = new Uint8Array(SIDE * SIDE);
/** The signs of all loaded effects, so that one draw call shows them all. */
export const signTexture = new DataTexture(pixels, SIDE, SIDE, RedFormat);
signTexture.minFilter = signTexture.magFilter = LinearFilter;

const cells = new Map<string, number>();

/** The cell of a sign in the texture. A sign that is new when all cells are taken replaces the oldest. */
export function signCell(sign: string): number {
  const known = cells.get(sign);
  if (known !== undefined) return known;
  let cell = cells.size;
  if (cell === SIGNS_ACROSS ** 2) {
    const [[oldest, freed]] = cells;
    cells.delete(oldest);
    cell = freed;
  }
  cells.set(sign, cell);
  const start = Math.floor(cell / SIGNS_ACROSS) * SIGN_SIZE * SIDE + (cell % SIGNS_ACROSS) * SIGN_SIZE;
  for (let i = 0; i < SIGN_SIZE ** 2; i++) {
    const level = (sign.charCodeAt(i) - FIRST_CHARACTER) / (SIGN_LEVELS - 1);
    pixels[start + Math.floor(i / SIGN_SIZE) * SIDE + (i % SIGN_SIZE)] = Math.round(level * 255);
  }
  signTexture.needsUpdate = true;
  return cell;
}

/** Uploads the signs of a loaded model with the next frame, and not in the middle of a fight. */
export function prepareSigns(root: Object3D): void {
  root.traverse(({ userData }) => {
    const { sign } = (userData as ParticleExtras).particles ?? {};
    if (sign) signCell(sign);
  });
}
