import { Rectangle, Texture } from 'pixi.js';
import { inkOf, widthOf } from '../../text/measure';
import type { TextMark } from '../Drawing';
import { PAGE, TextPage } from './textPage';
import type { Place } from './textShelves';

/** Clear pixels around each text, so that smoothing never reaches a neighbour. */
const CLEAR = 1;
/** Common letters reach this far above and below their line: texts of one size then share a shelf. */
const ABOVE = 0.9;
const BELOW = 0.22;

/** A painted text. Its place and size are units of the stage, seen from where the text begins. */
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
 * All texts on the screen, painted onto a few shared pages. Equal texts are one stamp. What nobody shows
 * any more stays until its room is needed, so that a list that scrolls back paints nothing.
 */
export class TextPages {
  private pages: TextPage[] = [];
  private readonly stamps = new Map<string, Kept>();
  private scale = 1;
  /** Whether something was painted that the GPU does not have. */
  isWet = false;

  /** `makeRoom` is asked to give back the stamps of what is not on the screen. */
  constructor(private readonly makeRoom: () => void) {}

  /** Pixels of the screen for each unit of the stage. */
  get sharpness(): number {
    return this.scale;
  }

  /** Forgets everything, to paint it anew in another sharpness. */
  restart(sharpness: number): void {
    this.scale = sharpness;
    for (const { texture } of this.stamps.values()) texture.destroy();
    for (const page of this.pages) page.destroy();
    this.stamps.clear();
    this.pages = [];
  }

  /** Cuts what is too long for a page. */
  split(mark: TextMark): TextMark[] {
    const { text, look, x } = mark;
    if (!text.trim()) return [];
    const letters = [...text];
    const most = PAGE.width / this.scale - 2 * (look.fontSize + look.stroke);
    if (widthOf(text, look.fontSize, look.bold) <= most || letters.length < 2) return [mark];
    const half = letters.splice(0, letters.length / 2).join('');
    const middle = x + widthOf(half, look.fontSize, look.bold);
    return [...this.split({ ...mark, text: half }), ...this.split({ ...mark, text: letters.join(''), x: middle })];
  }

  /** The stamp of a text. Whoever takes it gives it back. */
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

  /** Hands what was painted to the GPU. */
  dry(): void {
    this.isWet = false;
    for (const page of this.pages) if (page.wet.right > 0) page.update();
  }

  private paint({ text, look }: TextMark): Kept {
    const ink = inkOf(text, look.bold);
    const size = look.fontSize;
    const line = look.stroke + CLEAR / this.scale;
    const reach = {
      left: Math.max(0, ink.left) * size + line,
      right: Math.max(0, ink.right) * size + line,
      above: Math.max(ABOVE, ink.above) * size + line,
      below: Math.max(BELOW, ink.below) * size + line,
    };
    // What is larger than a page loses sharpness.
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
    this.isWet = true;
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
