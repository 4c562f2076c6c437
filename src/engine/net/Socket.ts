import { toUtf8 } from '../base/Bytes';
import { Events } from '../base/Events';
import { later } from '../time';
import { transports, type WebSocketLike } from './transports';

const OPEN = 1;

/**
 * A connection that carries bytes both ways, each message whole.
 *
 * Events: `open`; `message` with its bytes; `close`; `error` with the reason, which a `close` may follow.
 */
export class Socket extends Events {
  #link: WebSocketLike | null = null;

  /** Closes an earlier connection without events. */
  connect(url: string): void {
    this.#leave();
    let link: WebSocketLike;
    try {
      link = transports.socket(url);
    } catch (reason) {
      // The browser refused the address, such as ws:// from an https page.
      later.call(this, this.emit, ['error', reason]);
      return;
    }
    this.#link = link;
    link.binaryType = 'arraybuffer';
    link.onopen = () => this.emit('open');
    link.onmessage = ({ data }) => {
      this.emit('message', typeof data === 'string' ? toUtf8(data) : new Uint8Array(data as ArrayBuffer));
    };
    link.onclose = () => this.emit('close');
    link.onerror = reason => this.emit('error', reason);
  }

  get isOpen(): boolean {
    return this.#link?.readyState === OPEN;
  }

  /** False, and nothing sent, while the connection is not open. */
  send(bytes: Uint8Array): boolean {
    if (!this.isOpen) return false;
    // Mini-game hosts send no views, and the buffer may be longer.
    this.#link!.send(bytes.slice().buffer);
    return true;
  }

  /** `close` is still reported to all listeners. */
  close(): void {
    this.#link?.close();
  }

  #leave(): void {
    const link = this.#link;
    this.#link = null;
    later.clearAll(this);
    if (!link) return;
    link.onopen = link.onmessage = link.onclose = link.onerror = null;
    link.close();
  }
}
