import { MsgTips } from '#app/components/pop/MsgTips';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { MineTeamInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { editOffer } from '../shared';
import type { HallRow } from './MIneTeamHallListItem';

export interface MineTeamHall extends Nodes<'mine/team/MineTeamHall'> {}

/** The teams that look for members. */
export class MineTeamHall extends AView {
  override $viewName = 'MineTeamHall';
  private applied: MineTeamInfo[] = [];
  private others: MineTeamInfo[] = [];

  protected override onCreate(): void {
    this.btn_search.on('click', this, this.onSearch);
    this.btn_create.on('click', this, () => R.notifyView(EEvent.Mine_Team_Create));
    this.btn_refresh.on('click', this, () => MineModel.MTAllTeamReq_1259013());
    this.btn_lineUp.on('click', this, editOffer);
    this.showPower();
    MineModel.MTAllTeamReq_1259013();
  }

  override toDestroy(): void {
    MineTeamData.isInviteJoin = false;
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_Team_1259013]: ({ applyAll, all }) => {
        this.showTeams(applyAll, all);
        this.followRecruitLink();
      },
      [EEvent.Mine_Team_1259016]: ({ teamId }) => this.onApplied(teamId),
      [EEvent.Mine_Team_1259000]: () => this.showPower(),
      [EEvent.Mine_Team_2]: () => this.followRecruitLink(),
      [EEvent.Mine_CloseCreateTeamView]: () => this.close(),
    };
  }

  private showPower(): void {
    this.lbl_power.text = `我的战力：${MineTeamData.myFormationPower}`;
  }

  private showTeams(applied: MineTeamInfo[], others: MineTeamInfo[]): void {
    this.applied = applied;
    this.others = others;
    this.list.update([...applied, ...others].map((team): HallRow => ({ team, isApplied: applied.includes(team) })));
  }

  private followRecruitLink(): void {
    const id = MineTeamData.recruitTeamId;
    MineTeamData.recruitTeamId = 0;
    if (this.applied.some(({ teamId }) => teamId === id)) MsgTips.tipsError('您已向队伍发出申请');
    else if (id) MineModel.MTApplyTeamReq_1259016(id);
  }

  private onSearch(): void {
    const { text } = this.input_search;
    const team = this.others.find(({ teamName, teamId }) => teamName === text || teamId === Number(text));
    if (text && team) MineModel.MTApplyTeamReq_1259016(team.teamId);
    else MsgTips.tipsError(text ? '队伍不存在' : 'id不能为空');
  }

  private onApplied(id: number): void {
    const team = this.others.find(({ teamId }) => teamId === id);
    if (!team) return;
    MsgTips.tipsInfo('申请成功');
    this.showTeams(
      [...this.applied, team],
      this.others.filter(other => other !== team),
    );
  }
}
