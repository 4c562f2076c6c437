import { TeamNoticeItem } from '#app/view/team/TeamNoticeItem';
import { GameConst } from '#client/GameConst';
import { R } from '#core/R';
import { Node, Pool, Script } from '#engine';
import type { GChatMsg } from '#formats/messages/chat';
import { LANES, Lanes } from './Lanes';

const POOL = 'TeamNoticeItem';
const TOP = 200;
const TOP_WITH_NOTCH = 260;
/** The team's places and the bottom bar stay free. */
const FREE_BELOW = 428 + 127;
const PIXELS_PER_FRAME = 3;

/** Lets the dungeon team's chat lines fly across the top layer. It runs while the player is in a team. */
export class TeamChatNotice extends Script {
  private readonly lanes = new Lanes();
  private box: Node | null = null;

  static get running(): TeamChatNotice | undefined {
    return R.app.topLayer.getScript(TeamChatNotice) ?? undefined;
  }

  static setRunning(isRunning: boolean): void {
    const { running } = TeamChatNotice;
    if (running && !isRunning) R.app.topLayer.removeScript(running);
    if (isRunning && !running) R.app.topLayer.addScript(TeamChatNotice);
  }

  updateChat(msg: GChatMsg): void {
    this.box ??= this.owner.addChild(Object.assign(new Node(), { mouseEnabled: false }));
    const { width, height } = R.app.stage;
    const startY = GameConst.isIphoneX ? TOP_WITH_NOTCH : TOP;
    const itemHeight = (height - FREE_BELOW - startY) / LANES;
    const random = Math.random();
    const notice = this.box.addChild(Pool.take(POOL, () => new TeamNoticeItem()));
    notice.moveTo(width, startY + itemHeight * (random + this.lanes.choose(random))).setInfo(msg);
  }

  setChatVisible(isVisible: boolean): void {
    if (this.box) this.box.visible = isVisible;
  }

  override onUpdate(): void {
    for (const notice of [...(this.box?.children ?? [])]) {
      notice.x -= PIXELS_PER_FRAME;
      if (notice.x + notice.width <= 0) Pool.give(POOL, notice);
    }
  }

  override onDestroy(): void {
    this.box?.destroy();
  }
}
