import { timeouts, timers } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { sayError } from '../common/log';
import { Heartbeat } from './Heartbeat';

const REPLY_TIMEOUT_MS = 10_000;

export interface GuardOptions<Field = string> {
  /** The id that answers the request, where it is not the request's own; or several, of which one comes. */
  reply?: ProtoDef | readonly ProtoDef[];
  /** For a reply that the server also sends unasked: whether this one answers the player. */
  isOwnReply?: (body: never) => boolean;
  /** Each tap is meant to pay (the hero's level-up): requests are counted, but never held back. */
  repeats?: boolean;
  /** What a request is about, as a field's name or a function: only a second one about the same is held back. */
  about?: Field | ((fields: never) => unknown);
  /** Changes nothing, so it is repeated after a reconnect like a request without a guard. */
  isQuery?: boolean;
}

/** Why a wait ended without a reply. */
export type NoReplyReason = 'refused' | 'disconnected' | 'timeout';

/** `waiting` when the request goes out; any other value is how the wait ended. */
export type RequestState = 'waiting' | 'answered' | NoReplyReason;

interface Sent {
  /** The window that has sent it. */
  readonly sender?: Follower;
  /** What `about` tells of it. */
  readonly subject: unknown;
}

interface Guarded extends Required<GuardOptions> {
  readonly id: ProtoDef;
  /** Requests that are not answered yet, in the order in which their answers come. */
  readonly pending: Sent[];
  /** How many of them, from the first, the latest refusal may have meant. */
  doubtful: number;
  /** Those whose answers were lost, until the client has caught up: the server may have carried them out. */
  readonly lost: Sent[];
}

interface Watcher {
  readonly id: ProtoDef;
  readonly owner: object;
  readonly onChange: (state: RequestState) => void;
}

/** `isLost`: the reply never came, so the request may not have been carried out. */
export type DoneCallback = (isLost: boolean) => void;

interface Follower {
  readonly id: ProtoDef;
  readonly owner: object;
  readonly callback: DoneCallback;
  /** A window that is open to send the request. It is not called for those of another window. */
  readonly isSender: boolean;
}

/**
 * Prevents paying twice. While a guarded request is unanswered, no other of that id is sent (with `about`, none about
 * the same). The wait ends with the reply, a bare success (100002) or a refusal (100001). After a lost connection or 10 s
 * without a reply the server may have carried the request out, so the wait goes on until the client has caught up.
 *
 * A refusal does not name its request. A heartbeat follows it: what was sent before and is still unanswered when that
 * returns, was refused.
 *
 * Models name their ids with `AModel.addGuard`. Views use `dimWhileWaiting`, `onNoReply` and `whenDone` of `AComponent`.
 */
export class RequestGuard {
  private static readonly guarded = new Map<ProtoDef, Guarded>();
  private static readonly watchers = new Set<Watcher>();
  private static readonly followers = new Set<Follower>();
  /** Who is told once the handlers of a reply have run. */
  private static readonly answered: Follower[] = [];
  /** Called when a request that may have changed something ends without a reply. */
  static onNoReply: (reason: NoReplyReason) => void = () => {};

  static add(id: ProtoDef, options: GuardOptions = {}): void {
    const defaults = { reply: id, isOwnReply: () => true, repeats: false, about: '', isQuery: false };
    RequestGuard.guarded.set(id, { ...defaults, ...options, id, pending: [], doubtful: 0, lost: [] });
  }

  /** Whether a request of that id may pay or change something. */
  static isPaying(id: ProtoDef): boolean {
    return RequestGuard.guarded.get(id)?.isQuery === false;
  }

  /** How many requests of a guarded id are unanswered, or were until the client has caught up after a lost answer. */
  static countWaiting(id: ProtoDef): number {
    const { pending = [], lost = [] } = RequestGuard.guarded.get(id) ?? {};
    return pending.length + lost.length;
  }

  /** Each request that may have paid or changed something of which the client doesn't know yet. */
  static get waiting(): readonly object[] {
    const paying = [...RequestGuard.guarded.values()].filter(({ isQuery }) => !isQuery);
    return paying.flatMap(({ pending, lost }) => [...pending, ...lost]);
  }

  /** Whether a request of any of these ids is unanswered. */
  static isWaiting(...ids: readonly ProtoDef[]): boolean {
    return ids.some(id => RequestGuard.countWaiting(id) > 0);
  }

  /** Reports every change of a guarded request until `unwatch`. The end of a wait comes before the reply's handler. */
  static watch(id: ProtoDef, owner: object, onChange: (state: RequestState) => void): void {
    RequestGuard.watchers.add({ id, owner, onChange });
  }

  /** Calls back, until `unwatch`, whenever a guarded request ends without a reply. */
  static whenNoReply(id: ProtoDef, owner: object, callback: (reason: NoReplyReason) => void): void {
    RequestGuard.watch(id, owner, state => {
      if (state !== 'waiting' && state !== 'answered') callback(state);
    });
  }

  /**
   * Calls back, until `unwatch`, whenever a guarded request is done: after its reply was handled or, if that was lost,
   * as soon as the client has caught up. A refused request is not done.
   *
   * `isSender` is for a window that is open to send the request. Of several, the one that opened last sends it, and only
   * that one is called.
   */
  static whenDone(id: ProtoDef, owner: object, callback: DoneCallback, isSender = false): void {
    if (!RequestGuard.guarded.has(id)) sayError('only a guarded request tells when it is done', id);
    RequestGuard.followers.add({ id, owner, callback, isSender });
  }

