import { type BLEND_MODES, ColorMatrixFilter, Container, NineSliceSprite, Sprite, Texture } from 'pixi.js';
import type { Rect, Slice } from '../../base/geometry';
import type { Blend, Picture, PictureShape, Shape } from '../Drawing';

let grey: ColorMatrixFilter | null = null;

/** One filter for every grey node: it has no state of its own. */
function greyFilter(): ColorMatrixFilter {
  if (!grey) {
    grey = new ColorMatrixFilter();
    grey.grayscale(0.45, false);
  }
  return grey;
}

/** A shape is a thin hand on one Pixi object. */
export class PixiShape<T extends Container = Container> implements Shape {
  /** What `clip` cuts by; it stands above the children. */
  private window: Container | null = null;

  constructor(readonly view: T) {
    // Pictures carry children here: a node is one object, not a box around one.
    view.allowChildren = true;
  }

  move(x: number, y: number): void {
    this.view.position.set(x, y);
  }
  pivot(x: number, y: number): void {
    this.view.pivot.set(x, y);
  }
  scale(x: number, y: number): void {
    this.view.scale.set(x, y);
  }
  turn(degrees: number): void {
    this.view.angle = degrees;
  }
  show(visible: boolean): void {
    this.view.visible = visible;
  }
  fade(alpha: number): void {
    this.view.alpha = alpha;
  }
  blend(mode: Blend): void {
    this.view.blendMode = mode as BLEND_MODES;
  }
  gray(on: boolean): void {
    this.view.filters = on ? [greyFilter()] : [];
  }

  clip(rect: Rect | null): void {
    const { view } = this;
    this.window?.destroy({ children: true });
    this.window = null;
    view.mask = null;
    if (!rect) return;
    // A box around the white picture: Pixi cuts by stencil then, and not by a texture of its own.
    const window = new Container();
    const pane = window.addChild(new Sprite(Texture.WHITE));
    pane.position.set(rect.x, rect.y);
    pane.setSize(rect.width, rect.height);
    this.window = view.addChild(window);
    view.mask = window;
  }

  mask(by: Shape | null): void {
    this.view.mask = by ? (by as PixiShape).view : null;
  }

  insert(child: Shape, index: number): void {
    this.view.addChildAt((child as PixiShape).view, Math.min(index, this.view.children.length));
  }
  remove(child: Shape): void {
    this.view.removeChild((child as PixiShape).view);
  }

  replace(old: Shape): void {
    const from = (old as PixiShape).view;
    const { view } = this;
    view.position.copyFrom(from.position);
    view.pivot.copyFrom(from.pivot);
    view.scale.copyFrom(from.scale);
    view.angle = from.angle;
    view.visible = from.visible;
    view.alpha = from.alpha;
    view.tint = from.tint;
    view.blendMode = from.blendMode;
    if (from.filters?.length) view.filters = [...from.filters];
    for (const child of [...from.children]) view.addChild(child);
    if (from.parent) from.parent.replaceChild(from, view);
    old.destroy();
  }

  destroy(): void {
    this.view.destroy();
  }
}

/** A sprite whose size is its layout size: the picture stretches, the children do not. */
class Sheet extends Sprite {
  private wide = 0;
  private high = 0;
  private readonly drawn = { minX: 0, maxX: 0, minY: 0, maxY: 0 };

  stretch(picture: Texture, width: number, height: number): void {
    this.wide = width;
    this.high = height;
    this.texture = picture;
    this.onViewUpdate();
  }

  override get visualBounds() {
    const bounds = this.drawn;
    const { trim, orig } = this._texture;
    const x = this.wide / (orig.width || 1);
    const y = this.high / (orig.height || 1);
    bounds.minX = (trim?.x ?? 0) * x;
    bounds.minY = (trim?.y ?? 0) * y;
    bounds.maxX = trim ? bounds.minX + trim.width * x : this.wide;
    bounds.maxY = trim ? bounds.minY + trim.height * y : this.high;
    return bounds;
  }

  override updateBounds(): void {
    const bounds = this._bounds;
    bounds.minX = bounds.minY = 0;
    bounds.maxX = this.wide;
    bounds.maxY = this.high;
  }
}

export class SheetShape extends PixiShape<Sheet> implements PictureShape {
  constructor() {
    super(new Sheet());
  }

  draw(picture: Picture | null, width: number, height: number): void {
    this.view.stretch((picture?.texture as Texture) ?? Texture.EMPTY, width, height);
  }

  tint(colour: number): void {
    this.view.tint = colour;
  }
}

export class SlicedShape extends PixiShape<NineSliceSprite> implements PictureShape {
  constructor() {
    super(new NineSliceSprite({ texture: Texture.EMPTY }));
  }

  draw(picture: Picture | null, width: number, height: number, slice: Slice | null): void {
    const { view } = this;
    view.texture = (picture?.texture as Texture) ?? Texture.EMPTY;
    // Narrower than its borders, the picture shrinks as a whole and does not break.
    const { left, right, top, bottom } = slice ?? { left: 0, right: 0, top: 0, bottom: 0 };
    view.leftWidth = left;
    view.rightWidth = right;
    view.topHeight = top;
    view.bottomHeight = bottom;
    view.setSize(width, height);
  }

  tint(colour: number): void {
    this.view.tint = colour;
  }
}
