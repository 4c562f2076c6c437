import type { BoardShape, Drawing, PictureShape } from './Drawing';
import { pictureSize } from './pictureSize';

const nothing = (): void => {};

const shape: PictureShape & BoardShape = {
  move: nothing,
  pivot: nothing,
  scale: nothing,
  turn: nothing,
  matrix: nothing,
  show: nothing,
  fade: nothing,
  blend: nothing,
  gray: nothing,
  clip: nothing,
  mask: nothing,
  insert: nothing,
  remove: nothing,
  replace: nothing,
  destroy: nothing,
  draw: nothing,
  tint: nothing,
  redraw: nothing,
};

/** The headless renderer: draws nothing, so that the game runs without a screen. */
export const emptyDrawing: Drawing = {
  group: () => shape,
  picture: () => shape,
  sliced: () => shape,
  board: () => shape,
  painted: () => shape,
  lend: nothing,
  surface: async file => ({
    ...pictureSize(file),
    image: null,
    upload: async () => {},
    texture: nothing,
    destroy: nothing,
  }),
  missing: null,
  render: nothing,
};
