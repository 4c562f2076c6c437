import { nextId } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { ServiceBuilder } from '../net/ServiceBuilder';
import { ports } from '../ports';
import { ViewMgr } from './ViewMgr';

/** Heartbeats to wait for: an answer may cause another request. */
const ROUNDS = 2;

/** Brings the open screens up to date after the client may have missed something. */
export class ScreenUpdate {
  static readonly hashCode = nextId();

  /** Repeats the requests of the open screens. The top one is redrawn afterwards, the others when they are uncovered. */
  static start(): void {
    ServiceBuilder.repeatOpeningRequests();
    ScreenUpdate.awaitAnswers(ROUNDS);
  }

  /** The server answers in order, so the answer to a heartbeat follows all others. */
  private static awaitAnswers(rounds: number): void {
    const next = () => (rounds > 1 ? ScreenUpdate.awaitAnswers(rounds - 1) : ViewMgr.view?.onRefresh());
    ServiceBuilder.registerProxy(ProtoDef.onHeartbeat, next, ScreenUpdate, undefined, true);
    ports.heartbeat.beat();
  }
}
