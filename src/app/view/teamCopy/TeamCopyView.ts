import { setEnabled } from '#app/components/base/setEnabled';
import { SShowModel } from '#app/components/model/SShowModel';
import { MsgTips } from '#app/components/pop/MsgTips';
import { getModelByCardId } from '#app/data/hero/cards';
import { RankData } from '#app/data/RankData';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { showTeamIcon, TeamCopyModel } from '#app/model/TeamCopyModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { type Point, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ModelAniName } from '#enums/model';
import { ProtoDef } from '#enums/ProtoDef';
import type { TeamInfo } from '#formats/messages/teamDungeon';
import type { Nodes } from '#generated/nodes';
import { type ArrowHost, CopyArrows } from './CopyArrows';
import { TeamChatNotice } from './script/TeamChatNotice';
import { TeamFace } from './TeamFace';

export interface TeamCopyView extends Nodes<'teamCopy/TeamCopyView'> {}

const TEXT_NO_TEAMS = 1140063;
const TEXT_LOCKED = 1140064;
const TEXT_MEMBER_LOCKED = 1140065;
const TEXT_HAS_HIRED = 1140096;

const TICK_MS = 1000;
const STEP_PAUSE_MS = 1000;
const REFRESH_SECONDS = 5;

/** The team dungeon's hall. Without a team it lists the open teams of a copy; in a team it shows `TeamFace`. */
export class TeamCopyView extends AView implements ArrowHost {
  override $viewName = 'TeamCopyView';

  /** The copy shown; 0 until the server has named one. */
  private currentLevel = 0;
  /** False while a request for teams is under way. */
  private canChange = true;
  private teams: TeamInfo[] = [];
  private readonly face = new TeamFace(this);
  private readonly arrows = new CopyArrows(this, this.btn_left, this.btn_right);
  private figure!: SShowModel;

  protected override onCreate(): void {
    R.notifyView(EEvent.HeroHideDanMu);
    showTeamIcon(false);
    this.showBack();
    // Its buttons lie on the back button's bar.
    this.addChild(this.box_foot);
    this.keepBelowNotch(this.box_top);
    this.figure = this.addScript(SShowModel);
    this.figure.init({
      node: this.box_model,
      point: this.feetPoint,
      sceneKey: 'teamCopy',
      canVoice: false,
      keepsSize: true,
      rePlaySkill: false,
      cb: model => model.playAni(ModelAniName.Idle),
    });
    this.bindButtons();
    if (TeamCopyData.isInTeam) {
      this.showTeam();
      // The rewards and purchases left, which may be those of another day.
      TeamCopyModel.getTeamsInfo();
    } else this.showHall();
    TeamChatNotice.running?.setChatVisible(true);
    timers.loop(TICK_MS, this, this.tick);
  }

