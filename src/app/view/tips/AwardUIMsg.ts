import { ARichText } from '#app/components/base/ARichText';
import { ItemIcon } from '#app/components/extend/ItemIcon';
import { ItemData } from '#app/data/ItemData';
import { AUtils } from '#app/utils/AUtils';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { DESIGN, easing, Image, Node, tweens } from '#engine';
import type { GItem } from '#formats/records';
import { AwardMsgTips } from './AwardMsgTips';

/** A gain; with a text of its own in place of name and number. */
export interface AwardMsg extends GItem {
  customLb?: string;
}

const ICON_SCALE = 0.7;
const ICON = ItemIcon.SizeWidth * ICON_SCALE;
const SIZE = { width: 600, height: ICON + 40 };
const MIDDLE = SIZE.width / 2;

/** One reward toast, which rises and fades by itself. */
export class AwardUIMsg extends Node {
  static readonly tweenDist = 60;
  static readonly tweenDuration = 600;

  /** Until the line has removed itself. */
  isActive = true;

  constructor(readonly m_pItemData: AwardMsg) {
    super();
    this.mouseEnabled = false;
    this.resize(SIZE.width, SIZE.height);
    ATools.setAnchorCenter(this);
    const strip = this.addChild(new Image(PathMgr.getComUiPath('com_msTtip_bg')));
    strip.slice = '0,230,0,230';
    strip.resize(SIZE.width, SIZE.height);

    const icon = this.addChild(new ItemIcon(m_pItemData));
    icon.setScale(ICON_SCALE);
    icon.moveTo(MIDDLE - ICON - 25, (SIZE.height - ICON) / 2);
    const text = this.addChild(new ARichText());
    text.fontSize = 28;
    text.centerY = 0;
    this.write(text, icon);
    this.moveTo(DESIGN.width / 2, AwardMsgTips.MSG_START_Y + this.height / 2);
  }

  /** A text of its own stands in the middle, and the icon behind it. */
  private write(text: ARichText, icon: ItemIcon): void {
    const { attr, id, num, customLb } = this.m_pItemData;
    text.color = ItemData.getItemQuaColor(attr, id, true);
    text.text = customLb ?? `${ItemData.getItemNameByJson(this.m_pItemData)} X${AUtils.numberFormat(num)}`;
    text.x = customLb ? MIDDLE - text.contentWidth / 2 : MIDDLE;
    if (customLb) icon.x = MIDDLE + text.contentWidth / 2 + 10;
  }

  startTween(): void {
    const { tweenDist, tweenDuration } = AwardUIMsg;
    this.alpha = 0;
    tweens.to(this, { alpha: 1 }, 300, { ease: easing.back.inOut });
    tweens.to(this, { y: this.y - tweenDist }, tweenDuration, { delay: 400 });
    this.fade(tweenDuration + 500, 0.5);
  }

  /** Rises from its place above the newer ones: the older, the less of the way is left. */
  resetTween(y: number, ratio: number): void {
    const duration = AwardUIMsg.tweenDuration * ratio;
    tweens.clearAll(this);
    this.y = y;
    this.alpha = 1;
    this.setScale(1);
    tweens.to(this, { y: y - AwardUIMsg.tweenDist * ratio }, duration);
    this.fade(duration + 100, 0.4);
  }

  private fade(delay: number, scaleY: number): void {
    tweens.to(this, { scaleY, alpha: 0 }, 400, { delay, done: () => this.destroy() });
  }

  protected override onDestroy(): void {
    this.isActive = false;
    AwardMsgTips.clearQueue();
  }
}
