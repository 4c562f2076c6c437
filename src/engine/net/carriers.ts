import { overFetch } from './overFetch';

/** What is asked of a server. */
export interface Exchange {
  url: string;
  method?: 'GET' | 'POST';
  headers?: Record<string, string>;
  body?: string | Uint8Array<ArrayBuffer>;
  /** Past every cache. */
  fresh?: boolean;
}

/** Where a carrier reports to. */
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

/** How this host reaches servers. A host without fetch or WebSocket puts its own ways here. */
export const carriers = {
  /** Carries out one exchange; what it returns gives it up. */
  exchange: overFetch as (exchange: Exchange, outcome: Outcome) => () => void,
  link: (url: string): Link => new WebSocket(url) as Link,
};
