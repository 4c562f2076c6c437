import { Node } from '#engine';
import { CSocket } from '../net/CSocket';
import { Heartbeat } from '../net/Heartbeat';
import { OpeningRequests } from '../net/OpeningRequests';
import { RequestGuard } from '../net/RequestGuard';
import { ServiceBuilder } from '../net/ServiceBuilder';
import { R } from '../R';
import { refresh } from './refresh';
import { ViewMgr } from './ViewMgr';

/** Brings the open screens up to date after the client may have missed something. */
export class ScreenUpdate {
  /** Lists keep their scroll position meanwhile, also where a screen sets its items anew. */
  static isRunning = false;
  /**
   * While the requests that an update sends are answered. What they ask for may have ended (a guild, a team, an
   * activity) or be done already. The player has asked for nothing, and need not hear of a refusal.
   */
  static isRepeating = false;

  /** A reconnect begins it before `start`: the server sends all state again. */
  static begin(): void {
    ScreenUpdate.isRunning = true;
  }

  /** At its end, and when the connection breaks. */
  static end(): void {
    ScreenUpdate.isRunning = ScreenUpdate.isRepeating = false;
  }

  /** Leaves out the many requests of entering the game: refusals may come in a row. */
  static ofScreens(): void {
    ScreenUpdate.start(OpeningRequests.all(component => component instanceof Node && component !== R.app.menu));
  }

  /** Repeats requests of the open screens. The top one is redrawn afterwards, the others when they are uncovered. */
  static start(requests = OpeningRequests.all()): void {
    // The reconnect will start it.
    if (!CSocket.ins.isConnected()) return;
    ScreenUpdate.begin();
    ScreenUpdate.beginRepeating();
    for (const message of requests) ServiceBuilder.sendMessage(message);
    // Twice: an answer may cause another request.
    ScreenUpdate.afterAnswers(() => {
      ScreenUpdate.isRepeating = false;
      ScreenUpdate.afterAnswers(ScreenUpdate.redraw);
    });
  }

  /** The answers to the player's own requests come first. */
  private static beginRepeating(): void {
    Heartbeat.afterAnswers({}, () => (ScreenUpdate.isRepeating = true));
  }

  private static redraw(): void {
    // A screen may repeat a request whose answer was lost.
    ScreenUpdate.beginRepeating();
    try {
      // Screens forget what was chosen for a request that may have been carried out.
      RequestGuard.onCaughtUp();
      if (ViewMgr.view) refresh(ViewMgr.view);
    } finally {
      // It may have sent requests, too.
      ScreenUpdate.afterAnswers(ScreenUpdate.end);
    }
  }

  private static afterAnswers(next: () => void): void {
    Heartbeat.afterAnswers(ScreenUpdate, next);
  }
}
