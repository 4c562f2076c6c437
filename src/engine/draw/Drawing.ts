import type { AtlasFrame } from '#formats/atlas';
import type { Rect, Size, Slice } from '../base/geometry';

/** A picture in memory, or a part of one. `texture` belongs to the drawn form. */
export interface Picture extends Size {
  readonly address: string;
  readonly texture: unknown;
}

/** A decoded picture in graphics memory; its size is in pixels. */
export interface Surface extends Size {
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

/** Lines of text as they stand, ready to be painted. */
export interface Drawing {
  group(): Shape;
  /** A picture that is stretched as a whole. */
  picture(): PictureShape;
  /** A picture whose borders keep their size. */
  sliced(): PictureShape;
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
