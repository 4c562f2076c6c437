import { TeamCopyData } from '#app/data/TeamCopyData';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { HEROES_PER_MEMBER } from '#enums/teamDungeon';
import type { Nodes } from '#generated/nodes';
import { totalPower } from './heroIcon';

export interface TeamHireView extends Nodes<'teamCopy/TeamHireView'> {}

const TEXT_FREE_HIRES = 1140094;
const TEXT_LEADER_ONLY = 1140095;

/** The page on which the leader hires other players' line-ups. */
export class TeamHireView extends AView {
  protected override onCreate(): void {
    if (TeamCopyData.isLeader) TeamCopyModel.getHireList();
    else {
      this.list.emptyText = L.getLan(TEXT_LEADER_ONLY);
      this.list.array = [];
    }
  }

  protected override reactions(): Reactions {
    return {
      // The player may have been made leader.
      [EEvent.team_UpdatePlayer]: () => TeamCopyData.isLeader && !this.list.array.length && TeamCopyModel.getHireList(),
      [EEvent.team_updateHireList]: ({ hireList }) => {
        this.lbl_tip.text = L.getLanFM(TEXT_FREE_HIRES, Math.max(0, TeamCopyData.freeHires));
        this.list.emptyText = hireList.length ? '' : '没有可雇佣的玩家';
        this.list.array = hireList
          .filter(({ heroInfos }) => heroInfos.filter(({ cardId }) => cardId).length >= HEROES_PER_MEMBER)
          .map(hirer => ({ ...hirer, power: totalPower(hirer.heroInfos) }))
          .sort((a, b) => b.power - a.power);
      },
    };
  }
}
