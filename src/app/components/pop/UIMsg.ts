import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { DESIGN, easing, Image, tweens, View } from '#engine';
import { ARichText } from '../base/ARichText';
import { MsgTips } from './MsgTips';

/** What a toast says: the text may hold markup. */
export interface MsgData {
  lbl1_msg: string;
  lbl1_color?: string;
}

export enum MsgKind {
  Standard = 1,
  /** Stands still until the next toast moves it on. */
  Debug = 10,
}

const STRIP = { width: 498, height: 60 };
/** Strip on both sides of the text together. */
const RIM = 50;

/** A line of text on a strip, which rises and fades away by itself. */
export class UIMsg extends View {
  /** How far a toast rises, and how long that takes. */
  static readonly tweenDist = 60;
  static readonly tweenDuration = 600;

  /** Until the toast has removed itself. */
  isActive = true;
  /** It has finished rising, and new toasts no longer move it. */
  isDisappearing = false;

  private readonly strip = this.addChild(new Image(PathMgr.getComUiPath('com_msTtip_bg')));
  private readonly Lbl_text1 = this.addChild(new ARichText());

  constructor(
    readonly m_pSkinType: MsgKind,
    readonly m_pSkinData: MsgData,
  ) {
    super();
    this.mouseEnabled = false;
    this.strip.slice = '0,230,0,230';
    const text = this.Lbl_text1;
    text.fontSize = 28;
    text.color = m_pSkinData.lbl1_color ?? MsgTips.ERR_COLOR;
    // It is read while the strip still fades.
    text.stroke = 3;
    text.strokeColor = '#0b0d20';
    text.text = m_pSkinData.lbl1_msg;
    // A line wider than the stage is scaled down, not cut.
    text.setScale(Math.min(1, (DESIGN.width - RIM) / text.contentWidth));
    text.centerX = 0;
    text.centerY = 3;

    this.resize(Math.max(STRIP.width, text.contentWidth * text.scaleX + RIM), STRIP.height);
    this.strip.resize(this.width, this.height);
    ATools.setAnchorCenter(this);
    this.moveTo(DESIGN.width / 2, MsgTips.MSG_START_Y + this.height / 2);
    this.visible = false;
  }

  /** Fades in, and slows down on its way up. */
  startTween(distance = UIMsg.tweenDist, duration = UIMsg.tweenDuration): void {
    this.visible = true;
    this.alpha = 0;
    tweens.to(this, { alpha: 1 }, 300, { ease: easing.back.inOut });
    tweens.to(this, { y: this.y - distance }, duration, { delay: 400 });
  }

  /** Rises from its place in the stack: the older, the less of the way is left. */
  resetTween(slot: number, ratio: number): void {
    const duration = UIMsg.tweenDuration * ratio;
    tweens.clearAll(this);
    this.y = slot;
    this.alpha = 1;
    this.setScale(1);
    const done = (): void => {
      this.isDisappearing = true;
    };
    tweens.to(this, { y: slot - UIMsg.tweenDist * ratio }, duration, { done });
    tweens.to(this, { scaleY: 0.4, alpha: 0 }, 400, { delay: duration + 100, done: () => this.tweenComplete() });
  }

  private tweenComplete(): void {
    this.destroy();
    MsgTips.dropGone();
  }

  protected override onDestroy(): void {
    this.isActive = false;
  }
}
