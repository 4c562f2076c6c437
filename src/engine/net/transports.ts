import { fetchTransport } from './fetchTransport';

export interface HttpRequest {
  url: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer>;
  /** `no-store` bypasses all caches, and `reload` also replaces what they hold. */
  cache?: 'no-store' | 'reload';
}

/** The callbacks of a transport. */
export interface TransportCallbacks {
  /** Something arrived, but not yet all. */
  progress(): void;
  end(reply: ArrayBuffer): void;
  fail(reason: unknown): void;
}

/** The part of a browser's WebSocket that is used here. */
export interface WebSocketLike {
  binaryType: string;
  readonly readyState: number;
  onopen: (() => void) | null;
  onmessage: ((event: { data: unknown }) => void) | null;
  onclose: (() => void) | null;
  onerror: ((event: unknown) => void) | null;
  send(data: ArrayBuffer): void;
  close(): void;
}

/** The transports. A host without fetch or WebSocket replaces them. */
export const transports = {
  /** Runs one request, and returns a function that aborts it. */
  request: fetchTransport as (exchange: HttpRequest, outcome: TransportCallbacks) => () => void,
  socket: (url: string): WebSocketLike => new WebSocket(url) as WebSocketLike,
};
