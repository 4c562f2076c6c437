import { Call } from '../net/Call';
import type { HttpRequest } from '../net/transports';
import { clock, timers } from '../time';

/** A pending download. It settles once, and never after it is cancelled. */
export class Download {
  readonly reply: Promise<ArrayBuffer>;
  tries = 0;
  call: Call | null = null;
  /** When its own data came last, or the attempt began. */
  heard = 0;
  arrive!: (reply: ArrayBuffer) => void;
  fail!: (reason: unknown) => void;

  constructor(
    readonly url: string,
    public urgent: boolean,
    readonly cache?: HttpRequest['cache'],
  ) {
    this.reply = new Promise((arrive, fail) => {
      this.arrive = arrive;
      this.fail = fail;
    });
  }
}

const STALL_MS = 5000;

/** The download queue: a few at a time, urgent ones first, with retries. */
export const downloads = {
  /** The most parallel downloads. */
  most: 6,
  /** The number of retries, and the pause before each in milliseconds. */
  retries: 5,
  retryDelay: 200,
  /** An attempt fails after this many milliseconds in which no file brought any data. */
  timeoutMs: 15_000,
  /** The same for data of its own. On a slow line, servers send some files only after others. */
  longestTimeoutMs: 90_000,

  /** The number of files that are queued or loading. */
  get count(): number {
    return waiting.size + running.size;
  },

  /** Files are loading, but none has brought any data for a while. What can do without them goes on. */
  get isStalled(): boolean {
    return running.size > 0 && clock.now - lastData >= STALL_MS;
  },

  start(url: string, urgent = true, cache?: HttpRequest['cache']): Download {
    const download = new Download(url, urgent, cache);
    waiting.add(download);
    next();
    return download;
  },

  withdraw(download: Download): void {
    waiting.delete(download);
    running.delete(download);
    timers.clearAll(download);
    download.call?.giveUp();
    next();
  },
};

const waiting = new Set<Download>();
const running = new Set<Download>();
/** The game time at which data came last, or the first of the running downloads was tried first. */
let lastData = 0;

function next(): void {
  while (waiting.size && running.size < downloads.most) run(first());
}

function first(): Download {
  for (const download of waiting) if (download.urgent) return download;
  return waiting.values().next().value!;
}

function run(download: Download): void {
  waiting.delete(download);
  if (!running.size && !download.tries) lastData = clock.now;
  running.add(download);
  download.tries++;
  download.heard = clock.now;
  const { url, cache } = download;
  const timeout = { limit: downloads.timeoutMs, progress: () => onProgress(download) };
  download.call = new Call({ url, cache }, timeout, (reply, reason) => {
    running.delete(download);
    if (reply) {
      lastData = clock.now;
      download.arrive(reply);
    } else if (download.tries > downloads.retries) download.fail(reason);
    else timers.once(downloads.retryDelay, download, again, [download]);
    next();
  });
}

/** The line works, also for the files that have to wait for this one. */
function onProgress(download: Download): void {
  download.heard = lastData = clock.now;
  for (const { heard, call } of running) if (clock.now - heard < downloads.longestTimeoutMs) call?.renew();
}

function again(download: Download): void {
  waiting.add(download);
  next();
}
