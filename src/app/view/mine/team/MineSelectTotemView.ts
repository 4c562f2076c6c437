import { MineTeamData } from '#app/data/MineTeamData';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import type { TotemOffer } from '../listItem/MineSelectTotemItem';

export interface MineSelectTotemView extends Nodes<'mine/team/MineSelectTotemView'> {}

/** The members' totems, of which the leader can take one into the attack. */
export class MineSelectTotemView extends AView {
  protected override onCreate(): void {
    const owners = MineTeamData.memberList.filter(({ totem }) => totem);
    this.list.array = owners.map((owner): TotemOffer => ({ owner, picker: this }));
  }
}
