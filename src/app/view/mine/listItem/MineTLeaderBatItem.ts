import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { LeaderMemberEntry } from '../script/MineTLeaderBatScript';
import { roleMarkOf } from '../shared';

export interface MineTLeaderBatItem extends Nodes<'mine/listItem/MineTLeaderBatItem'> {}

export class MineTLeaderBatItem extends ItemBox<LeaderMemberEntry> {
  protected override dataChanged(): void {
    const { member, heros } = this.item;
    this.com_head.setHead(member.head, member.level);
    this.lbl_name.text = member.nick;
    this.img_mark.src = roleMarkOf(member.rid);
    this.list_heroes.update(heros);
  }
}
