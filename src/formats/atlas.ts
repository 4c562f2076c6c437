/** One packed picture and where each small one stands in it. */
export interface AtlasFile {
  /** The big picture, beside the atlas file. */
  image: string;
  /** Pixels for each unit of the stage. */
  scale: number;
  frames: Record<string, AtlasFrame>;
}

/**
 * Place and size in the big picture, in pixels; then, where clear edges were cut off, their width at the
 * left and top and the whole size. They are below 0 where ornaments reach beyond the size.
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

const ATLASES = 'res/atlas/pack/';
const ATLAS = '.atlas';

/** Where the file of an atlas stands. */
export const atlasAddress = (atlas: string): string => `${ATLASES}${atlas}${ATLAS}`;
/** The atlas whose file that is, or null. */
export const atlasName = (address: string): string | null =>
  address.startsWith(ATLASES) && address.endsWith(ATLAS) ? address.slice(ATLASES.length, -ATLAS.length) : null;
/** The address by which the game knows a picture of an atlas. */
export const packedAddress = (atlas: string, name: string): string => `pack/${atlas}/${name}`;
/** A letter of a picture font, as its file is called: not every letter can stand in a path. */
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
