import {
  type AtlasFile,
  atlasAddress,
  atlasName,
  atlasPicture,
  type PictureTable,
  packedAddress,
} from '#formats/atlas';
import { fromUtf8 } from '../base/Bytes';
import { drawing } from '../draw';
import type { Surface } from '../draw/Drawing';
import type { Job } from './Job';
import { ResourceCache } from './ResourceCache';
import { type LoadedPicture, Sheet } from './Sheet';

/** A missing picture is not requested again before: a cell may be redrawn very often. */
const RETRY_AFTER_MS = 10_000;

const atlasOf = new Map<string, string>();
let scales = new Map<string, number>();

const sheets = new ResourceCache<Sheet>(
  async (address, job) => {
    const atlas = atlasName(address);
    const sheet = await (atlas ? makeAtlas(address, atlas, job) : makeLoose(address, job));
    for (const picture of sheet.pictures.values()) pictures.loaded?.(picture, atlas !== null);
    return sheet;
  },
  { rest: RETRY_AFTER_MS },
);

async function makeLoose(address: string, job: Job): Promise<Sheet> {
  const scale = scales.get(address) ?? 1;
  return new Sheet(address, await makeSurface(await job.download(address), scale), scale).add(address);
}

/** Asks for both files at once: the picture would otherwise wait behind all that is asked for meanwhile. */
async function makeAtlas(address: string, atlas: string, job: Job): Promise<Sheet> {
  const [content, picture] = await Promise.all([job.download(address), job.download(atlasPicture(atlas))]);
  const { scale, frames }: AtlasFile = JSON.parse(fromUtf8(content));
  return new Sheet(address, await makeSurface(picture, scale), scale).addAll(atlas, frames);
}

async function makeSurface(file: ArrayBuffer, scale: number): Promise<Surface> {
  const surface = await drawing().surface(file, scale);
  await surface.upload();
  return surface;
}

const sheetOf = (address: string): string => atlasOf.get(address) ?? address;

/** Pictures by their addresses: loose ones, and those packed into atlases, which come as a whole. */
export const pictures = {
  /** Called for each loaded picture, with whether it is in an atlas. */
  loaded: null as ((picture: LoadedPicture, packed: boolean) => void) | null,

  /** Until this is called, every picture counts as a file of its own. */
  useTable(table: PictureTable): void {
    scales = new Map(Object.entries(table.scales));
    atlasOf.clear();
    for (const [atlas, names] of Object.entries(table.atlases))
      for (const name of names) atlasOf.set(packedAddress(atlas, name), atlasAddress(atlas));
  },

  /** The picture, if it is in memory. */
  get: (address: string): LoadedPicture | null => sheets.get(sheetOf(address))?.pictures.get(address) ?? null,

  load(address: string, owner: object, done: (picture: LoadedPicture | null) => void, urgent = true): void {
    const take = (sheet: Sheet | null) => done.call(owner, sheet?.pictures.get(address) ?? null);
    sheets.load(sheetOf(address), owner, take, urgent);
  },

  /** An atlas with all its pictures, by the address of its file. */
  getAtlas: (address: string): Sheet | null => sheets.get(address),
  loadAtlas(address: string, owner: object, done: (atlas: Sheet | null) => void, urgent = true): void {
    sheets.load(address, owner, done, urgent);
  },

  withdraw: (owner: object): void => sheets.withdraw(owner),
};
