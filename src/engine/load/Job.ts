import type { HttpRequest } from '../net/transports';
import { addresses } from './addresses';
import { type Download, downloads } from './downloads';

/** The loading of one resource, which may take several files. */
export class Job {
  #urgent: boolean;
  readonly #downloads: Download[] = [];
  #withdrawn = false;
  /** Whether a file did not arrive at all. */
  hasFailed = false;
  /** How to use the browser's cache. */
  cache: HttpRequest['cache'];

  constructor(urgent: boolean) {
    this.#urgent = urgent;
  }

  /** Urgent jobs come before prefetches. */
  get urgent(): boolean {
    return this.#urgent;
  }
  set urgent(urgent: boolean) {
    this.#urgent = urgent;
    for (const download of this.#downloads) download.urgent = urgent;
  }

  /** Downloads a file. After the job is cancelled, the promise never settles. */
  download(address: string, cache = this.cache): Promise<ArrayBuffer> {
    if (this.#withdrawn) return new Promise(() => {});
    const download = downloads.start(addresses.url(address), this.#urgent, cache);
    this.#downloads.push(download);
    download.reply.catch(() => {
      this.hasFailed = true;
    });
    return download.reply;
  }

  withdraw(): void {
    this.#withdrawn = true;
    for (const download of this.#downloads) downloads.withdraw(download);
  }
}
