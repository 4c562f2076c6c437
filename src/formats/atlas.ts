/** An atlas: one packed picture, and its frames. */
export interface AtlasFile {
  /** Pixels for each unit of the stage. */
  scale: number;
  frames: Record<string, AtlasFrame>;
}

/**
 * Position and size in the packed picture, in pixels. For a trimmed frame there follow the left and top trim and the
 * original size; the trim is negative where ornaments overhang.
 */
export type AtlasFrame =
  | [x: number, y: number, width: number, height: number]
  | [
      x: number,
      y: number,
      width: number,
      height: number,
      left: number,
      top: number,
      fullWidth: number,
      fullHeight: number,
    ];

/** The folder of all atlas files. */
export const ATLASES = 'res/atlas/pack/';
const ATLAS = '.atlas';

/** The address of an atlas file. */
export const atlasAddress = (atlas: string): string => `${ATLASES}${atlas}${ATLAS}`;
/** The address of its packed picture. */
export const atlasPicture = (atlas: string): string => `${ATLASES}${atlas}.png`;
/** The name of the atlas at an address, or null. */
export const atlasName = (address: string): string | null =>
  address.startsWith(ATLASES) && address.endsWith(ATLAS) ? address.slice(ATLASES.length, -ATLAS.length) : null;
/** The address by which the game requests a picture of an atlas. */
export const packedAddress = (atlas: string, name: string): string => `pack/${atlas}/${name}`;
/** The file name of a bitmap font's letter: some letters are not allowed in paths. */
export const letterName = (letter: string): string => (letter === '/' ? 'slash' : letter);

/** The atlas table, `fileconfig.json`: what the client must know of pictures before it loads them. */
export interface PictureTable {
  /** The names of the pictures in each atlas, which are also those of its frames ("btn.png"). */
  atlases: Record<string, string[]>;
  /** Pixels for each unit of the stage, for loose pictures that have another scale than 1. */
  scales: Record<string, number>;
}

/** The file table, `version.json`: plain address → the name under which the file is published. */
export type VersionTable = Record<string, string>;
/** A published name holds a hash of the content, so such a file never changes. */
export const NAMED_BY_CONTENT = /\.[\da-f]{8}\.\w+$/;
