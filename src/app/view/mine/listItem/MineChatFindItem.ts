import { RoleData } from '#app/data/RoleData';
import { MineModel } from '#app/model/MineModel';
import { ItemBox } from '#core/component/ItemBox';
import type { MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { roleMarkOf } from '../shared';

export interface MineChatFindItem extends Nodes<'mine/listItem/MineChatFindItem'> {}

export class MineChatFindItem extends ItemBox<MTMemberInfo> {
  protected override onCreate(): void {
    this.btn_find.on('click', this, () => MineModel.ReqTeamJumpMap(0, this.item.rid));
  }

  protected override dataChanged(): void {
    const { rid, head, level, nick } = this.item;
    this.com_head.setHead(head, level);
    this.lbl_name.text = nick;
    this.img_mark.src = roleMarkOf(rid);
    this.btn_find.visible = !RoleData.checkIsMy(rid);
  }
}