  private bindButtons(): void {
    const defence = { formationType: FormationType.ARENA_DEF, teamArena: true };
    this.btn_create.on('click', this, () => TeamCopyModel.createTeam(this.currentLevel));
    this.dimWhileWaiting(this.btn_create, ProtoDef.onCreateTeam);
    this.btn_formation.on('click', this, () => R.notifyView(EEvent.Battle_BattleSetView, defence));
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.team_rewardView));
    this.btn_buy.on('click', this, () => R.notifyView(EEvent.team_buyView));
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.TeamCopyRankView));
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.TeamCopy));
  }

  override onResizeAfter(): void {
    this.figure.setPos(this.feetPoint);
  }

  override onRefresh(): void {
    if (!TeamCopyData.isFighting) this.showTeam();
    TeamChatNotice.running?.setChatVisible(true);
  }

  protected override doDestroy(): void {
    this.arrows?.stop();
    this.face?.leave();
    TeamCopyData.lastCallTime = 0;
    TeamChatNotice.running?.setChatVisible(false);
    if (TeamCopyData.isInTeam) showTeamIcon(true);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.team_TeamCopyInfo]: ({ copyId, TeamInfos }) => {
        this.allowSteps();
        if (TeamCopyData.isInTeam) this.showTeam(true);
        // The player may have turned on before the answer came.
        else if (!this.arrows.isHeld && [0, copyId].includes(this.currentLevel)) this.turnTo(copyId, TeamInfos);
      },
      [EEvent.team_updateSelectId]: ({ copyId }) => this.turnTo(copyId),
      [EEvent.team_UpdatePlayer]: () => this.showTeam(),
      [EEvent.team_updatePlayerState]: () => this.showTeam(true),
      [EEvent.team_LeaveTeam]: () => this.showHall(),
      [EEvent.team_applyRefused]: () => this.showTeams(),
      [EEvent.team_updateRewardTimes]: () => this.showCounts(),
      [EEvent.team_updateReward]: () => this.showCounts(),
      [EEvent.updateRankRed]: () => this.showCounts(),
      [EEvent.SocketClose]: () => this.turnTo(this.currentLevel),
    };
  }

  private tick(): void {
    const { isHeld } = this.arrows;
    this.face.tick(isHeld);
    if (TeamCopyData.isInTeam || this.isLocked || isHeld) return;
    if (TimeUtils.getServerTime() - TeamCopyData.lastTeamTime > REFRESH_SECONDS) this.requestTeams();
    // The cells count their cool-downs.
    this.list_team.redraw();
  }

  // --- What is shown -----------------------------------------------------------------------

  private get feetPoint(): Point {
    return this.point_model.toStage(this.point_model.width / 2, 0);
  }

  private get isLocked(): boolean {
    return this.currentLevel > TeamCopyData.maxCopyId + 1;
  }

  private showHall(): void {
    this.face.stopAutoStart();
    this.teams = [];
    this.showCopy();
    this.requestTeams();
  }

  private showTeam(isReadyChange = false): void {
    if (!TeamCopyData.isInTeam) return;
    if (!this.arrows.isHeld) this.currentLevel = TeamCopyData.copyId;
    this.showCopy();
    this.face.show(isReadyChange);
  }

  /** Shows a copy with its teams. For another copy than before, the teams are requested. */
  private turnTo(copyId: number, teams: TeamInfo[] = []): void {
    const isOther = copyId !== this.currentLevel;
    this.currentLevel = copyId;
    this.teams = teams;
    this.showCopy();
    if (isOther && !this.isLocked && !TeamCopyData.isInTeam && !this.arrows.isHeld) this.requestTeams();
  }

  private showCopy(): void {
    const { currentLevel, isLocked } = this;
    const { isInTeam, isLeader } = TeamCopyData;
    const copy = C.TeamCfg[currentLevel];
    this.box_hall.visible = this.box_hallButtons.visible = !isInTeam;
    this.box_team.visible = this.box_teamButtons.visible = isInTeam;
    // A held arrow stays at the last copy: hidden, it would miss its release.
    if (!this.arrows.isHeld) {
      // A server may put whoever has won the last copy behind it.
      const canStep = currentLevel > 0 && (!isInTeam || isLeader);
      this.btn_left.visible = canStep && C.TeamCfg[currentLevel - 1] !== undefined;
      this.btn_right.visible = canStep && C.TeamCfg[currentLevel + 1] !== undefined;
    }
    setEnabled(this.btn_create, copy !== undefined && !isLocked);
    this.lbl_title.gray = this.lbl_copy.gray = isLocked;
    this.lbl_copy.text = copy ? `第${currentLevel}关` : '';
    this.rewards.show(copy?.reward ?? []);
    const modelId = getModelByCardId(copy?.monsterModel ?? 0);
    if (copy && modelId !== this.figure.model?.m_pModelId) this.figure.showModel(modelId);
    this.showTeams();
    this.showCounts();
  }

  private showTeams(): void {
    TeamCopyData.checkRefused(this.teams);
    const teams = this.isLocked ? [] : this.teams;
    this.list_team.update(teams);
    this.box_empty.visible = !teams.length && this.currentLevel > 0;
    this.lbl_empty.text = L.getLan(this.isLocked ? TEXT_LOCKED : TEXT_NO_TEAMS);
  }

  private showCounts(): void {
    // Unknown until the first answer.
    this.lbl_rewardsLeft.text = TeamCopyData.achieve ? TeamCopyData.leftRewardNum : '';
    this.img_rewardRed.visible = TeamCopyData.checkReward();
    this.img_rankRed.visible = RankData.checkRankRed();
  }

  // --- Stepping through the copies ---------------------------------------------------------

  private requestTeams(): void {
    this.canChange = false;
    TeamCopyData.lastTeamTime = TimeUtils.getServerTime();
    TeamCopyModel.getTeamsInfo(this.currentLevel);
    timers.once(STEP_PAUSE_MS, this, this.allowSteps);
  }

  private allowSteps(): void {
    this.canChange = true;
  }

  onArrowStep(direction: number, isHeld: boolean): void {
    const { isInTeam, hiredCount } = TeamCopyData;
    const target = this.currentLevel + direction;
    if ((!this.canChange && !isInTeam) || !C.TeamCfg[target]) return;
    if (hiredCount) MsgTips.tipsError2Tag(TEXT_HAS_HIRED);
    else if (direction > 0 && !TeamCopyData.checkAllCopyId(target)) MsgTips.tipsError2Tag(TEXT_MEMBER_LOCKED);
    else if (isInTeam && !isHeld) TeamCopyModel.selectCopyId(target);
    else this.turnTo(target);
  }

  onArrowHoldEnd(isReleased: boolean): void {
    const { isInTeam, hiredCount } = TeamCopyData;
    this.showCopy();
    if (!isReleased) this.showTeam(true);
    else if (hiredCount) MsgTips.tipsError2Tag(TEXT_HAS_HIRED);
    else if (isInTeam) TeamCopyModel.selectCopyId(this.currentLevel);
    else this.requestTeams();
  }
}
