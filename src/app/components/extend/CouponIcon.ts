import { ItemData } from '#app/data/ItemData';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Pointer } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { DAY, HOUR } from '#enums/time';
import type { GProp } from '#formats/messages/props';
import type { Nodes } from '#generated/nodes';
import { itemLook } from '../icon/itemLook';
import { ItemTimeLimit } from './ItemTimeLimit';

export interface CouponIcon extends Nodes<'components/CouponIcon'> {}

/** A coupon with its remaining time. It hides when it expires. */
export class CouponIcon extends AComponent {
  private propId = 0;
  private limitTime: ItemTimeLimit | null = null;

  protected override onCreate(): void {
    this.icon.on('click', this, this.onTap);
  }

  setCoupon(propId: number): void {
    const { icon, leftTime } = this;
    this.propId = propId;
    this.visible = true;
    leftTime.text = '';
    icon.src = itemLook({ attr: RoleAttrEnum.Prop, id: propId, num: 0 })?.picture ?? '';
    this.countDown();
  }

  private get copies(): readonly GProp[] {
    return [ItemData.propData[this.propId] ?? []].flat();
  }

  /** Shows the time of the first unexpired copy. */
  private countDown(): void {
    this.limitTime?.destroy();
    this.limitTime = null;
    const copy = this.copies.find(({ overDueTime }) => overDueTime > TimeUtils.getServerTime());
    if (!copy) return;
    const limit = new ItemTimeLimit(copy.overDueTime, copy.propCode, this.propId);
    limit.timerCb = left => this.showTime(left);
    this.limitTime = this.addChild(limit);
  }

  private showTime(left: number): void {
    this.visible = left > 0;
    const short = TimeUtils.diffTimeFormat(left < HOUR ? 'mm:ss' : 'hh:mm', left);
    this.leftTime.text = left < DAY ? short : `${Math.ceil(left / DAY)}天`;
  }

  private onTap(pointer: Pointer): void {
    pointer.stopPropagation();
    const copy = this.copies.at(-1);
    if (copy) R.notifyView(EEvent.ItemInfo, { data: { ...copy, id: this.propId, attr: RoleAttrEnum.Prop } });
  }

  // --- Look --------------------------------------------------------------------------------

  set textColor(colour: string) {
    this.leftTime.color = colour;
  }
  set textSize(size: number) {
    this.leftTime.fontSize = size;
  }
  textStroke(width: number, colour: string): void {
    Object.assign(this.leftTime, { stroke: width, strokeColor: colour });
  }
  set iconScale(scale: number) {
    this.icon.setScale(scale);
  }

  /** The time stands below the picture, or beside it. */
  setLayout(below = true): void {
    const { icon, leftTime } = this;
    Object.assign(leftTime, below ? BELOW : { ...BESIDE, left: icon.x + (icon.width * icon.scaleX) / 2 + 5 });
  }
}

const BELOW = { left: null, centerY: null, centerX: 0, bottom: 0 };
const BESIDE = { centerX: null, bottom: null, centerY: 0 };
