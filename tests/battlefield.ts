import { carriers } from '#engine/net/carriers';
import type { FightReport } from '#formats/messages/fights';
import { FIGURES, SMALL } from '../art/figures/catalogue';
import { writeGltf } from '../art/figures/gltf/write';
import { battlePlaces, idleFight } from '../art/figures/scenes';
import { type Camp, Fight } from '../server/game/fight/Fight';
import { heroes } from '../server/tables/heroes';

// Headless battles: the real field, and one hero model and one totem model in place of all others.

const MODELS = 'res/assets/model3d/';
const bytesOf = (file: Uint8Array): ArrayBuffer =>
  file.buffer.slice(file.byteOffset, file.byteOffset + file.length) as ArrayBuffer;

const hero = bytesOf(FIGURES[`${MODELS}hero/h01.lh`]());
const beast = bytesOf(FIGURES[`${MODELS}hero/hart.lh`]());
const fields: Record<string, ArrayBuffer> = {
  'battle.ls': bytesOf(writeGltf('battle', battlePlaces())),
  'guaji.ls': bytesOf(writeGltf('guaji', idleFight())),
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

const cards = heroes.HeroCfg!;
/** Six heroes who differ by a number, and a totem. */
export function campOf(number: number, level = 100): Camp {
  const seats = Array.from({ length: 6 }, (_, slot) => {
    const { cardId } = cards[(number * 37 + slot * 53) % cards.length];
    return { slot, cardId: Number(cardId), level };
  });
  return { seats, totem: { id: 1 + (number % 3), activeLv: 3, passives: [{ order: 1, level: 3 }] } };
}

/** A battle as the server decides it. */
export const fight = (
  seed: number,
  more: Partial<FightReport> = {},
  a = campOf(seed),
  b = campOf(seed + 1),
): FightReport => ({
  f: 120,
  t: 1,
  o: 1,
  ...new Fight(a, b, seed).run(15),
  ...more,
});
