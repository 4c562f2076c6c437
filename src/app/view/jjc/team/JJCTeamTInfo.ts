import { MsgTips } from '#app/components/pop/MsgTips';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { TeamInfoKind } from '#enums/teamArena';
import type { GArenaTeam, GArenaTeamFormation } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { serverOf } from './showTeam';

export interface JJCTeamTInfo extends Nodes<'jjc/team/JJCTeamTInfo'> {}

const TEXT_CAPTAIN_ONLY = 1093015;
const TEXT_NO_CHALLENGES = 5000278;

/** Another team and its line-ups. The captain can challenge an opponent from here. */
export class JJCTeamTInfo extends AView<{ type: TeamInfoKind; teamRank: { team: GArenaTeam } }> {
  private kind = TeamInfoKind.Look;
  private formations?: GArenaTeamFormation[];

  private get team(): GArenaTeam {
    return this.data.teamRank.team;
  }

  protected override onCreate(): void {
    const { team } = this;
    this.kind = this.data.type;
    this.lbl_name.text = team.nick;
    this.lbl_server.text = serverOf(team);
    this.lbl_power.text = JJCTeamData.computeTeamPower(team);
    this.btn_fight.visible = this.kind === TeamInfoKind.Fight;
    this.btn_fight.on('click', this, this.onFight);
    if (this.btn_fight.visible) R.notifyView(EEvent.jjc_team_tInfo_show);
    else this.height -= this.btn_fight.height;
    if (this.kind === TeamInfoKind.Inviter) {
      this.com_members.openMemberInfo();
      JJCTeamModel.ArenaTeamTeamCampReq_1171029(team.teamId);
    } else JJCTeamModel.ArenaTeamOpponentDataReq_1171031(team.teamId);
  }

  protected override doDestroy(): void {
    if (this.kind === TeamInfoKind.Fight) R.notifyView(EEvent.jjc_team_tInfo_hide);
  }

  /** The main screen asks for the player's own team with the same message. */
  protected override reactions(): Reactions {
    return {
      // The end of the season disbands the team that would fight.
      [EEvent.jjc_1171002]: () => this.kind === TeamInfoKind.Fight && !JJCTeamData.checkHaveTeam() && this.close(),
      [EEvent.jjc_1171031]: reply => {
        if (reply.teamId !== this.team.teamId) return;
        this.formations = reply.formations;
        this.com_members.setData(this.team, this.formations);
      },
    };
  }

  private onFight(): void {
    const { team, formations } = this;
    if (!formations) return;
    if (!JJCTeamData.checkIsLeader()) MsgTips.tipsError2Tag(TEXT_CAPTAIN_ONLY);
    else if (!JJCTeamData.baseData?.challengeNum) MsgTips.tipsError2Tag(TEXT_NO_CHALLENGES);
    else {
      this.close();
      R.notifyView(EEvent.jjc_team_battle, { team, formations });
    }
  }
}
