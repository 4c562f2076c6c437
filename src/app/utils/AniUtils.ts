import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { type Callback, callBack, Skeleton } from '#engine';

let flash: Skeleton | null = null;
let waiting: Callback = null;

function makeFlash(): Skeleton {
  const light = R.app.topLayer.addChild(new Skeleton(PathMgr.getDragonbone('zhaohuan/whiteLight', false)));
  light.mouseEnabled = false;
  light.onLabel('eventName', light, () => {
    const done = waiting;
    waiting = null;
    callBack(done);
  });
  return light.on('stopped', light, () => {
    light.visible = false;
  });
}

/** The full-screen white flash at the start of a summon. */
export const AniUtils = {
  /** The handler runs once, when the flash is brightest. */
  showTopWhiteAni(done: Callback): void {
    waiting = done;
    if (!flash || flash.destroyed) flash = makeFlash();
    const { width, height } = R.app.stage;
    flash.moveTo(width / 2, height / 2);
    flash.visible = true;
    flash.play(0);
  },

  clearAnis(): void {
    flash?.destroy();
    flash = null;
    waiting = null;
  },
};
