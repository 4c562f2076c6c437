import type { AtlasFrame } from '#formats/atlas';
import type { Point, Rect, Size, Slice } from '../base/geometry';
import type { TextLook } from '../text/look';

/** A picture in memory, or a part of one. `texture` belongs to the drawn form. */
export interface Picture extends Size {
  readonly address: string;
  readonly texture: unknown;
}

/** A decoded picture in graphics memory; its size is in pixels. */
export interface Surface extends Size {
  /** The decoded picture itself, for another hand. */
  readonly image: unknown;
  /** What a `Picture` carries: the whole, or a part. */
  texture(part?: AtlasFrame): unknown;
  /** Gives the memory back. Nothing may show its textures any more. */
  destroy(): void;
}

export type Blend = 'normal' | 'add' | 'multiply' | 'screen';

/** What stands on the screen for a node: its place, its look, and the shapes of its children above it. */
export interface Shape {
  move(x: number, y: number): void;
  pivot(x: number, y: number): void;
  scale(x: number, y: number): void;
  /** Degrees, clockwise. */
  turn(degrees: number): void;
  /** Place, scale, turn and slant at once, in place of the four above. */
  matrix(a: number, b: number, c: number, d: number, x: number, y: number): void;
  show(visible: boolean): void;
  fade(alpha: number): void;
  blend(mode: Blend): void;
  gray(on: boolean): void;
  /** Cuts away what lies outside the rectangle, the shape's own coordinates. */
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

/** The screen as lent to another hand, such as the 3D layer's. */
export interface Screen {
  readonly canvas: HTMLCanvasElement;
  readonly context: WebGL2RenderingContext;
}

/** Letters of one look, side by side. The point is the left end of the line on which they stand. */
export interface TextMark extends Point {
  text: string;
  look: TextLook;
}

/** A picture stretched to a size. */
export interface PictureMark extends Rect {
  picture: Picture;
}

export type Mark = TextMark | PictureMark;

/** A shape on which texts and pictures stand, each at its own place, under the shapes of the children. */
export interface BoardShape extends Shape {
  /** Its marks changed. They are asked for right before a drawing, and only when the shape can be seen. */
  redraw(): void;
}

export interface Drawing {
  group(): Shape;
  /** A picture that is stretched as a whole. */
  picture(): PictureShape;
  /** A picture whose borders keep their size. */
  sliced(): PictureShape;
  board(marks: () => readonly Mark[]): BoardShape;
  /** A shape that another hand paints over the whole screen, at its place in the order. */
  painted(paint: (screen: Screen) => void): Shape;
  /** Lends the screen between two drawings. Without one the work is not done. */
  lend(work: (screen: Screen) => void): void;
  /** Decodes the file of a picture that has `scale` pixels for each unit of the stage. Rejects what is none. */
  surface(file: ArrayBuffer, scale: number): Promise<Surface>;
  /** The texture that stands in for a picture that can't be had. */
  readonly missing: unknown;
  /** Draws the whole tree once. */
  render(root: Shape): void;
}
