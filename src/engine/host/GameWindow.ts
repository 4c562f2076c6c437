import type { Size } from '../base/geometry';
import type { Store } from '../base/storage';

/** What a host that has no page gives the game in its place. Points and sizes are the host's own pixels. */
export interface GameWindow {
  /** Covers the whole window, which stands upright. */
  readonly canvas: OffscreenCanvas;
  readonly store: Store;
  size(): Size & { pixelRatio: number };
  /** From now on the host tells what happens. */
  listen(ears: WindowEars): void;
  /** Lets the player type into a field of the host. Asked for again, the field of before closes without a word. */
  openField(field: Field, typed: (text: string, isDone: boolean) => void): void;
  closeField(): void;
  /** Starts the whole game anew. */
  restart(): void;
  /** Without it the game is silent. */
  openSound?(): AudioContext | null;
}

export interface Field {
  text: string;
  /** The most characters; 0 is no limit. */
  maxChars: number;
  multiline: boolean;
  password: boolean;
  digitsOnly: boolean;
}

export interface WindowEars {
  resized(): void;
  /** The device is short of memory. */
  crowded(): void;
  turned(isHidden: boolean): void;
  /** The first finger, or the mouse. */
  down(x: number, y: number): void;
  moved(x: number, y: number): void;
  up(x: number, y: number): void;
  /** The press ended without a release. */
  left(): void;
}
