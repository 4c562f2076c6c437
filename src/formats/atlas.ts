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
 * left and top and the whole size.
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

/** The atlas table, `fileconfig.json`: what the client must know of pictures before it loads them. */
export interface PictureTable {
  /** The pictures of each atlas, as `pack/…` addresses without the atlas's own folder. */
  atlases: Record<string, string[]>;
  /** Pixels for each unit of the stage, for loose pictures that have another scale than 1. */
  scales: Record<string, number>;
}

/** The file table, `version.json`: plain address → the name under which the file is published. */
export type VersionTable = Record<string, string>;
