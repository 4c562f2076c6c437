import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { MsgInviteRoleData } from '#formats/messages/share';
import type { Nodes } from '#generated/nodes';

export interface ShareInvateListItem extends Nodes<'share/ShareInvateListItem'> {}

/** An invited player, or the inviter. */
export class ShareInvateListItem extends ItemBox<MsgInviteRoleData> {
  protected override dataChanged(): void {
    const { rid, name, head, headFrame, level, vipLevel } = this.item;
    this.head.setHead(head, level, name, rid);
    this.head.setHeadFrameId(headFrame);
    this.lbl_name.text = name;
    this.img_vip.src = PathMgr.getVipIcon(vipLevel);
    this.lbl_vip.text = vipLevel;
  }
}
