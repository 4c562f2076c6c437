import type { Size } from '../base/geometry';
import type { Node } from '../tree/Node';
import { Scroller } from './Scroller';

/**
 * A scrolling viewport. Added children go into its `content`, whose size is set by code or else taken from the first
 * child.
 */
export class Panel extends Scroller {
  #width = 0;
  #height = 0;

  constructor() {
    super();
    this.content.changed = () => this.fit();
  }

  override addChild<T extends Node>(child: T): T {
    return this.content.addChild(child);
  }
  override addChildAt<T extends Node>(child: T, index: number): T {
    return this.content.addChildAt(child, index);
  }
  override removeChild<T extends Node>(child: T): T {
    return child.parent === this ? super.removeChild(child) : this.content.removeChild(child);
  }
  override removeChildren(): void {
    this.content.removeChildren();
  }
  override destroyChildren(): void {
    this.content.destroyChildren();
  }

  /** With 0, the first child's width is used. */
  get contentWidth(): number {
    return this.#width || room(this.content.childAt(0), 'width');
  }
  set contentWidth(width: number) {
    this.#width = width;
    this.fit();
  }

  get contentHeight(): number {
    return this.#height || room(this.content.childAt(0), 'height');
  }
  set contentHeight(height: number) {
    this.#height = height;
    this.fit();
  }

  protected override contentSize(): Size {
    return { width: this.contentWidth, height: this.contentHeight };
  }
}

/** A node's extent along one axis; 0 for one that stretches with the content. */
function room(node: Node | undefined, size: 'width' | 'height'): number {
  if (!node) return 0;
  const [near, far, scale] =
    size === 'width' ? [node.left, node.right, node.scaleX] : [node.top, node.bottom, node.scaleY];
  return near !== null && far !== null ? 0 : node[size] * Math.abs(scale);
}
