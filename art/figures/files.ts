import { type Figure, writeGltf } from './gltf/write';

export const FOLDER = 'res/assets/model3d/';

/** Functions that build 3D files, by asset address. */
export type Makers = Record<string, () => Uint8Array>;

/** File name without folder and extension. The model's root node has the same name. */
const baseName = (address: string): string => address.replace(/^.*\//, '').replace(/\..*$/, '');

/** Figures as files in a folder below `FOLDER`. Scenes end in `.ls`, all else in `.lh`. */
export const files = (folder: string, ending: string, makers: Record<string, () => Figure>): Makers =>
  Object.fromEntries(
    Object.entries(makers).map(([name, make]) => [
      `${FOLDER}${folder}${name}${ending}`,
      () => writeGltf(baseName(name), make()),
    ]),
  );
