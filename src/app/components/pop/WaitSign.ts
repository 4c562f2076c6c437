import { LoadCtrl } from '#client/LoadCtrl';
import { R } from '#core/R';
import { SRotation } from '#core/script/SRotation';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, Label, Node } from '#engine';

const TURN_MS = 900;
const STRIP = { width: 498, height: 60, top: 60 };

/** The spinner shown while waiting for the server, with a text where the wait has a reason. Touches pass through it. */
export class WaitSign extends Node {
  private static shown: WaitSign | null = null;

  static show(on: boolean, text = ''): void {
    // The loading screen has its own progress display.
    if (!on || LoadCtrl.view) {
      WaitSign.shown?.destroy();
      WaitSign.shown = null;
      return;
    }
    WaitSign.shown ??= R.app.topLayer.addChild(new WaitSign());
    WaitSign.shown.explain(text);
  }

  private readonly strip = this.addChild(new Image(PathMgr.getComUiPath('com_msTtip_bg')));
  private readonly caption = this.strip.addChild(new Label());

  constructor() {
    super();
    const { width, height } = R.app.stage;
    this.moveTo(width / 2, height / 2);
    this.mouseEnabled = false;
    const ring = this.addChild(new Image(PathMgr.getComUiPath('com_wait')));
    ATools.setAnchorCenter(ring);
    ring.addScript(SRotation).duration = TURN_MS;
    this.strip.slice = '0,230,0,230';
    this.strip.resize(STRIP.width, STRIP.height).moveTo(-STRIP.width / 2, STRIP.top);
    Object.assign(this.caption, { fontSize: 28, color: '#ffffff', centerX: 0, centerY: 0 });
  }

  private explain(text: string): void {
    this.strip.visible = text !== '';
    this.caption.text = text;
  }
}
