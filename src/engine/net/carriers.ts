import { overFetch } from './overFetch';

/** An HTTP request. */
export interface Exchange {
  url: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer>;
  /** Bypasses all caches. */
  fresh?: boolean;
}

/** The callbacks of a transport. */
export interface Outcome {
  /** Something arrived, but not yet all. */
  progress(): void;
  end(reply: ArrayBuffer): void;
  fail(reason: unknown): void;
}

/** The part of a browser's WebSocket that is used here. */
export interface Link {
  binaryType: string;
  readonly readyState: number;
  onopen: (() => void) | null;
  onmessage: ((event: { data: unknown }) => void) | null;
  onclose: (() => void) | null;
  onerror: ((event: unknown) => void) | null;
  send(data: Uint8Array): void;
  close(): void;
}

/** The transports. A host without fetch or WebSocket replaces them. */
export const carriers = {
  /** Runs one request, and returns a function that aborts it. */
  exchange: overFetch as (exchange: Exchange, outcome: Outcome) => () => void,
  link: (url: string): Link => new WebSocket(url) as Link,
};
