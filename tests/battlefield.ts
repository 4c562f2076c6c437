import { transports } from '#engine/net/transports';
import { CACHED_MODELS, UNCACHED_MODELS } from '../art/models/catalogue';
import { writeGltf } from '../art/models/gltf/write';
import { battleMarkers, idleFight, worldBoss } from '../art/models/scenes';

// Headless battles: the real field, and one hero model and one totem model in place of all others.

const MODELS = 'res/assets/model3d/';
const bytesOf = (file: Uint8Array): ArrayBuffer =>
  file.buffer.slice(file.byteOffset, file.byteOffset + file.length) as ArrayBuffer;

const hero = bytesOf(CACHED_MODELS[`${MODELS}hero/h01.lh`]());
const beast = bytesOf(CACHED_MODELS[`${MODELS}hero/hart.lh`]());
const fields: Record<string, ArrayBuffer> = {
  'battle.ls': bytesOf(writeGltf('battle', battleMarkers())),
  'guaji.ls': bytesOf(writeGltf('guaji', idleFight())),
  'boss.ls': bytesOf(writeGltf('boss', worldBoss())),
};

/** A 3D file: a model, an effect or the field. */
export function findModel(address: string): ArrayBuffer | null {
  const field = fields[address.slice(address.lastIndexOf('/') + 1).replace(/^battle_\w+/, 'battle')];
  if (field) return field;
  if (address.includes('/model3d/hero/')) return /h\d+\.lh$/.test(address) ? hero : beast;
  return UNCACHED_MODELS[address] ? bytesOf(UNCACHED_MODELS[address]()) : null;
}

/** Serves the 3D files of battles, but no pictures. */
export function serveBattles(): void {
  transports.request = ({ url }, outcome) => {
    const file = findModel(url);
    if (file) outcome.end(file);
    else outcome.fail('missing');
    return () => {};
  };
}
