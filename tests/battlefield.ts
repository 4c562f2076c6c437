import { carriers } from '#engine/net/carriers';
import { FIGURES, SMALL } from '../art/figures/catalogue';
import { writeGltf } from '../art/figures/gltf/write';
import { battlePlaces, idleFight, worldBoss } from '../art/figures/scenes';

// Headless battles: the real field, and one hero model and one totem model in place of all others.

const MODELS = 'res/assets/model3d/';
const bytesOf = (file: Uint8Array): ArrayBuffer =>
  file.buffer.slice(file.byteOffset, file.byteOffset + file.length) as ArrayBuffer;

const hero = bytesOf(FIGURES[`${MODELS}hero/h01.lh`]());
const beast = bytesOf(FIGURES[`${MODELS}hero/hart.lh`]());
const fields: Record<string, ArrayBuffer> = {
  'battle.ls': bytesOf(writeGltf('battle', battlePlaces())),
  'guaji.ls': bytesOf(writeGltf('guaji', idleFight())),
  'boss.ls': bytesOf(writeGltf('boss', worldBoss())),
};

/** A 3D file: a model, an effect or the field. */
export function findModel(address: string): ArrayBuffer | null {
  const field = fields[address.slice(address.lastIndexOf('/') + 1).replace(/^battle_\w+/, 'battle')];
  if (field) return field;
  if (address.includes('/model3d/hero/')) return /h\d+\.lh$/.test(address) ? hero : beast;
  return SMALL[address] ? bytesOf(SMALL[address]()) : null;
}

/** Serves the 3D files of battles, but no pictures. */
export function serveBattles(): void {
  carriers.exchange = ({ url }, outcome) => {
    const file = findModel(url);
    if (file) outcome.end(file);
    else outcome.fail('missing');
    return () => {};
  };
}
