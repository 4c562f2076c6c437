import { FRAMES, type FrameName, SPRITES, type SpriteName } from '#formats/kit';
import { type Args, type Part, type Place, part, read, script } from './node';

/** Prefix of a common picture until the scene is finished: launcher and game have separate atlases. */
export const KIT = 'kit/';

export interface PictureOptions extends Place {
  /** The plain address: `pack/…` for packed pictures, `res/assets/…` for loose ones. */
  src?: string;
  /** "top,right,bottom,left": borders that keep their size when the picture stretches. */
  slice?: string;
  /** Colours the picture, as 0xrrggbb. */
  tint?: number;
  /** Additive blending, for lights. */
  blend?: 'add';
}

/** A picture by its address, or one that code chooses. */
export const image = (...args: Args<PictureOptions>): Part => part('Image', ...args);

/** Lets a background grow on stages that are taller. */
export const COVERS = { scripts: [script('core/script/CoverParent')] };

/** A picture of 750 x 1624 behind a whole screen. It is stretched a little, for stages of 1626. */
export const SCENERY = { width: 750, height: 1628, centerX: 0, bottom: 0, ...COVERS };

/**
 * A picture behind a whole screen. It stands on the lower edge unless it is centred or hangs from the upper one, and takes
 * the taps that nothing else takes.
 */
export const backdrop = (file: string, name = '', place: Place = {}): Part =>
  image(name, {
    src: `res/assets/aimages/${file}`,
    ...SCENERY,
    ...(place.top !== undefined && { bottom: undefined }),
    mouseEnabled: true,
    ...place,
  });

const ABOVE_HEADER = 200;

/** A picture along the upper edge. Its upper row continues above it, for when a camera or a host's buttons move it down. */
export const extendedHeader = ({ y = 0, height, ...picture }: PictureOptions & { height: number }): Part =>
  image({ ...picture, slice: `0,0,${height - 1},0`, y: y - ABOVE_HEADER, height: height + ABOVE_HEADER });

/** A common nine-slice frame. It fills its parent in each direction that has no position or size. */
export function frame(kind: FrameName, ...args: Args<PictureOptions>): Part {
  const { name, options, children } = read(args);
  return part('Image', name, { ...frameOf(kind), ...fill(options), ...options }, children);
}

export function frameOf(kind: FrameName): PictureOptions {
  const { file, slice } = FRAMES[kind];
  return { src: `${KIT}${file}.png`, slice: slice.join(',') };
}

/** A common picture in its own size. */
export function sprite(kind: SpriteName, ...args: Args<PictureOptions>): Part {
  const { name, options, children } = read(args);
  const { file, width, height } = SPRITES[kind];
  return part('Image', name, { src: `${KIT}${file}.png`, width, height, ...options }, children);
}

/** The dark mask below a window. */
export const mask = (name: string): Part =>
  image(name, { src: `${KIT}${SPRITES.black.file}.png`, ...fill({}), alpha: 0.76, mouseEnabled: true });

const ACROSS = ['x', 'width', 'left', 'right', 'centerX'] as const;
const DOWN = ['y', 'height', 'top', 'bottom', 'centerY'] as const;

/** Margins that stretch a node over its parent, in each direction in which nothing else places it. */
export function fill(place: Place): Place {
  const free = (keys: readonly (keyof Place)[]) => keys.every(key => place[key] === undefined);
  return { ...(free(ACROSS) && { left: 0, right: 0 }), ...(free(DOWN) && { top: 0, bottom: 0 }) };
}
