import { setEnabled } from '#app/components/base/setEnabled';
import { MsgTips } from '#app/components/pop/MsgTips';
import { RoleData } from '#app/data/RoleData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { ports } from '#core/ports';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { subjects } from '#engine';
import { CALL_SECONDS } from '#enums/teamDungeon';
import type { TeamCopyView } from './TeamCopyView';

const TEXT_AUTO_READY = 1140010;
const TEXT_FIGHT = 1140022;
const TEXT_READY = 1140043;
const TEXT_CANCEL_READY = 1140044;
const TEXT_TEAM_FULL = 1140075;
const TEXT_AUTO_FIGHT = 1140083;
const TEXT_CALLED = 1140097;

const AUTO_START_SECONDS = 5;

const isReady = (): boolean => TeamCopyData.getTeamPlayerInfo(RoleData.rid)?.isReady ?? false;

function ready(wanted: boolean): void {
  if (!TeamCopyData.isFighting && isReady() !== wanted) OpeningRequests.sendOnce(() => TeamCopyModel.ready(wanted));
}

/** The part of the hall that a member of a team sees: the three places, readying, and the leader's start. */
export class TeamFace {
  /** When the leader's client opens the pick by itself, or 0. */
  private autoSelHeroTime = 0;

  constructor(private readonly nodes: TeamCopyView) {
    const { btn_fight, btn_leave, btn_call, check_ready, check_fight } = nodes;
    btn_fight.on('click', this, this.onFight);
    btn_leave.on('click', this, () => TeamCopyModel.leaveTeam());
    btn_call.on('click', this, this.onCall);
    Object.assign(check_ready, { text: L.getLan(TEXT_AUTO_READY), check: true });
    Object.assign(check_fight, { text: L.getLan(TEXT_AUTO_FIGHT), check: TeamCopyData.autoFight });
    check_ready.setCheckCallback(this, this.onAutoReady);
    check_fight.setCheckCallback(this, this.onAutoFight);
  }

  /** Unless only a ready flag has changed, the leader and an automatic member get ready, if they see it. */
  show(isReadyChange: boolean): void {
    const { place1, place2, place3, check_ready, check_fight } = this.nodes;
    const { members, isLeader, autoReady } = TeamCopyData;
    for (const [i, place] of [place1, place2, place3].entries())
      if (members[i]) place.setInfo(members[i]);
      else place.clearInfo();
    check_fight.visible = isLeader;
    if (!isLeader) check_ready.check = autoReady;
    const isAutomatic = isLeader || (autoReady && !ports.battle.isInBattle);
    if (!isReadyChange && isAutomatic && !ViewMgr.isCovered(this.nodes)) ready(true);
    this.planAutoStart();
  }

  /** Call when the hall closes or is covered. Coming back readies again. */
  leave(): void {
    // The answer, which ends the countdown as well, may be late.
    this.stopAutoStart();
    if (isReady()) OpeningRequests.sendOnce(TeamCopyModel.existTeamView);
  }

  stopAutoStart(): void {
    this.autoSelHeroTime = 0;
  }

  /** Runs every second. */
  tick(isArrowHeld: boolean): void {
    if (ViewMgr.isCovered(this.nodes)) this.leave();
    this.showCall();
    if (TeamCopyData.selBeginTime) this.stopAutoStart();
    if (!this.autoSelHeroTime) return;
    const secondsLeft = this.autoSelHeroTime - TimeUtils.getServerTime();
    if (secondsLeft <= 0) this.start();
    else if (!isArrowHeld) this.nodes.btn_fight.text = `挑战(${secondsLeft})`;
  }

  /** A lost fight and a cancelled pick turn the stored switch off. */
  private planAutoStart(): void {
    const { members, isLeader, isFull, isFighting, autoFight } = TeamCopyData;
    const isDue = isLeader && autoFight && isFull && !isFighting && members.every(member => member.isReady);
    this.nodes.check_fight.check = autoFight;
    this.autoSelHeroTime = isDue ? TimeUtils.getServerTime() + AUTO_START_SECONDS : 0;
    this.nodes.btn_fight.lan = isLeader ? TEXT_FIGHT : isReady() ? TEXT_CANCEL_READY : TEXT_READY;
    // While the finger is on its way, the lead may be handed over, or the player be readied.
    subjects.set(this.nodes.btn_fight, this.nodes.btn_fight.text);
  }

  private start(): void {
    this.stopAutoStart();
    this.nodes.btn_fight.lan = TEXT_FIGHT;
    TeamCopyModel.enterHeroSet();
  }

  private onFight(): void {
    if (TeamCopyData.isLeader) this.start();
    else ready(!isReady());
  }

  private onAutoReady(): void {
    TeamCopyData.autoReady = this.nodes.check_ready.check;
    if (TeamCopyData.autoReady) ready(true);
  }

  private onAutoFight(): void {
    TeamCopyData.autoFight = this.nodes.check_fight.check;
    this.planAutoStart();
  }

  private onCall(): void {
    if (TeamCopyData.isFull) {
      MsgTips.tipsError2Tag(TEXT_TEAM_FULL);
      return;
    }
    TeamCopyModel.oneKeyCall();
    TeamCopyData.lastCallTime = TimeUtils.getServerTime();
    MsgTips.tipsInfo2Tag(TEXT_CALLED);
    this.showCall();
  }

  private showCall(): void {
    const { btn_call } = this.nodes;
    const secondsLeft = TeamCopyData.lastCallTime + CALL_SECONDS - TimeUtils.getServerTime();
    if (secondsLeft <= 0) TeamCopyData.lastCallTime = 0;
    btn_call.text = secondsLeft > 0 ? `${secondsLeft}s` : '喊话';
    setEnabled(btn_call, secondsLeft <= 0);
  }
}
