import type { AtlasFrame } from '#formats/atlas';
import type { Point, Rect, Size, Slice } from '../base/geometry';
import type { TextLook } from '../text/look';

/** A loaded picture, or a part of one. `texture` belongs to the renderer. */
export interface Picture extends Size {
  readonly address: string;
  readonly texture: unknown;
}

/** A decoded picture in graphics memory; its size is in pixels. */
export interface Surface extends Size {
  /** The decoded image, for the 3D renderer. */
  readonly image: unknown;
  /** Uploads the image before it is drawn, a little at a time, so that its first frame takes no longer than others. */
  upload(): Promise<void>;
  /** The texture of the whole surface, or of an atlas frame. */
  texture(part?: AtlasFrame): unknown;
  /** Frees the memory. Its textures must no longer be in use. */
  destroy(): void;
}

export type Blend = 'normal' | 'add' | 'multiply' | 'screen';

/** A node's render object: its transform, appearance and children. */
export interface Shape {
  move(x: number, y: number): void;
  pivot(x: number, y: number): void;
  scale(x: number, y: number): void;
  /** Degrees, clockwise. */
  turn(degrees: number): void;
  /** Sets the whole transform, instead of the four methods above. */
  matrix(a: number, b: number, c: number, d: number, x: number, y: number): void;
  show(visible: boolean): void;
  fade(alpha: number): void;
  blend(mode: Blend): void;
  gray(on: boolean): void;
  /** Clips to a rectangle in the shape's own coordinates. */
  clip(rect: Rect | null): void;
  /** Shows only what lies under the other shape's picture. */
  mask(by: Shape | null): void;
  insert(child: Shape, index: number): void;
  remove(child: Shape): void;
  /** Takes over the place and the children of another shape, which is destroyed. */
  replace(old: Shape): void;
  destroy(): void;
}

/** A shape that shows one picture, stretched to a size. */
export interface PictureShape extends Shape {
  draw(picture: Picture | null, width: number, height: number, slice: Slice | null): void;
  tint(colour: number): void;
}

/** The WebGL context, as lent to another renderer such as the 3D layer. */
export interface Screen {
  readonly canvas: HTMLCanvasElement;
  readonly context: WebGL2RenderingContext;
}

/** A run of letters in one style. The point is the left end of their baseline. */
export interface TextMark extends Point {
  text: string;
  look: TextLook;
  /** The share of its width that it keeps; its height stays. */
  squeeze: number;
}

/** A picture stretched to a size. */
export interface PictureMark extends Rect {
  picture: Picture;
}

export type Mark = TextMark | PictureMark;

/** A shape that draws many texts and pictures, below its children. */
export interface BoardShape extends Shape {
  /** Marks it dirty. Its marks are read just before the next frame, and only if it is visible. */
  redraw(): void;
}

export interface Drawing {
  group(): Shape;
  /** A picture that is stretched as a whole. */
  picture(): PictureShape;
  /** A nine-slice picture. */
  sliced(): PictureShape;
  board(marks: () => readonly Mark[]): BoardShape;
  /** A shape that another renderer paints over the whole screen, at its place in the draw order. */
  painted(paint: (screen: Screen) => void): Shape;
  /** Lends the context between two frames. Does nothing in the headless renderer. */
  lend(work: (screen: Screen) => void): void;
  /** Decodes a picture file with `scale` pixels per stage unit. Rejects an invalid file. */
  surface(file: ArrayBuffer, scale: number): Promise<Surface>;
  /** The placeholder texture for a picture that failed to load. */
  readonly missing: unknown;
  /** Draws the whole tree once. */
  render(root: Shape): void;
}
