/** A place on a page, in whole pixels. */
export interface Place {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

interface Shelf {
  readonly y: number;
  readonly height: number;
  /** The places on this shelf, from left to right. */
  readonly places: Place[];
}

/** While there is space for a new shelf, an item must fill this share of a shelf's height. */
const SNUG = 0.75;

/** A shelf allocator for one page. Each place can be freed. */
export class ShelfAllocator {
  private readonly shelves: Shelf[] = [];

  constructor(
    readonly width: number,
    readonly height: number,
  ) {}

  /** A free place of that size, or null. */
  take(width: number, height: number): Place | null {
    return this.takeOn(width, height, SNUG) ?? this.takeAbove(width, height) ?? this.takeOn(width, height, 0);
  }

  give(place: Place): void {
    const places = this.shelves.find(({ y }) => y === place.y)!.places;
    places.splice(places.indexOf(place), 1);
    while (this.shelves.at(-1)?.places.length === 0) this.shelves.pop();
  }

  private takeOn(width: number, height: number, snug: number): Place | null {
    for (const shelf of this.shelves) {
      if (height > shelf.height || height < shelf.height * snug) continue;
      let x = 0;
      let at = 0;
      for (; at < shelf.places.length && shelf.places[at].x - x < width; at++) {
        x = shelf.places[at].x + shelf.places[at].width;
      }
      if (x + width > this.width) continue;
      const place = { x, y: shelf.y, width, height };
      shelf.places.splice(at, 0, place);
      return place;
    }
    return null;
  }

  private takeAbove(width: number, height: number): Place | null {
    const last = this.shelves.at(-1);
    const y = last ? last.y + last.height : 0;
    if (width > this.width || y + height > this.height) return null;
    const place = { x: 0, y, width, height };
    this.shelves.push({ y, height, places: [place] });
    return place;
  }
}
