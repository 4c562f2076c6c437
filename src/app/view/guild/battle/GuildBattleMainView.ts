import type { CountdownLabel } from '#app/components/base/CountdownLabel';
import { GuildData } from '#app/data/GuildData';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { EGuildBtnPos, GuildBattleState, GuildPanelFlog, GuildTeamType } from '#enums/guild';
import { WAR_ROUNDS } from '#enums/guildModes';
import type { Nodes } from '#generated/nodes';
import { GuildButton } from '../comp/GuildButton';
import { GuildButtonConfig } from '../comp/GuildButtonConfig';
import { GuildView } from '../GuildView';
import type { FighterRow } from './GuildBattleItem';

export interface GuildBattleMainView extends Nodes<'guild/battle/GuildBattleMainView'> {}

const TEXT_SEASON = 5000120;
const TEXT_ENDED = 5000202;
const TEXT_SEASON_OVER = 5000205;
const TEXT_ROUND_OVER = 5000206;
const TEXT_ATTACKS_LEFT = 5000279;

const RELOAD_DELAY_MS = 1000;
/** The buttons that stay when the season has ended. */
const LASTING_BUTTONS = ['RankReward', 'King'];

/** The battlefield of the guild war: the two guilds of the round, and the members of one of them. */
export class GuildBattleMainView extends GuildView {
  override $viewName = 'GuildBattleMainView';

  private side = GuildTeamType.Enemy;
  private buttons: GuildButton[] = [];

  protected override onCreate(): void {
    GuildData.setPanelFlog(GuildPanelFlog.Battle, true);
    this.showBack();
    this.keepBelowNotch(this.box_page);
    this.initButtons();
    this.tab_own.on('click', this, () => this.selectSide(GuildTeamType.Myself));
    this.tab_enemy.on('click', this, () => this.selectSide(GuildTeamType.Enemy));
    this.img_mask.on('click', this, () => (this.box_next.visible = false));
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.GuildBattle));
    this.updateView();
    OpeningRequests.record(() => this.requestInfo());
  }

  private initButtons(): void {
    // The bar of the back button was added last, and would cover them.
    this.addChild(this.box_buttons);
    this.buttons = GuildButtonConfig.getBtnCfgs(EGuildBtnPos.BattleBottom).map(entry => {
      const button = this.box_buttons.addChild(new GuildButton());
      button.setButton(entry);
      return button;
    });
  }

  protected override doDestroy(): void {
    GuildData.setPanelFlog(GuildPanelFlog.Battle, false);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveBattleInfo, EEvent.UpdateGuildRedPoint];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.ReceiveBattleInfo) this.updateView();
    else for (const button of this.buttons) button.updateRedPoint();
  }

  private updateView(): void {
    const info = GuildWarData.getBattleInfo();
    if (!info) return;
    const { status, stage, groupGrade, fightCount } = info;
    const season = L.getLanFM(TEXT_SEASON, stage);
    this.lbl_season.text = season;
    this.lbl_league.text = `${GuildWarData.getLevelName(groupGrade)}组`;
    const round = `第${fightCount}/${WAR_ROUNDS}轮比赛`;
    // The next round's opponents show from the top.
    if (round !== this.lbl_round.text) this.list.array = [];
    this.lbl_round.text = round;
    this.lbl_attacks.text = L.getLanFM(TEXT_ATTACKS_LEFT, GuildWarData.attacksLeft());
    this.lbl_end.text = `${season} ${L.getLan(TEXT_ENDED)}`;
    this.com_own.setTeamInfo(GuildWarData.getTeamInfo(GuildTeamType.Myself));
    this.com_enemy.setTeamInfo(GuildWarData.getTeamInfo(GuildTeamType.Enemy));
    this.lbl_bye.visible = !this.com_enemy.visible;
    this.updateList();
    this.showTime(status, info.time);
    this.setActEnd(status === GuildBattleState.ActivityEnd);
  }

  private showTime(status: GuildBattleState, end: number): void {
    const { lbl_time, lbl_nextTime } = this;
    for (const label of [lbl_time, lbl_nextTime]) {
      label.stop();
      label.text = '';
    }
    this.box_next.visible = status === GuildBattleState.FightEnd;
    if (status === GuildBattleState.Fighting) this.countDown(lbl_time, end, '本轮剩余：');
    else if (status === GuildBattleState.ActivityEnd) lbl_time.text = L.getLan(TEXT_SEASON_OVER);
    else if (status === GuildBattleState.FightEnd) {
      lbl_time.text = L.getLan(TEXT_ROUND_OVER);
      this.countDown(lbl_nextTime, end);
    }
  }

  private countDown(label: CountdownLabel, end: number, caption = ''): void {
    const onEnd = () => timers.once(RELOAD_DELAY_MS, this, this.requestInfo);
    label.start(end, { format: left => (left ? caption + TimeUtils.format2(left, true) : ''), onEnd });
    // A server that is late with the next phase names the same end again, which the label reports only once.
    if (!label.secondsLeft) onEnd();
  }

  private requestInfo(): void {
    GuildWarModel.ReqBattleInfo();
  }

  private setActEnd(hasEnded: boolean): void {
    this.box_match.visible = !hasEnded;
    this.box_end.visible = hasEnded;
    for (const button of this.buttons) button.visible = !hasEnded || LASTING_BUTTONS.includes(button.name);
  }

  private updateList(): void {
    const { side } = this;
    const isOwn = side === GuildTeamType.Myself;
    const canFight = isOwn || GuildWarData.getRoleBattleInfo() !== undefined;
    const members = [...(GuildWarData.getTeamInfo(side)?.info ?? [])].sort((a, b) => b.point - a.point);
    this.img_ownOn.visible = isOwn;
    this.img_enemyOn.visible = !isOwn;
    this.list.update(members.map((member): FighterRow => ({ member, side, canFight })));
  }

  private selectSide(side: GuildTeamType): void {
    if (side === this.side) return;
    this.side = side;
    this.list.array = [];
    this.updateList();
    this.requestInfo();
  }
}
