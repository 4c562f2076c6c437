import { type BLEND_MODES, type Container, Matrix, NineSliceSprite, Sprite, Texture } from 'pixi.js';
import type { Rect, Slice } from '../../base/geometry';
import type { Blend, Picture, PictureShape, Shape } from '../Drawing';
import './batches';
import { Clip, Grey } from './clips';
import { Mask } from './Mask';

/** A thin wrapper around one Pixi object. */
export class PixiShape<T extends Container = Container> implements Shape {
  private cut: Clip | null = null;
  private grey: Grey | null = null;
  private masked: Mask | null = null;

  constructor(readonly view: T) {
    // Sprites hold children directly, so that a node is one Pixi object.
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
  matrix(a: number, b: number, c: number, d: number, x: number, y: number): void {
    this.view.setFromMatrix(new Matrix(a, b, c, d, x, y));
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
    if (on === (this.grey !== null)) return;
    if (this.grey) this.view.removeEffect(this.grey);
    this.grey = on ? new Grey() : null;
    if (this.grey) this.view.addEffect(this.grey);
  }

  clip(rect: Rect | null): void {
    if (rect && this.cut) this.cut.rect = rect;
    else if (rect) {
      this.cut = new Clip(this.view, rect);
      this.view.addEffect(this.cut);
    } else if (this.cut) {
      this.view.removeEffect(this.cut);
      this.cut.destroy();
      this.cut = null;
    }
  }

  mask(by: Shape | null): void {
    this.masked?.end();
    this.masked = by && new Mask(this.view, (by as PixiShape).view);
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
    const { cut, grey, masked } = old as PixiShape;
    this.gray(grey !== null);
    this.clip(cut?.rect ?? null);
    old.clip(null);
    if (masked) {
      masked.end();
      this.masked = new Mask(view, masked.by);
    }
    for (const child of [...from.children]) view.addChild(child);
    if (from.parent) from.parent.replaceChild(from, view);
    old.destroy();
  }

  destroy(): void {
    this.masked?.end();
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
    // A picture narrower than its borders is scaled as a whole.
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
