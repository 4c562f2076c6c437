import { Rectangle, Texture } from 'pixi.js';
import { inkBounds, widthOf } from '../../text/measure';
import type { TextMark } from '../Drawing';
import type { Place } from './ShelfAllocator';
import { PAGE, TextPage } from './textPage';

/** Transparent padding around each text, so that filtering never samples a neighbour. */
const CLEAR = 1;
/** The usual ascent and descent, as minimums, so that texts of one size share a shelf. */
const LEAST_ASCENT = 0.9;
const LEAST_DESCENT = 0.22;

/** A painted text. Its offset and size are in stage units, relative to the text's origin. */
export interface Stamp {
  readonly texture: Texture;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface Kept extends Stamp {
  readonly page: TextPage;
  readonly place: Place;
  users: number;
}

const keyOf = ({ text, look }: TextMark): string =>
  `${look.fontSize} ${look.bold} ${look.color} ${look.stroke} ${look.strokeColor} ${text}`;

/**
 * The text cache: all texts are painted onto a few shared pages, and equal texts share one stamp. Unused stamps stay
 * until their space is needed, so a list that scrolls back paints nothing.
 */
export class TextPages {
  private pages: TextPage[] = [];
  private readonly stamps = new Map<string, Kept>();
  private scale = 1;
  /** Whether any page needs an upload. */
  isDirty = false;

  /** `makeRoom` must release the stamps of texts that are off screen. */
  constructor(private readonly makeRoom: () => void) {}

  /** Screen pixels per stage unit. */
  get sharpness(): number {
    return this.scale;
  }

  /** Empties the cache, to repaint at another resolution. */
  restart(sharpness: number): void {
    this.scale = sharpness;
    for (const { texture } of this.stamps.values()) texture.destroy();
    for (const page of this.pages) page.destroy();
    this.stamps.clear();
    this.pages = [];
  }

  /** Splits a text that is wider than a page. */
  split(mark: TextMark): TextMark[] {
    const { text, look, x, squeeze } = mark;
    if (!text.trim()) return [];
    const letters = [...text];
    const most = PAGE.width / this.scale - 2 * (look.fontSize + look.stroke);
    if (widthOf(text, look.fontSize, look.bold) <= most || letters.length < 2) return [mark];
    const half = letters.splice(0, letters.length / 2).join('');
    const middle = x + widthOf(half, look.fontSize, look.bold) * squeeze;
    return [...this.split({ ...mark, text: half }), ...this.split({ ...mark, text: letters.join(''), x: middle })];
  }

  /** Gets the stamp of a text. The caller must release it. */
  take(mark: TextMark): Stamp {
    const key = keyOf(mark);
    let stamp = this.stamps.get(key);
    if (!stamp) {
      stamp = this.paint(mark);
      this.stamps.set(key, stamp);
    }
    stamp.users++;
    return stamp;
  }

  give(stamp: Stamp): void {
    (stamp as Kept).users--;
  }

  /** Uploads the dirty rectangles. */
  upload(): void {
    this.isDirty = false;
    for (const page of this.pages) if (page.dirty.right > 0) page.update();
  }

  private paint({ text, look }: TextMark): Kept {
    const ink = inkBounds(text, look.bold);
    const size = look.fontSize;
    const line = look.stroke + CLEAR / this.scale;
    const reach = {
      left: Math.max(0, ink.left) * size + line,
      right: Math.max(0, ink.right) * size + line,
      above: Math.max(LEAST_ASCENT, ink.above) * size + line,
      below: Math.max(LEAST_DESCENT, ink.below) * size + line,
    };
    // A text larger than a page is painted at a lower resolution.
    const scale = Math.min(
      this.scale,
      (PAGE.width - 2) / (reach.left + reach.right),
      (PAGE.height - 2) / (reach.above + reach.below),
    );
    const left = Math.ceil(reach.left * scale);
    const top = Math.ceil(reach.above * scale);
    const width = left + Math.ceil(reach.right * scale);
    const height = top + Math.ceil(reach.below * scale);
    const { page, place } = this.findPlace(width, height);
    page.paint(text, look, place, left, top, scale);
    this.isDirty = true;
    const frame = new Rectangle(place.x, place.y, width, height);
    return {
      texture: new Texture({ source: page, frame }),
      x: -left / scale,
      y: -top / scale,
      width: width / scale,
      height: height / scale,
      page,
      place,
      users: 0,
    };
  }

  private findPlace(width: number, height: number): { page: TextPage; place: Place } {
    const tries = [
      () => {},
      () => this.dropUnused(),
      () => {
        this.makeRoom();
        this.dropUnused();
      },
      () => this.pages.push(new TextPage()),
    ];
    for (const prepare of tries) {
      prepare();
      for (const page of this.pages) {
        const place = page.shelves.take(width, height);
        if (place) return { page, place };
      }
    }
    throw new Error(`no page takes a text of ${width} x ${height} pixels`);
  }

  private dropUnused(): void {
    for (const [key, { users, texture, page, place }] of this.stamps) {
      if (users > 0) continue;
      this.stamps.delete(key);
      page.shelves.give(place);
      texture.destroy();
    }
  }
}
