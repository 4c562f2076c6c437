import { MineTeamData } from '#app/data/MineTeamData';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface MineChatFindComp extends Nodes<'mine/comp/team/MineChatFindComp'> {}

/** The members, each with the way to the map on which they are. */
export class MineChatFindComp extends AComponent {
  override onRefresh(): void {
    this.list.array = [...MineTeamData.memberList];
  }
}
