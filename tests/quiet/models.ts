import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { basename } from 'node:path';
import { findModel, standInOf } from '../battlefield';

/** This test run's own folder. None while Vitest watches for changes. */
const folder = process.env.TEST_BUNDLE;

/** A 3D file. Building a hero takes a new process half a second, so the first process of a run leaves it to the others. */
export function readModel(address: string): Uint8Array | ArrayBuffer | null {
  const standIn = standInOf(address);
  if (!folder || !standIn) return findModel(address);
  const file = `${folder}/${basename(standIn)}`;
  if (existsSync(file)) return readFileSync(file);
  const model = new Uint8Array(findModel(standIn)!);
  // Renamed once it is whole: others may read it at any time.
  const draft = `${file}.${process.pid}`;
  writeFileSync(draft, model);
  try {
    renameSync(draft, file);
  } catch {
    // Windows refuses to replace a file that another process reads. It holds the same.
  }
  return model;
}
