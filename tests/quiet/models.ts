import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { findModel, standInOf } from '../battlefield';

/** This test run's own folder. None while Vitest watches for changes. */
const folder = process.env.TEST_BUNDLE;

const models = new Map<string, Uint8Array | null>();

/** A 3D file. */
export function readModel(address: string): Uint8Array | null {
  const name = standInOf(address) ?? address;
  if (!models.has(name)) models.set(name, load(name));
  return models.get(name)!;
}

/** Building the models takes a new process up to two seconds, so the first one of a run leaves them to the others. */
function load(name: string): Uint8Array | null {
  const file = `${folder}/${name.replaceAll('/', '.')}`;
  if (folder && existsSync(file)) return readFileSync(file);
  const made = findModel(name);
  const model = made && new Uint8Array(made);
  if (folder && model) share(file, model);
  return model;
}

function share(file: string, model: Uint8Array): void {
  // Renamed once it is whole: others may read it at any time.
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, model);
  try {
    renameSync(draft, file);
  } catch {
    // Windows refuses to replace a file that another process reads. It holds the same.
  }
}
