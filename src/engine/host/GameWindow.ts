import type { Size } from '../base/geometry';

/** The window interface of a host without a DOM. Points and sizes are in the host's pixels. */
export interface GameWindow {
  /** Covers the whole window, in portrait. */
  readonly canvas: OffscreenCanvas;
  /** `top`: how much of the upper edge the host's own buttons, and a camera above them, cover. */
  size(): Size & { pixelRatio: number; top?: number };
  /** Registers the listener for the host's events. */
  listen(listener: WindowListener): void;
  /** Opens the host's text field. A second call closes the previous field: its late events must be dropped. */
  openField(field: Field, typed: (text: string, event: FieldEvent) => void): void;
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

/** What the player did in the field: edited it, pressed the keyboard's "done" key, or closed the keyboard. */
export type FieldEvent = 'input' | 'enter' | 'blur';

export interface WindowListener {
  resized(): void;
  /** A low-memory warning. */
  crowded(): void;
  turned(isHidden: boolean): void;
  /** The first finger, or the mouse. */
  down(x: number, y: number): void;
  moved(x: number, y: number): void;
  up(x: number, y: number): void;
  /** The press ended without a release. */
  left(): void;
}
