import type { Size } from '../base/geometry';
import { type Axis, drags } from '../input/drags';
import { Node } from '../tree/Node';
import { BarDrag } from './BarDrag';
import { ScrollBar } from './ScrollBar';
import { placeThumb } from './thumb';

export type Direction = 'vertical' | 'horizontal' | 'both';

/** The scrolled content. Notifies its scroller when a child is added, removed or resized. */
export class Content extends Node {
  changed: (() => void) | null = null;

  protected override contentChanged(): void {
    super.contentChanged();
    this.changed?.();
  }
}

/**
 * A window over content that may be larger, moved by finger, wheel and code.
 *
 * Event: `scroll` before the content moves, with the new value, its difference to the last one reported
 * (0 at first) and the bar.
 */
export abstract class Scroller extends Node {
  /** Never smaller than the window. */
  readonly content: Content;
  /** Moves the content along its direction; where that is both, downwards. */
  readonly scrollBar: ScrollBar;
  /** Moves the content sideways where the direction is both. */
  readonly sideBar: ScrollBar;
  #direction: Direction = 'vertical';
  #headroom = 0;
  #isPinned = false;

  constructor() {
    super();
    this.content = super.addChildAt(new Content(), 0);
    this.scrollBar = this.#makeBar(() => (this.#direction === 'horizontal' ? 'x' : 'y'));
    this.sideBar = this.#makeBar(() => 'x');
    drags.set(this, new BarDrag(axis => (this.#isPinned ? null : this.#bar(axis))));
  }

  /** How large the content is. */
  protected abstract contentSize(): Size;

  get direction(): Direction {
    return this.#direction;
  }
  set direction(direction: Direction) {
    if (this.#direction === direction) return;
    this.stopDrag();
    for (const bar of this.#bars) bar.value = 0;
    this.#direction = direction;
    this.fit();
  }

  /** Extra area above and beside the viewport that is not clipped, for ornaments. */
  set headroom(headroom: number) {
    this.#headroom = headroom;
    this.fit();
  }

  /** While true, neither finger nor wheel moves the content, whatever the bars allow. Code still can. */
  get isPinned(): boolean {
    return this.#isPinned;
  }
  set isPinned(on: boolean) {
    if (on) for (const bar of this.#bars) bar.release();
    this.#isPinned = on;
  }

  /** Stops a running scroll and ends the drag. */
  stopDrag(): void {
    for (const bar of this.#bars) bar.stop();
  }

  /** The window or the content changed its size. */
  protected fit(): void {
    const { width, height } = this;
    const size = this.contentSize();
    this.content.resize(Math.max(width, size.width), Math.max(height, size.height));
    const room = this.#headroom;
    this.clipRect = { x: -room, y: -room, width: width + 2 * room, height: height + room };
    for (const bar of this.#bars) bar.fit();
    this.#placeThumbs();
    this.contentChanged();
  }

  protected override resized(): void {
    this.fit();
    super.resized();
  }

  protected override naturalSize(): Size {
    return this.contentSize();
  }

  override destroy(): void {
    for (const bar of this.#bars) bar.drop();
    super.destroy();
  }

  get #bars(): ScrollBar[] {
    return this.#direction === 'both' ? [this.scrollBar, this.sideBar] : [this.scrollBar];
  }

  #bar(axis: Axis): ScrollBar | null {
    if (this.#direction === 'both') return axis === 'x' ? this.sideBar : this.scrollBar;
    return (this.#direction === 'horizontal') === (axis === 'x') ? this.scrollBar : null;
  }

  #makeBar(axis: () => Axis): ScrollBar {
    const size = () => (axis() === 'x' ? 'width' : 'height');
    const bar: ScrollBar = new ScrollBar({
      room: () => Math.max(0, this.contentSize()[size()] - this[size()]),
      scrolled: (value, difference) => this.emit('scroll', value, difference, bar),
      move: value => {
        this.content[axis()] = -value;
        this.#placeThumbs();
        this.moved();
      },
      thumbed: (thumb, old) => {
        old?.removeSelf();
        if (thumb) super.addChildAt(thumb, this.numChildren);
        this.#placeThumbs();
      },
    });
    return bar;
  }

  /** Called after the scroll position changed. */
  protected moved(): void {}

  #placeThumbs(): void {
    for (const axis of ['x', 'y'] as const) {
      const bar = this.#bar(axis);
      if (bar?.thumb) placeThumb(bar, axis, this);
    }
  }
}
