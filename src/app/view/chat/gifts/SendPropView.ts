import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData } from '#app/data/ChatData';
import { ItemData } from '#app/data/ItemData';
import { ItemModel } from '#app/model/ItemModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GProp } from '#formats/messages/props';
import type { Nodes } from '#generated/nodes';
import { confirmGift, type Receiver } from './confirmGift';

export interface SendPropView extends Nodes<'chat/SendPropView'> {}

const TEXT_RULES = 1806002;
const HEIGHT = 554;

const giftableProps = (): GProp[] =>
  ItemData.props.filter(
    ({ propId, overDueTime }) => C.PropCfg[propId]?.canSend && !ChatData.isGiftExpired(overDueTime),
  );

/** Picks the prop for a receiver who is known. The prop's tips hold the button that gives it. */
export class SendPropView extends AView<Receiver> {
  private chosen?: GProp;

  protected override onCreate(): void {
    this.lbl_info.text = L.getLan(TEXT_RULES);
    this.box_info.height = this.lbl_info.contentHeight + 50;
    this.btn_info.on('click', this, this.toggleInfo);
    this.list.on('tap', this, this.onPick);
    this.list.array = giftableProps();
  }

  protected override reactions(): Reactions {
    return {
      // They also come and go under a prop's card, and when the answer to the last gift is late.
      [ItemModel.ItemChange]: () => this.list.update(giftableProps()),
      [EEvent.SendPropNotify]: () => this.onGive(),
    };
  }

  private onGive(): void {
    if (!this.chosen) return;
    const { propId, propCode, overDueTime } = this.chosen;
    if (ChatData.isGiftExpired(overDueTime)) MsgTips.tipsError('道具已过期，无法赠送');
    else confirmGift(this, propId, propCode, this.data);
  }

  private toggleInfo(): void {
    const { box_info } = this;
    box_info.visible = !box_info.visible;
    this.height = box_info.visible ? HEIGHT + box_info.height : HEIGHT;
    ViewMgr.setViewPos(this);
  }

  private onPick(index: number): void {
    this.chosen = this.list.getItem<GProp>(index)!;
    const { propId: id, propCode, overDueTime } = this.chosen;
    const data = { attr: RoleAttrEnum.Prop, id, num: 0, propCode, overDueTime };
    R.notifyView(EEvent.ItemInfo, { data, clkSource: PClkSource.SendView });
  }
}
