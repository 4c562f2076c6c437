import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { RoleData } from '#app/data/RoleData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AUtils } from '#app/utils/AUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { SCountDown } from '#core/script/SCountDown';
import { TimeUtils } from '#core/utils/TimeUtils';
import { subjects } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { TEAM_SIZE } from '#enums/teamArena';
import type { GArenaTeamMember } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';

export interface JJCTeamMyTeam extends Nodes<'jjc/team/JJCTeamMyTeam'> {}

const TEXT_SIGN_UP = 1091031;
const TEXT_DISBANDED = 1093017;
const TEXT_LEFT = 1093018;
const TEXT_DISBAND = 1093022;
const TEXT_LEAVE = 1093023;
const TEXT_ASK_DISBAND = 1093024;
const TEXT_ASK_LEAVE = 1093025;
const TEXT_ASK_SIGN_UP = 1093026;
const TEXT_NOT_READY = 1093027;
const TEXT_READY = 1140043;
const TEXT_CANCEL_READY = 1140044;
const TEXT_APPLICANTS = 1820033;

/** The player's team until it signs up. */
export class JJCTeamMyTeam extends AView {
  override $viewName = 'JJCTeamMyTeam';
  /** As last shown: the message that ends the team no longer contains it. */
  private isCaptain = false;
  /** The captain first. */
  private members: GArenaTeamMember[] = [];
  private hasNewApplicant = JJCTeamData.haveApply;
  private countdown!: SCountDown;

  private get isFull(): boolean {
    return this.members.length >= TEAM_SIZE;
  }
  /** The captain counts as ready. */
  private get canSignUp(): boolean {
    return this.isFull && this.members.slice(1).every(({ ready }) => ready);
  }
  private get isReady(): boolean {
    return this.members.some(({ rid, ready }) => ready && RoleData.checkIsMy(rid));
  }

  protected override onCreate(): void {
    this.lbl_server.text = `S.${GameConst.serverId}`;
    this.countdown = Object.assign(this.btn_recruit.addScript(SCountDown), {
      canClick: false,
      canChangeButtonState: true,
    });
    this.btn_recruit.on('click', this, () => JJCTeamModel.ArenaTeamRecruitReq_1171034());
    this.btn_leave.on('click', this, this.onLeave);
    this.btn_ready.on('click', this, this.onReady);
    this.showMembers();
  }

  protected override doDestroy(): void {
    JJCTeamData.haveApply = false;
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_1171002]: () => this.onTeam(),
      [EEvent.jjc_1171034]: () => this.showRecruitPause(),
      [EEvent.jjc_1171027]: () => this.showRedPoint(true),
      [EEvent.jjc_team_hide_apply]: () => this.showRedPoint(false),
    };
  }

  private onTeam(): void {
    if (!JJCTeamData.checkHaveTeam()) MsgTips.tipsInfo2Tag(this.isCaptain ? TEXT_DISBANDED : TEXT_LEFT);
    if (JJCTeamData.checkHaveTeam() && !JJCTeamData.checkSignUp()) this.showMembers();
    else this.close();
  }

  private showMembers(): void {
    if (!JJCTeamData.myTeamInfo) return;
    const { team, captainId } = JJCTeamData.myTeamInfo;
    this.isCaptain = JJCTeamData.checkIsLeader();
    this.members = [...team.members].sort((a, b) => Number(b.rid === captainId) - Number(a.rid === captainId));
    for (const [i, seat] of [this.seat_0, this.seat_1, this.seat_2].entries()) seat.show(this.members[i], i === 0);
    this.lbl_name.text = `名字：${team.nick}`;
    this.lbl_id.text = `ID： ${team.teamId}`;
    this.lbl_power.text = AUtils.numberFormat(JJCTeamData.myTeamPower);

    this.btn_leave.lan = this.isCaptain ? TEXT_DISBAND : TEXT_LEAVE;
    this.btn_recruit.visible = this.isCaptain;
    if (this.isCaptain) this.btn_ready.lan = this.isFull ? TEXT_SIGN_UP : TEXT_APPLICANTS;
    else this.btn_ready.lan = this.isReady ? TEXT_CANCEL_READY : TEXT_READY;
    // A second quick tap would take the readiness back.
    subjects.set(this.btn_ready, this.btn_ready.text);
    this.showRedPoint(this.hasNewApplicant);
    this.showRecruitPause();
  }

  private showRedPoint(hasNewApplicant: boolean): void {
    this.hasNewApplicant = hasNewApplicant;
    this.btn_ready.img_redpoint.visible = this.isCaptain && (this.isFull ? this.canSignUp : hasNewApplicant);
  }

  private showRecruitPause(): void {
    this.countdown.second = JJCTeamData.nextRecruitTime - TimeUtils.getServerTime();
    if (this.countdown.second > 0) this.countdown.start();
  }

  private onLeave(): void {
    // A captain who leaves disbands the team.
    const leave = () => (this.isCaptain ? this.onLeave() : JJCTeamModel.LeaveArenaTeamReq_1171006());
    if (this.isCaptain) askToConfirm(TEXT_ASK_DISBAND, JJCTeamModel.RemoveArenaTeamReq_1171016);
    else askToConfirm(TEXT_ASK_LEAVE, leave);
  }

  private onReady(): void {
    if (!this.isCaptain) JJCTeamModel.ArenaTeamMemberReadyReq_1171017(this.isReady ? 0 : 1);
    else if (!this.isFull) R.notifyView(EEvent.jjc_team_apply, { isLeader: true });
    else if (this.canSignUp) askToConfirm(TEXT_ASK_SIGN_UP, JJCTeamModel.SignUpArenaTeamReq_1171018);
    else MsgTips.tipsError2Tag(TEXT_NOT_READY);
  }
}
