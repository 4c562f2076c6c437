import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { hideTeamIcon, MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { SCountDown } from '#core/script/SCountDown';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { subjects } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MINE_RECRUIT_SECONDS } from '#enums/MineEnums';
import type { Nodes } from '#generated/nodes';
import type { MineTeamInfoComp } from '../comp/MineTeamInfoComp';

export interface MineTeamInfoView extends Nodes<'mine/team/MineTeamInfoView'> {}

const TEXT_READY = 1150071;
const TEXT_NOT_READY = 1150076;
const TEXT_LEAVE_BY_MASK = 1150074;
const TEXT_LEAVE = 1150075;
const TEXT_TOO_FEW = 1151015;
const TEXT_NOT_ALL_READY = 1151022;

/** The room in which a team gathers before it enters the map. */
export class MineTeamInfoView extends AView {
  private countdown!: SCountDown;
  /** The player has just decided to stay. */
  private isStaying = false;

  protected override onCreate(): void {
    this.popUp.ruleType = GameRuleType.FogMine;
    this.countdown = Object.assign(this.btn_recruit.addScript(SCountDown), {
      canClick: false,
      canChangeButtonState: true,
    });
    this.btn_quit.on('click', this, this.onQuit);
    this.btn_ready.on('click', this, this.onReady);
    this.btn_enter.on('click', this, onEnter);
    this.btn_recruit.on('click', this, () => MineModel.MTTeamChatReq_1259019(MineTeamData.getTeamInfo()?.teamId ?? 0));
    hideTeamIcon();
    this.show();
    MineModel.MTShowTeamReq_1259012();
  }

  /** After a cancelled leave, a tap beside the room asks again, until another window has covered the room. */
  override onRefresh(): void {
    if (this.isStaying) ViewMgr.setCallback(() => this.askToLeave(TEXT_LEAVE_BY_MASK), this);
    else ViewMgr.removeCallback(this);
    this.isStaying = false;
  }

  protected override doDestroy(): void {
    if (MineTeamData.getHaveTeam()) R.notifyView(EEvent.UpdateTeamIcon, { funcType: EFuncType.TeamMine, show: true });
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_TeamInfoUpdate]: () => this.show(),
      [EEvent.Mine_Team_1259019]: () => this.show(),
      [EEvent.Mine_Team_1259012]: ({ isApply = false }) => {
        this.show();
        this.markApplications(isApply);
      },
      [EEvent.Mine_Team_1259018]: () => this.markApplications(true),
      [EEvent.Mine_Team_Hide_ApplyRed]: () => this.markApplications(false),
      [EEvent.Mine_CloseTeamInfo]: () => this.close(),
      [EEvent.Mine_Team_1259015]: () => this.close(),
    };
  }

  private show(): void {
    const team = MineTeamData.getTeamInfo();
    if (!team) return;
    const members = MineTeamData.membersLeaderFirst;
    const isLeader = MineTeamData.getIsLeader();
    const isFull = members.length >= MineConfig.T_TeamMemberCount;
    this.lbl_name.text = `队伍名称：${team.teamName}`;
    this.lbl_id.text = `ID：${team.teamId}`;
    for (const [i, card] of (this.box_cards.children as MineTeamInfoComp[]).entries()) card.setTeamInfo(members[i]);
    this.btn_quit.text = isLeader ? '解散队伍' : '退出队伍';
    this.btn_ready.text = isLeader ? '申请' : L.getLan(MineTeamData.getMyIsReady() ? TEXT_NOT_READY : TEXT_READY);
    // A second quick tap would take the readiness back.
    subjects.set(this.btn_ready, this.btn_ready.text);
    this.btn_enter.visible = isLeader && isFull;
    // It takes another button's place when somebody joins, and leads the whole team away.
    subjects.set(this.btn_enter, this.btn_enter.visible);
    this.btn_recruit.visible = isLeader && !isFull;
    if (!isLeader) this.markApplications(false);
    this.countdown.second = Math.min(MINE_RECRUIT_SECONDS, MineTeamData.nextRecruitTime - TimeUtils.getServerTime());
    if (this.countdown.second > 0) this.countdown.start();
  }

  private markApplications(isShown: boolean): void {
    this.btn_ready.img_redpoint.visible = isShown && MineTeamData.getIsLeader();
  }

  private onReady(): void {
    if (MineTeamData.getIsLeader()) R.notifyView(EEvent.Mine_Team_Apply);
    else MineModel.ReqTeamReady(!MineTeamData.getMyIsReady());
  }

  private onQuit(): void {
    if (MineTeamData.getIsLeader()) askToConfirm('是否解散队伍?', () => MineModel.MTDissolveTeamReq_1259015());
    else this.askToLeave(TEXT_LEAVE);
  }

  private askToLeave(textId: number): void {
    const leave = (): void => {
      MineModel.ReqLeaveTeam();
      this.close();
    };
    const stay = (): void => {
      this.isStaying = true;
    };
    askToConfirm(textId, leave, { cancelHandler: stay });
  }
}

function onEnter(): void {
  if (!MineData.checkPermiss()) return;
  if (MineTeamData.memberList.length !== MineConfig.T_TeamMemberCount) MsgTips.tipsError2Tag(TEXT_TOO_FEW);
  else if (!MineTeamData.getIsAllReady()) MsgTips.tipsError2Tag(TEXT_NOT_ALL_READY);
  else MineModel.ReqTeamMineData();
}
