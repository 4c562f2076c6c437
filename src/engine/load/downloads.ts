import { Call } from '../net/Call';
import { timers } from '../time';

/** A file on its way. It is settled once, and never after it was withdrawn. */
export class Download {
  readonly reply: Promise<ArrayBuffer>;
  tries = 0;
  call: Call | null = null;
  arrive!: (reply: ArrayBuffer) => void;
  fail!: (reason: unknown) => void;

  constructor(
    readonly url: string,
    public urgent: boolean,
    readonly fresh: boolean,
  ) {
    this.reply = new Promise((arrive, fail) => {
      this.arrive = arrive;
      this.fail = fail;
    });
  }
}

/** Brings files, a few at a time, the urgent ones first, and tries again when one fails. */
export const downloads = {
  /** So many at once. */
  most: 6,
  /** So often is a failed one tried again, after a pause in milliseconds. */
  retries: 5,
  retryDelay: 200,
  /** A try that brings nothing for so long has failed. */
  patience: 15_000,

  start(url: string, urgent = true, fresh = false): Download {
    const download = new Download(url, urgent, fresh);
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

function next(): void {
  while (waiting.size && running.size < downloads.most) run(first());
}

function first(): Download {
  for (const download of waiting) if (download.urgent) return download;
  return waiting.values().next().value!;
}

function run(download: Download): void {
  waiting.delete(download);
  running.add(download);
  download.tries++;
  const { url, fresh } = download;
  download.call = new Call({ url, fresh }, { limit: downloads.patience, renewed: true }, (reply, reason) => {
    running.delete(download);
    if (reply) download.arrive(reply);
    else if (download.tries > downloads.retries) download.fail(reason);
    else timers.once(downloads.retryDelay, download, again, [download]);
    next();
  });
}

function again(download: Download): void {
  waiting.add(download);
  next();
}
