import { transports } from '#engine/net/transports';
import { CACHED_MODELS, UNCACHED_MODELS } from '../art/models/catalogue';
import { writeGltf } from '../art/models/gltf/write';
import type { ModelMakers } from '../art/models/modelFiles';
import { battleMarkers, idleFight, worldBoss } from '../art/models/scenes';

// Headless battles: the real field, and one hero model and one totem model in place of all others.

const MODELS = 'res/assets/model3d/';
const FIELDS: ModelMakers = {
  'battle.ls': () => writeGltf('battle', battleMarkers()),
  'guaji.ls': () => writeGltf('guaji', idleFight()),
  'boss.ls': () => writeGltf('boss', worldBoss()),
};
/** By their makers: many addresses share one. */
const files = new Map<() => Uint8Array, ArrayBuffer>();

/** The address of the model that stands in for a hero's or a totem's. */
export function standInOf(address: string): string | null {
  if (!address.includes('/model3d/hero/')) return null;
  return `${MODELS}hero/${/h\d+\.lh$/.test(address) ? 'h01' : 'hart'}.lh`;
}

function findMaker(address: string): (() => Uint8Array) | undefined {
  const field = FIELDS[address.slice(address.lastIndexOf('/') + 1).replace(/^battle_\w+/, 'battle')];
  return field ?? CACHED_MODELS[standInOf(address) ?? ''] ?? UNCACHED_MODELS[address];
}

/** A 3D file: a model, an effect or the field. */
export function findModel(address: string): ArrayBuffer | null {
  const make = findMaker(address);
  if (!make) return null;
  if (!files.has(make)) files.set(make, Uint8Array.from(make()).buffer);
  return files.get(make)!;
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
