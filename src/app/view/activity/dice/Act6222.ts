import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { ActDiceData } from '#app/data/ActDiceData';
import { hasDoneTask, settingOf, turnCost } from '#app/data/activityRows';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ActDiceModel } from '#app/model/ActDiceModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { PathMgr } from '#core/utils/PathMgr';
import { type Image, Skeleton, timers } from '#engine';
import { EActValueType } from '#enums/activity';
import { DEFAULT_DICE } from '#enums/activityGames';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';
import { countDownToEnd } from '../countdowns';
import { bindRules } from '../rulesButton';
import { Walker } from './Walker';

export interface Act6222 extends Nodes<'activity/fish6222/Act6222'> {}

type Throw = Reply<ProtoDef.onFishRiskThrowReq_1360003>;

/** The key of the stored "skip the animation" setting. */
const SKIP_KEY = 'Act6222';
const DEFAULT_WALKER = 143_013;
const ROLL_MS = 400;
/** Before the walk, and before the reward. */
const PAUSE_MS = 300;
/** The rolled face stays this long. */
const READY_AFTER_MS = 3000;

/** The dice board. A throw is rolled, walked, and only then rewarded. */
export class Act6222 extends ActivityBase<Cfg<'FishRiskRewardCfg'>> {
  private walker!: Walker;
  private readonly animatedDice = new Skeleton(PathMgr.getDragonbone('TouZi'));
  /** The throw that is being played. The dice ignores taps meanwhile; before the reply, the guard does that. */
  private playing: Throw | null = null;
  private diceCount = 0;

  protected override onCreate(): void {
    const { activityId } = this;
    const cells = this.box_board.children as Image[];
    for (const { local, reward } of this.configList) (cells[local]?.childAt(0) as ItemIcon)?.setItemJSON(reward[0]);
    this.walker = new Walker(this.box_model, cells, settingOf(activityId, EActValueType.Mail1, DEFAULT_WALKER));
    this.point_dice.addChild(this.animatedDice).visible = false;
    this.img_gou.visible = LocalSaveData.getItem(SKIP_KEY) === true;
    bindRules(this.img_help, EFuncType.Act6222, GameRuleType.Act6222);
    countDownToEnd(this.lbl_time, activityId);
    this.box_dice.on('click', this, this.onDice);
    this.img_add_dice.on('click', this, this.openTasks);
    this.img_jump.on('click', this, this.onSkipSwitch);
    this.dimWhileWaiting(this.box_dice, ProtoDef.onFishRiskThrowReq_1360003);
    ActDiceData.hasBoard = true;
    ActDiceModel.FishRiskTaskReq_1360001(activityId);
  }

  override onRefresh(marksSeen = true): void {
    super.onRefresh(marksSeen);
    this.setModelsPosition();
    const hadNone = this.diceCount === 0;
    this.showDiceCount();
    if (hadNone && this.diceCount > 0) this.showReady();
  }

  protected override setModelsPosition(): void {
    if (!this.playing) this.walker.stand();
  }

  override switchOtherTab(): void {
    if (this.playing) this.finishThrow();
  }

  protected override onDestroy(): void {
    ActDiceData.hasBoard = false;
    // Not from inside the closing of the window.
    if (this.playing) timers.frameOnce(1, ActDiceData, ActDiceData.showReward);
    super.onDestroy();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Activity_1360001]: () => {
        this.img_mission_red.visible = hasDoneTask(ActDiceData.IData_mission_6222[this.activityId]);
      },
      [EEvent.Activity_1360002]: ({ local }) => this.playing || this.walker.appearAt(local),
      [EEvent.Activity_1360003]: reply => this.roll(reply),
    };
  }

  // --- The dice ----------------------------------------------------------------------------

  private showDiceCount(): void {
    const { attr, id } = turnCost(this.activityId, DEFAULT_DICE);
    this.diceCount = MoneyMgr.getMoneyNum(attr, id);
    this.lbl_dice_num.text = String(this.diceCount);
    this.lbl_dice_num.color = this.diceCount ? '#6c3a2a' : '#e01b06';
    this.img_dice_red.visible = this.diceCount > 0;
  }

  /** Plays a clip of the animated dice; without one, the still dice shows. */
  private animateDice(clip?: 'newAnimation' | 'roll'): void {
    this.animatedDice.visible = clip !== undefined;
    this.img_dice.visible = clip === undefined;
    if (clip) this.animatedDice.play(clip, true);
    else this.animatedDice.stop();
  }

  private showReady(): void {
    timers.clear(this, this.showReady);
    this.animateDice(this.diceCount > 0 ? 'newAnimation' : undefined);
  }

  private onDice(): void {
    if (this.playing) return;
    if (MoneyMgr.checkMoneyJSON(turnCost(this.activityId, DEFAULT_DICE)))
      ActDiceModel.FishRiskThrowReq_1360003(this.activityId);
    else this.openTasks();
  }

  private openTasks(): void {
    R.notifyView(EEvent.ActMission6222, { actId: this.activityId, actNum: this.activityNum });
  }

  private onSkipSwitch(): void {
    this.img_gou.visible = !this.img_gou.visible;
    LocalSaveData.setItem(SKIP_KEY, this.img_gou.visible);
  }

  // --- A throw -----------------------------------------------------------------------------

  private roll(result: Throw): void {
    this.playing = result;
    this.showDiceCount();
    this.img_dice.src = PathMgr.getRes(`activity/fish6222/act6222_${result.point}.png`);
    this.animateDice('roll');
    timers.once(ROLL_MS, this, this.animateDice);
    timers.once(READY_AFTER_MS, this, this.showReady);
    // The player may have changed the tab before the reply came.
    if (this.parent) timers.once(ROLL_MS + PAUSE_MS, this, this.walk);
    else this.finishThrow();
  }

  private walk(): void {
    const { local } = this.playing!;
    const onArrived = () => timers.once(PAUSE_MS, this, this.finishThrow);
    if (this.img_gou.visible) this.walker.appearAt(local);
    this.walker.walkTo(local, onArrived);
  }

  private finishThrow(): void {
    timers.clear(this, this.walk);
    timers.clear(this, this.finishThrow);
    this.walker.appearAt(this.playing!.local);
    this.playing = null;
    ActDiceData.showReward();
  }
}
