import { type Model, writeGltf } from './gltf/write';

export const FOLDER = 'res/assets/model3d/';

/** Functions that build 3D files, by asset address. */
export type ModelMakers = Record<string, () => Uint8Array>;

/** File name without folder and extension. The model's root node has the same name. */
const baseName = (address: string): string => address.replace(/^.*\//, '').replace(/\..*$/, '');

/** Models as files in a folder below `FOLDER`. Scenes end in `.ls`, all else in `.lh`. */
export const modelFiles = (folder: string, ending: string, makers: Record<string, () => Model>): ModelMakers =>
  Object.fromEntries(
    Object.entries(makers).map(([name, make]) => [
      `${FOLDER}${folder}${name}${ending}`,
      () => writeGltf(baseName(name), make()),
    ]),
  );