  static unwatch(owner: object): void {
    for (const set of [RequestGuard.watchers, RequestGuard.followers] as Set<{ owner: object }>[])
      for (const entry of set) if (entry.owner === owner) set.delete(entry);
  }

  // --- Called by the dispatcher --------------------------------------------------------------

  /** Starts the wait for a request. False when the request must not be sent. */
  static admit(id: ProtoDef, isConnected: boolean, fields: object = {}): boolean {
    const request = RequestGuard.guarded.get(id);
    if (!request) return true;
    const { about } = request;
    const subject = typeof about === 'string' ? (fields as Record<string, unknown>)[about] : about(fields as never);
    const holds = (others: readonly Sent[]) => !request.repeats && others.some(other => other.subject === subject);
    if (holds(request.pending)) return false;
    const isSent = isConnected && !holds(request.lost);
    const sender = [...RequestGuard.followers].findLast(follower => follower.id === id && follower.isSender);
    const sent = { sender, subject };
    request.pending.push(sent);
    // Report a request that is not sent in the next step: the caller may lock its screen after sending.
    if (isSent) timeouts.once(REPLY_TIMEOUT_MS, request, RequestGuard.end, [request, 'timeout']);
    else timers.frameOnce(1, sent, RequestGuard.drop, [request, sent]);
    RequestGuard.report(id, 'waiting');
    return isSent;
  }

  /** Ends the waits that a message, or an event of the connection, settles. */
  static settle(id: ProtoDef, body: unknown): void {
    const waiting = [...RequestGuard.guarded.values()].filter(request => request.pending.length);
    if (id === ProtoDef.onErrorResq && waiting.length) RequestGuard.findRefused(waiting);
    for (const request of waiting) {
      const state = outcomeOf(request, id, body);
      if (state === 'answered' && request.pending.length > 1) {
        // After a refusal, this may be the answer to any of the doubtful ones.
        const answered = request.pending.slice(0, request.doubtful || 1);
        RequestGuard.answered.push(...RequestGuard.followersOf(request.id, answered));
        request.pending.shift();
        request.doubtful = Math.max(0, request.doubtful - 1);
      } else if (state) RequestGuard.end(request, state);
    }
  }

  /** The message given to `settle` has been handled. */
  static onHandled(): void {
    RequestGuard.finish(RequestGuard.answered.splice(0), false);
  }

  // --- Called by the update of the open screens, and after a login -----------------------------

  /** The stores know what lost replies would have told. */
  static onCaughtUp(): void {
    const requests = [...RequestGuard.guarded.values()].filter(({ lost }) => lost.length);
    const due = requests.flatMap(({ id, lost }) => RequestGuard.followersOf(id, lost.splice(0)));
    RequestGuard.finish(due, true);
  }

  /** Who is told that these requests of an id are done. */
  private static followersOf(id: ProtoDef, done: readonly Sent[]): Follower[] {
    return [...RequestGuard.followers].filter(
      follower => follower.id === id && (!follower.isSender || done.some(({ sender }) => sender === follower)),
    );
  }

  /** A screen that fails must not keep the others from being told. */
  private static finish(followers: readonly Follower[], isLost: boolean): void {
    for (const follower of followers) {
      if (!RequestGuard.followers.has(follower)) continue;
      try {
        follower.callback(isLost);
      } catch (reason) {
        sayError('a screen failed after its request', follower.id, reason);
      }
    }
  }

  private static findRefused(waiting: readonly Guarded[]): void {
    for (const request of waiting) request.doubtful = request.pending.length;
    Heartbeat.afterAnswers(RequestGuard, RequestGuard.endRefused);
  }

  private static endRefused(): void {
    for (const request of RequestGuard.guarded.values())
      if (request.doubtful) RequestGuard.end(request, 'refused', request.doubtful);
  }

  /** It was never sent. */
  private static drop(request: Guarded, unsent: Sent): void {
    const index = request.pending.indexOf(unsent);
    if (index < 0) return;
    request.pending.splice(index, 1);
    RequestGuard.report(request.id, 'disconnected');
  }

  /** Ends the first `count` waits. Those for later requests go on. */
  private static end(request: Guarded, state: RequestState, count = request.pending.length): void {
    const ended = request.pending.splice(0, count);
    request.doubtful = 0;
    if (!request.pending.length) timeouts.clear(request, RequestGuard.end);
    if (state === 'answered') RequestGuard.answered.push(...RequestGuard.followersOf(request.id, ended));
    // A query is only repeated.
    else if (state !== 'refused' && !request.isQuery) request.lost.push(...ended);
    RequestGuard.report(request.id, state);
    if (state !== 'answered' && state !== 'waiting' && !request.isQuery) RequestGuard.onNoReply(state);
  }

  private static report(id: ProtoDef, state: RequestState): void {
    for (const watcher of [...RequestGuard.watchers])
      if (watcher.id === id && RequestGuard.watchers.has(watcher)) watcher.onChange(state);
  }
}

function outcomeOf(request: Guarded, message: ProtoDef, body: unknown): RequestState | null {
  if ([request.reply].flat().includes(message)) return request.isOwnReply(body as never) ? 'answered' : null;
  switch (message) {
    case ProtoDef.onSuccessResq:
      return (body as { protocal?: number } | undefined)?.protocal === request.id ? 'answered' : null;
    case ProtoDef.onConnectedClose:
    case ProtoDef.onConnectedError:
      return 'disconnected';
    default:
      return null;
  }
}
