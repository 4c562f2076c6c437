import type { Message } from './message';
import { RequestGuard } from './RequestGuard';

/**
 * The requests that each component on the stage sent while it was created or selected. They ask for what it shows, so
 * they are repeated after a reconnect: answers and pushes may have been lost with the connection.
 */
export class OpeningRequests {
  private static readonly sent = new Map<object, Map<string, Message>>();
  private static current: object | null = null;

  /** Runs a hook that creates or shows a component, and remembers what that requests. */
  static during(component: object, hook: () => void): void {
    OpeningRequests.run(component, hook);
  }

  /**
   * Sends requests that are not repeated, though a component sends them as it opens: they change something, or depend
   * on what the player has chosen since.
   */
  static sendOnce(send: () => void): void {
    OpeningRequests.run(null, send);
  }

  private static run(component: object | null, hook: () => void): void {
    const outer = OpeningRequests.current;
    OpeningRequests.current = component;
    try {
      hook();
    } finally {
      OpeningRequests.current = outer;
    }
  }

  /** Called for each request. One that is guarded as paying is never repeated. */
  static note(message: Message): void {
    const { current, sent } = OpeningRequests;
    if (!current || RequestGuard.isPaying(Number(message.protocol))) return;
    const requests = sent.get(current) ?? new Map();
    sent.set(current, requests.set(JSON.stringify(message), { ...message }));
  }

  static forget(component: object): void {
    OpeningRequests.sent.delete(component);
  }

  /** Each request once, also when several components sent it. */
  static all(): Message[] {
    const requests = new Map([...OpeningRequests.sent.values()].flatMap(list => [...list]));
    return [...requests.values()].map(message => ({ ...message }));
  }
}
