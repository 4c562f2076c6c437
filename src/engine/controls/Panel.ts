import type { Size } from '../base/geometry';
import type { Node } from '../tree/Node';
import { Scroller } from './Scroller';

/**
 * A window over nodes that may take more room than it has. What is added to it goes into its `content`.
 * That is as large as code says, else as its first child.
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

  /** 0 gives the width back to the first child. */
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

/** What a node takes along one direction; one that is stretched to the content asks for nothing. */
function room(node: Node | undefined, size: 'width' | 'height'): number {
  if (!node) return 0;
  const [near, far, scale] =
    size === 'width' ? [node.left, node.right, node.scaleX] : [node.top, node.bottom, node.scaleY];
  return near !== null && far !== null ? 0 : node[size] * Math.abs(scale);
}
