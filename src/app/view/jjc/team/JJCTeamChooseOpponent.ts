import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { TeamInfoKind } from '#enums/teamArena';
import type { GArenaTeamRank } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { pickOpponents } from '../pickOpponents';

export interface JJCTeamChooseOpponent extends Nodes<'jjc/team/JJCTeamChooseOpponent'> {}

/** Three of the teams that the server offers to the captain. */
export class JJCTeamChooseOpponent extends AView {
  protected override onCreate(): void {
    this.showPower();
    this.btn_refresh.on('click', this, () => this.showOpponents());
    this.list.on('tap', this, this.onOpponent);
    JJCTeamModel.ArenaTeamOpponentReq_1171030();
  }

  protected override reactions(): Reactions {
    return {
      // A member may have saved another line-up. The end of the season disbands the team.
      [EEvent.jjc_1171002]: () => (JJCTeamData.checkHaveTeam() ? this.showPower() : this.close()),
      [EEvent.jjc_1171030]: () => this.showOpponents(this.list.array as GArenaTeamRank[]),
      [EEvent.jjc_1171032]: () => JJCTeamModel.ArenaTeamOpponentReq_1171030(),
      [EEvent.jjc_team_tInfo_show]: () => {
        this.visible = false;
      },
      [EEvent.jjc_team_tInfo_hide]: () => {
        this.visible = true;
      },
    };
  }

  private showPower(): void {
    this.lbl_myPower.text = JJCTeamData.myTeamPower;
  }

  private showOpponents(shown: GArenaTeamRank[] = []): void {
    const opponents = pickOpponents(JJCTeamData.opponents, ({ team }) => team.teamId, shown);
    this.list.array = opponents.sort((a, b) => a.point - b.point);
  }

  private onOpponent(index: number): void {
    R.notifyView(EEvent.jjc_team_tInfo, {
      type: TeamInfoKind.Fight,
      teamRank: this.list.array[index] as GArenaTeamRank,
    });
  }
}
