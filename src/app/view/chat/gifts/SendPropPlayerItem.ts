import { showOnlineState } from '#app/components/extend/playerRow';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { MsgRoleInfo } from '#formats/messages/friends';
import type { Nodes } from '#generated/nodes';

export interface SendPropPlayerItem extends Nodes<'chat/SendPropPlayerItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Send2Player]: MsgRoleInfo;
  }
}

/** A player who can be given a prop. */
export class SendPropPlayerItem extends ItemBox<MsgRoleInfo> {
  protected override onCreate(): void {
    this.btn_give.on('click', this, () => R.notifyView(EEvent.Send2Player, this.item));
  }

  protected override dataChanged(): void {
    const { name, head, level, headFrame = 0 } = this.item;
    this.head.setHead(head, level);
    this.head.setHeadFrameId(headFrame);
    this.lbl_name.text = name;
    showOnlineState(this.lbl_state, this.item);
  }
}
