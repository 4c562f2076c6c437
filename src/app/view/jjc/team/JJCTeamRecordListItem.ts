import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { TeamInfoKind } from '#enums/teamArena';
import type { GArenaTeamFightTeam } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { showOutcome } from '../arena/showOutcome';
import { headsOf, showHeads } from './showTeam';

export interface JJCTeamRecordListItem extends Nodes<'jjc/team/JJCTeamRecordListItem'> {}

/** One series, with its replay. A lost one can be avenged. */
export class JJCTeamRecordListItem extends ItemBox<GArenaTeamFightTeam> {
  protected override onCreate(): void {
    for (const head of headsOf(this.box_heads)) head.on('click', this, () => this.openTeam(TeamInfoKind.Look));
    this.btn_revenge.on('click', this, () => this.openTeam(TeamInfoKind.Fight));
    this.btn_replay.on('click', this, () => JJCTeamModel.ArenaTeamFightReportReq_1171033(this.item.reportId));
  }

  protected override dataChanged(): void {
    const record = this.item;
    showHeads(this.box_heads, record.team);
    showOutcome(this, record);
    this.lbl_name.text = record.team.nick;
    this.btn_revenge.visible = !record.isWin;
  }

  private openTeam(type: TeamInfoKind): void {
    R.notifyView(EEvent.jjc_team_tInfo, { type, teamRank: this.item });
  }
}
