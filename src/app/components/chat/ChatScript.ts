import { ChatData } from '#app/data/ChatData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { AppConst } from '#core/common/AppConst';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp, Image, type Point, type Pointer, Script } from '#engine';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { MsgTips } from '../pop/MsgTips';

const SIZE = 88;
/** The distance at which a press becomes a drag. */
const DRAG_DISTANCE = SIZE / 2;

/** A floating button: a finger drags it to either side of the screen, a tap opens the chat. */
export class ChatScript extends Script {
  /** Keeps following the pointer outside the button. */
  override listensToStage = true;
  /** Where the press began. */
  private sp: Point | null = null;
  private isMoving = false;

  static setShow(shown = true): void {
    const button = R.app.topLayer.childNamed('chatBtn');
    if (button) button.visible = shown;
  }

  override onAwake(): void {
    this.owner.resize(SIZE, SIZE);
    ATools.setAnchorCenter(this.owner);
    // The system may cancel the touch during a drag.
    R.app.stage.on('out', this, this.onStageUp).on('resize', this, this.onStageResize);
  }

  override onDestroy(): void {
    R.app.stage.offAll(this);
  }

  override onDown({ x, y }: Pointer): void {
    this.sp = { x, y };
    this.isMoving = false;
  }

  override onStageMove({ x, y }: Pointer): void {
    if (!this.sp) return;
    this.isMoving ||= Math.abs(x - this.sp.x) >= DRAG_DISTANCE || Math.abs(y - this.sp.y) >= DRAG_DISTANCE;
    if (!this.isMoving) return;
    this.onDragged();
    this.place(x, y);
  }

  /** From now on the button stands where the player wants it. */
  protected onDragged(): void {
    ChatData.isIconMoved = true;
  }

  /** A phone that is unfolded has a lower stage. */
  private onStageResize(): void {
    this.place(this.owner.x, this.owner.y);
  }

  private place(x: number, y: number): void {
    const { width, height } = R.app.stage;
    const top = AppConst.MenuTopH + DRAG_DISTANCE;
    const bottom = height - AppConst.MenuBottomH - DRAG_DISTANCE;
    this.owner.moveTo(clamp(DRAG_DISTANCE, width - DRAG_DISTANCE, x), clamp(top, bottom, y));
  }

  override onStageUp({ x }: Pointer): void {
    const { width } = R.app.stage;
    if (this.sp && this.isMoving) this.owner.x = x >= width / 2 ? width - DRAG_DISTANCE : DRAG_DISTANCE;
    this.sp = null;
  }

  /** A finger that dragged the button opens nothing. */
  override onClick(): void {
    if (!this.isMoving) this.open();
  }

  protected open(): void {
    if (ports.guide.isForceGuide) {
      MsgTips.tipsError2Tag(1220502);
      return;
    }
    const { isInTeam } = TeamCopyData;
    R.notifyView(EEvent.chat_OpenChatView, {
      type: isInTeam ? ChatType.Team : (ChatData.mentionedIn ?? ChatType.World),
    });
  }
}

/** The button's picture sticks out from the right side, or mirrored from the left one. */
class Leaning extends Script {
  override onUpdate(): void {
    this.owner.scaleX = this.owner.x < R.app.stage.width / 2 ? -1 : 1;
  }
}
/** What is beside that picture belongs to the screen below. */
const HIT = { x: 28, y: 0, width: SIZE - 28, height: SIZE };

/** The button above all screens, with its mark for what is new. */
export function floatingChat(): Image {
  const button = new Image(PathMgr.getComMainPath('chatBtn'));
  const mark = button.addChild(new Image(PathMgr.getComMainPath('com_red')));
  Object.assign(mark, { name: 'cRed', right: 0, top: 0, visible: false });
  button.name = 'chatBtn';
  button.hitArea = HIT;
  button.addScript(ChatScript);
  button.addScript(Leaning);
  return button.moveTo(706, R.app.stage.height - 690);
}
