import type { Message } from './message';
import { RequestGuard } from './RequestGuard';

const ONCE = {};

/**
 * The requests that each component on the stage sent while it was created or selected. They ask for what it shows, so
 * they are repeated after a reconnect, because answers and pushes may have been lost with the connection, and at
 * midnight, when attempts and limits begin anew.
 */
export class OpeningRequests {
  private static readonly sent = new Map<object, Map<string, Message>>();
  /** Those of components that have closed, as long as the outcome of a payment is unknown. */
  private static readonly closed = new Map<string, Message>();
  /** The last request of each id, of any sender. */
  private static readonly latest = new Map<number, Message>();
  private static current: object | null = null;
  private static isRecording = false;

  /** Runs a hook that creates or shows a component, and records the requests that it sends. */
  static during(component: object, hook: () => void): void {
    const outer = OpeningRequests.current;
    OpeningRequests.current = component;
    try {
      hook();
    } finally {
      OpeningRequests.current = outer;
    }
  }

  /**
   * Sends requests that are not repeated, though a component sends them, or others of the same id, as it opens: they
   * change something, or depend on what the player has chosen since.
   */
  static sendOnce(send: () => void): void {
    OpeningRequests.during(ONCE, send);
  }

  /** Sends requests for what a component shows. If that is known, they are only recorded. */
  static askUnless(known: unknown, ask: () => void): void {
    if (known) OpeningRequests.record(ask);
    else ask();
  }

  /** Records requests without sending them: what a component shows was requested before it opened. */
  static record(ask: () => void): void {
    OpeningRequests.isRecording = true;
    try {
      ask();
    } finally {
      OpeningRequests.isRecording = false;
    }
  }

  /** Called for each request. One that is guarded as paying is never repeated. False when it must not be sent now. */
  static note(message: Message): boolean {
    const { current, sent, closed, latest } = OpeningRequests;
    if (!RequestGuard.waiting.length) closed.clear();
    const id = Number(message.protocol);
    if (current === ONCE || RequestGuard.isPaying(id)) return true;
    latest.set(id, { ...message });
    if (!current) return !OpeningRequests.isRecording;
    const requests = sent.get(current) ?? new Map();
    sent.set(current, requests.set(JSON.stringify(message), { ...message }));
    return !OpeningRequests.isRecording;
  }

  /** The component may open again, and must then show what a payment has changed whose answer was lost. */
  static close(component: object): void {
    const { sent, closed } = OpeningRequests;
    for (const [key, request] of sent.get(component) ?? []) closed.set(key, request);
    OpeningRequests.forget(component);
  }

  /** What the component requests no longer exists. */
  static forget(component: object): void {
    const { sent, latest } = OpeningRequests;
    for (const [key, { protocol }] of sent.get(component) ?? []) {
      const id = Number(protocol);
      if (JSON.stringify(latest.get(id)) === key) latest.delete(id);
    }
    sent.delete(component);
  }

  /**
   * Each request once, also when several components sent it. Of each id the last request comes last, also if a tap sent
   * it: the player may have turned to another page, which shows the last reply.
   */
  static all(isWanted: (component: object) => boolean = () => true): Message[] {
    const wanted = [...OpeningRequests.sent].filter(([component]) => isWanted(component));
    const closed = RequestGuard.waiting.length ? OpeningRequests.closed : [];
    const requests = new Map([...closed, ...wanted.flatMap(([, list]) => [...list])]);
    for (const { protocol } of [...requests.values()]) {
      const last = OpeningRequests.latest.get(Number(protocol));
      if (!last) continue;
      const key = JSON.stringify(last);
      requests.delete(key);
      requests.set(key, last);
    }
    return [...requests.values()].map(message => ({ ...message }));
  }
}
