import type { Field, FieldEvent } from '#engine/host/GameWindow';

/** The mini-game runs in a worker, and reaches the page through these messages. */
export interface Window {
  width: number;
  height: number;
  pixelRatio: number;
  /** Where the host's own buttons end. */
  top: number;
}

export interface Start extends Window {
  canvas: OffscreenCanvas;
  stored: [key: string, text: string][];
  /** What the game is opened with, such as the keys of a shared link. */
  query: Record<string, string>;
}

/** From the page to the game. */
export type ToGame =
  | ['start', Start]
  | ['resized', Window]
  | ['turned', boolean]
  | ['down' | 'moved' | 'up', number, number]
  | ['left']
  | ['typed', string, FieldEvent]
  | ['answer', number, boolean];

/** From the game to the page. */
export type ToPage =
  | ['ask', number, string, (readonly string[])?]
  | ['loading', string | null]
  | ['store', string, string | null]
  | ['openField', Field]
  | ['closeField']
  | ['restart'];
