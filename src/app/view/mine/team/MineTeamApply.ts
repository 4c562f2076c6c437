import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';

export interface MineTeamApply extends Nodes<'mine/team/MineTeamApply'> {}

/** The applications to the leader's team. */
export class MineTeamApply extends AView {
  /** Absent until the list has arrived. */
  private applicants?: MTMemberInfo[];

  protected override onCreate(): void {
    this.lbl_power.text = `战力要求：${MineTeamData.getTeamInfo()?.power ?? 0}`;
    MineModel.MTAllApplyReq_1259014();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_Team_1259014]: ({ all }) => this.show(all),
      [EEvent.Mine_Team_1259017]: ({ rid }) => this.onHandled(rid),
      [EEvent.Mine_Team_1259018]: ({ all: applicant }) => this.onNew(applicant),
      [EEvent.Mine_CloseTeamInfo]: () => this.close(),
    };
  }

  private show(applicants: MTMemberInfo[]): void {
    this.applicants = applicants;
    this.list.update(applicants);
  }

  private onNew(applicant: MTMemberInfo): void {
    if (this.applicants) this.show([applicant, ...this.applicants.filter(({ rid }) => rid !== applicant.rid)]);
  }

  private onHandled(rid: number): void {
    if (!this.applicants) return;
    this.show(this.applicants.filter(applicant => applicant.rid !== rid));
    if (this.applicants.length) return;
    R.notifyView(EEvent.Mine_Team_Hide_ApplyRed);
    this.close();
  }
}
