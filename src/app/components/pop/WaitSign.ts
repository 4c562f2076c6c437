import { LoadCtrl } from '#client/LoadCtrl';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Image } from '#engine';
import { SRotation } from '#script/SRotation';

const TURN_MS = 900;

/** The spinner shown while waiting for the server. Touches pass through it. */
export class WaitSign {
  private static ring: Image | null = null;

  static show(on: boolean): void {
    // The loading screen has its own progress display.
    const isShown = on && !LoadCtrl.view;
    if (!isShown) {
      WaitSign.ring?.destroy();
      WaitSign.ring = null;
    } else WaitSign.ring ??= makeRing();
  }
}

function makeRing(): Image {
  const ring = R.app.topLayer.addChild(new Image(PathMgr.getComUiPath('com_wait')));
  const { width, height } = R.app.stage;
  ring.anchor(0.5, 0.5);
  ring.moveTo(width / 2, height / 2);
  ring.addScript(SRotation).duration = TURN_MS;
  return ring;
}
