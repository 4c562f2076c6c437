import { MsgTips } from '#app/components/pop/MsgTips';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { editDefence, JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { playArenaMusic } from '../arenaMusic';
import { openNewTeam } from './showTeam';

export interface JJCTeamMain extends Nodes<'jjc/team/JJCTeamMain'> {}

const TEXT_ENDED = 1091005;
const TEXT_TIME_LEFT = 1091007;
const TEXT_OPPONENTS = 1091095;
const TEXT_HALL = 1093014;
const TEXT_CAPTAIN_ONLY = 1093015;
const TEXT_MY_TEAM = 1093016;
const TEXT_UNRANKED = 1190014;
const TEXT_MY_RANK = 3000012;
const TEXT_POINTS = 5000207;

function timeLeftText(seconds: number): string {
  // Between two seasons the times are those of the next one.
  if (seconds <= 0 || JJCTeamData.isOutOfSeason) return L.getLan(TEXT_ENDED);
  return L.getLan(TEXT_TIME_LEFT) + TimeUtils.formatLeft(seconds);
}

/** The team arena's home: the ranking, and the next step for the player's team. It counts the recovery for its popups. */
export class JJCTeamMain extends AView {
  private restoreMusic?: () => void;
  /** When the next challenge is restored, in server seconds. */
  private recoveryEnd = 0;

  protected override onCreate(): void {
    this.restoreMusic = playArenaMusic();
    this.showBack();
    // Above the bar that comes with the back button.
    this.addChild(this.btn_fight);
    this.btn_fight.on('click', this, this.onFight);
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.jjc_team_reward));
    this.btn_record.on('click', this, this.onRecords);
    this.btn_defence.on('click', this, editDefence);
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.JJC_TEAM));
    this.showRedPoint();
    this.entrance.play();
    JJCTeamModel.ArenaTeamReq_1171002();
    this.askStandings();
    this.startTimers();
  }

  /** Whoever closes the own team has seen its applications. */
  override onRefresh(): void {
    this.showRedPoint();
  }

  protected override doDestroy(): void {
    this.restoreMusic?.();
  }

  protected override reactions(): Reactions {
    const showRedPoint = () => this.showRedPoint();
    const hideRedPoint = () => {
      JJCTeamData.haveInvite = JJCTeamData.haveApply = false;
      this.showRedPoint();
    };
    return {
      [EEvent.jjc_1171001]: reply => this.showRanks(reply),
      [EEvent.jjc_1171002]: () => this.onTeam(),
      [EEvent.jjc_1171005]: () => this.startTimers(),
      [EEvent.jjc_1171021]: () => this.onDefenceSaved(),
      [EEvent.jjc_1171018]: this.askStandings,
      [EEvent.jjc_1171032]: this.askStandings,
      [EEvent.jjc_1171026]: openNewTeam,
      [EEvent.jjc_1171022]: showRedPoint,
      [EEvent.jjc_1171027]: showRedPoint,
      // Those who stay get it, too. Their captain may have unread applications, which show again with the new team.
      [EEvent.jjc_1171006]: () => (this.btn_fight.redPoint = false),
      [EEvent.jjc_team_hide_apply]: hideRedPoint,
      [EEvent.jjc_team_hide_hall]: hideRedPoint,
    };
  }

  private showRedPoint(): void {
    this.btn_fight.redPoint = JJCTeamData.isMarked;
  }

  private readonly askStandings = (): void => {
    JJCTeamModel.ArenaTeamRankReq_1171001();
    JJCTeamModel.ArenaTeamDataResp_1171005();
  };

  private showRanks({ ranks, rank, point }: Reply<ProtoDef.onArenaTeamRankReq_1171001>): void {
    const podium = [this.top_1, this.top_2, this.top_3];
    for (const [i, cell] of podium.entries()) {
      cell.visible = i < ranks.length;
      if (cell.visible) cell.updateCell(ranks[i]);
    }
    this.list.update(ranks.slice(podium.length));
    this.lbl_myRank.text = `${L.getLan(TEXT_MY_RANK)}：${rank || L.getLan(TEXT_UNRANKED)}`;
    this.lbl_myPoint.text = `${L.getLan(TEXT_POINTS)}：${point}`;
    this.lbl_myPoint.visible = rank > 0;
  }

  private onTeam(): void {
    const isSignedUp = JJCTeamData.checkSignUp();
    const teamText = isSignedUp ? TEXT_OPPONENTS : TEXT_MY_TEAM;
    this.btn_fight.lan = JJCTeamData.checkHaveTeam() ? teamText : TEXT_HALL;
    this.showRedPoint();
    // The fight order screen needs the members' line-ups.
    if (isSignedUp && JJCTeamData.checkIsLeader()) JJCTeamModel.ArenaTeamOpponentDataReq_1171031(JJCTeamData.teamId);
  }

  private onDefenceSaved(): void {
    if (!JJCTeamData.checkSignUp()) return;
    JJCTeamModel.ArenaTeamRankReq_1171001();
    if (JJCTeamData.checkIsLeader()) JJCTeamModel.ArenaTeamReq_1171002();
  }

  private onFight(): void {
    if (!JJCTeamData.myTeamInfo) return;
    if (!JJCTeamData.checkHaveTeam()) R.notifyView(EEvent.jjc_team_hall);
    else if (!JJCTeamData.checkSignUp()) R.notifyView(EEvent.jjc_team_my_team);
    else if (JJCTeamData.checkIsLeader()) R.notifyView(EEvent.jjc_team_opponent);
    else MsgTips.tipsError2Tag(TEXT_CAPTAIN_ONLY);
  }

  private onRecords(): void {
    if (JJCTeamData.checkSignUp()) R.notifyView(EEvent.jjc_team_record);
    else MsgTips.tipsError('未组队报名');
  }

  private startTimers(): void {
    const { baseData } = JJCTeamData;
    if (!baseData) return;
    this.lbl_time.start(baseData.endTime, { format: timeLeftText });
    if (baseData.recoveryTime) {
      this.recoveryEnd = TimeUtils.getServerTime() + baseData.recoveryTime;
      ATools.loop(1000, this, this.tickRecovery);
    } else {
      timers.clear(this, this.tickRecovery);
      R.notifyView(EEvent.jjc_team_2);
    }
  }

  private tickRecovery(): void {
    const diff = this.recoveryEnd - TimeUtils.getServerTime();
    if (diff > 0) R.notifyView(EEvent.jjc_team_1, { diff });
    else JJCTeamModel.ArenaTeamDataResp_1171005();
  }
}
