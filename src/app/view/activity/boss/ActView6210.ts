import { SShowModel } from '#app/components/model/SShowModel';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { claimState } from '#app/components/rewards/ClaimButton';
import { ActBossData } from '#app/data/ActBossData';
import { type ActivityRef, periodRows, settingOf } from '#app/data/activityRows';
import { BattleSetData } from '#app/data/BattleSetData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ActBossModel } from '#app/model/ActBossModel';
import { ActivityModel } from '#app/model/ActivityModel';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { type Label, type Point, timers } from '#engine';
import { EActValueType } from '#enums/activity';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';
import { bindRules } from '../rulesButton';
import type { PointTier } from './ActViewListItem6210';

export interface ActView6210 extends Nodes<'activity/a6210/ActivityView6210_1'> {}

const FORMATION = FormationType.ACT_BOSS_6210;
const TEXT_BUY_ATTEMPT = 6209100;
const TEXT_NO_FORMATION = 1190007;
const DEFAULT_ATTEMPTS = 5;
const TIER_ORDER = ['ready', 'unreached', 'claimed'];

/** The boss activity: a panel to fight it, and the list of point tiers. */
export class ActView6210 extends ActivityBase {
  private figure: SShowModel | null = null;

  protected override onCreate(): void {
    const activity: ActivityRef = { actId: this.activityId, actNum: this.activityNum };
    bindRules(this.img_rule, EFuncType.Act6210, GameRuleType.Act6210);
    this.btn_boss.on('click', this, this.onClickBoss);
    this.btn_reward.on('click', this, this.onClickReward);
    this.box_preview.on('click', this, () => R.notifyView(EEvent.ActRewardPreview6210, activity));
    this.btn_shop.on('click', this, () => R.notifyView(EEvent.ActShop6210, activity));
    this.btn_add.on('click', this, () => this.ifKnown(() => this.onBuyTimes()));
    this.btn_fight.on('click', this, () => this.ifKnown(() => this.onFight()));
    this.dimWhileWaiting(this.btn_fight, ProtoDef.onBossChallengeReq_1213002);
    this.dimWhileWaiting(this.btn_add, ProtoDef.onBuyBossTimesReq_1213005);
    this.onClickBoss();
    // By then the window has placed the page.
    timers.frameOnce(2, this, this.showFigure);
    this.runTimer();
    ActivityModel.RequestActivityData(this.activityId);
  }

  override onRefresh(marksSeen = true): void {
    if (marksSeen) this.updateRedPoint();
    this.updateBossView();
    this.setModelsPosition();
  }

  protected override getTimeLabel(): Label {
    return this.lbl_time;
  }

  override getObservers(): NotificationName[] {
    return [
      EEvent.Activity_1213001,
      EEvent.Activity_1213002,
      EEvent.Activity_1213003,
      EEvent.Activity_1213004,
      EEvent.Activity_1213005,
    ];
  }

  override handleMessage(name: string): void {
    this.updateBossView();
    this.updateRewardView();
    // The update of open screens requests that again, and leaves the player where they are.
    if (name === EEvent.Activity_1213001 && !ScreenUpdate.isRunning) this.onClickBoss();
  }

  // --- What is shown -----------------------------------------------------------------------

  private get feetPoint(): Point {
    return this.point_model.toStage(0, 0);
  }

  private get boughtAttempts(): number {
    return ActBossData.IData_6210?.hasBuyTimes ?? 0;
  }

  private get purchasesLeft(): number {
    return settingOf(this.activityId, EActValueType.Mail2) - this.boughtAttempts;
  }

  protected override setModelsPosition(): void {
    this.figure?.setPos(this.feetPoint);
  }

  private showFigure(): void {
    const modelId = settingOf(this.activityId, EActValueType.Mail1);
    if (!modelId) return;
    const figure = this.box_model.addScript(SShowModel);
    const onModelLoaded = () => figure.isPlayVoice(true);
    figure.init({
      node: this.box_model,
      point: this.feetPoint,
      sceneKey: 'ActView6210',
      canVoice: false,
      keepsSize: true,
      cb: onModelLoaded,
    });
    figure.showModel(modelId);
    this.figure = figure;
  }

  private showBossPanel(isBoss: boolean): void {
    this.box_boss.visible = this.img_bossOn.visible = isBoss;
    this.box_tiers.visible = this.img_rewardOn.visible = !isBoss;
  }

  private updateBossView(): void {
    const left = ActBossData.IData_6210?.times ?? 0;
    const total = settingOf(this.activityId, EActValueType.Param, DEFAULT_ATTEMPTS) + this.boughtAttempts;
    this.lbl_times.text = ActBossData.IData_6210 ? `${left}/${total}` : '';
    this.lbl_times.color = left > 0 ? '#5bff00' : '#ff0000';
    this.btn_fight.redPoint = left > 0;
    this.btn_add.visible = this.purchasesLeft > 0;
    this.img_shopRed.visible = ActBossData.check6210ShopRed(this.activityId, this.activityNum);
  }

  private updateRewardView(): void {
    const { points } = ActBossData;
    const tiers = periodRows(C.BusActPointsRewardCfg, this.activityId, this.activityNum).map(
      (row): PointTier => ({ row, state: claimState(points >= row.points.min, ActBossData.isClaimed(row.id)) }),
    );
    this.list_tier.update(tiers.sort((a, b) => TIER_ORDER.indexOf(a.state) - TIER_ORDER.indexOf(b.state)));
    this.lbl_points.text = String(points);
    this.img_rewardRed.visible = ActBossData.check6210RewardRed(this.activityId, this.activityNum);
  }

  // --- Taps --------------------------------------------------------------------------------

  private onClickBoss(): void {
    this.showBossPanel(true);
  }

  private onClickReward(): void {
    this.showBossPanel(false);
  }

  /**
   * Before the server has told the attempts, all would seem used, and the next one cheap. A tap then asks again, in case
   * the first request was refused.
   */
  private ifKnown(act: () => void): void {
    if (ActBossData.IData_6210) act();
    else ActivityModel.RequestActivityData(this.activityId);
  }

  private onBuyTimes(): void {
    const { activityId, purchasesLeft } = this;
    const next = this.boughtAttempts + 1;
    const prices = periodRows(C.BusActBossChallengeCfg, activityId, this.activityNum);
    const cost = prices.find(({ times }) => times.min <= next && next <= times.max)?.cost;
    if (!cost) return;
    askToConfirm(
      L.getLanFM(TEXT_BUY_ATTEMPT, purchasesLeft),
      () => {
        if (MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) ActBossModel.BuyBossTimesReq_1213005(activityId);
      },
      { cost },
    );
  }

  private onFight(): void {
    const { activityId } = this;
    if (!ActBossData.check6210FightRed()) MsgTips.tipsError('挑战次数不足');
    else R.notifyView(EEvent.Battle_BattleSetView, { formationType: FORMATION, cBack: () => doFight(activityId) });
  }
}

function doFight(activityId: number): void {
  if (BattleSetData.getBattleTeamData(FORMATION).team.length) ActBossModel.BossChallengeReq_1213002(activityId);
  else MsgTips.tipsError2Tag(TEXT_NO_FORMATION);
}
