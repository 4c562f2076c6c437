import { AchState, TeamCopyData } from '#app/data/TeamCopyData';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface TeamCopyReward extends Nodes<'teamCopy/TeamCopyReward'> {}

const isClaimed = ({ id }: { id: number }): boolean => TeamCopyData.getAchState(id) === AchState.Claimed;

/** The rewards for reaching copies. Claimed ones sink to the end. */
export class TeamCopyReward extends AView {
  protected override onCreate(): void {
    this.onRefresh();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.team_updateReward, EEvent.team_TeamCopyInfo];
  }

  override handleMessage(): void {
    this.onRefresh();
  }

  override onRefresh(): void {
    this.list.update([...rowsOf(C.TeamAchCfg)].sort((a, b) => Number(isClaimed(a)) - Number(isClaimed(b))));
  }
}
