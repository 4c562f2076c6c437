import { ProtoDef } from '#enums/ProtoDef';
import { ports } from '../ports';

interface Wait {
  /** How many answers to heartbeats must still come. */
  answers: number;
  readonly callback: () => void;
}

/** Tells when everything is answered: the server answers in order, so the answer to a heartbeat follows all others. */
export class Heartbeat {
  /** Heartbeats sent and not answered yet. */
  private static pending = 0;
  private static readonly waits = new Map<object, Wait>();

  /**
   * Calls back once everything sent so far is answered, or never, if the connection is lost before. Each owner has one
   * such wait: a new one replaces it.
   */
  static afterAnswers(owner: object, callback: () => void): void {
    Heartbeat.waits.set(owner, { answers: Heartbeat.pending + 1, callback });
    ports.heartbeat.beat();
  }

  // --- Called by the dispatcher --------------------------------------------------------------

  static onSent(id: number): void {
    if (id === ProtoDef.onHeartbeat) Heartbeat.pending++;
  }

  static onReceived(id: number): void {
    if (id === ProtoDef.onHeartbeat) Heartbeat.answered();
    // A server need not answer those that were sent before the login.
    if (id === ProtoDef.onLogin) Heartbeat.pending = 0;
    if (id !== ProtoDef.onConnectedClose && id !== ProtoDef.onConnectedError) return;
    Heartbeat.pending = 0;
    Heartbeat.waits.clear();
  }

  private static answered(): void {
    const { waits } = Heartbeat;
    Heartbeat.pending = Math.max(0, Heartbeat.pending - 1);
    const due = [...waits].filter(([, wait]) => --wait.answers <= 0);
    for (const [owner, wait] of due) {
      if (waits.get(owner) !== wait) continue;
      waits.delete(owner);
      wait.callback();
    }
  }
}
