import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { ItemData } from '#app/data/ItemData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { type Node, type Pointer, timers, tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface SuperTeamTaskView extends Nodes<'superTask/SuperTaskTeamView'> {}

const CAMP_INDEXES = [0, 1, 2, 3, 4, 5] as const;
/** Degrees from the top, by the distance between two camp indexes. */
const ANGLES = [0, 40, 76, 180, 284, 320];
const CURRENT = { scale: 1, radius: 425 };
const OTHER = { scale: 0.9, radius: 450 };
const TURN_MS = 500;

const around = (index: number): number => (index + CAMP_INDEXES.length) % CAMP_INDEXES.length;

/** The camp trial: a wheel of the six camps. Each camp is a spoke with a button at its end. */
export class SuperTeamTaskView extends AView {
  override $viewName = 'SuperTeamTaskView';
  private current = 0;
  /** Whether the finger went down on the wheel. */
  private isHeld = false;

  protected override onCreate(): void {
    this.showBack();
    this.showCoins(EFuncType.TeamTask, GameRuleType.TeamTask);
    this.lbl_shop.text = L.getLan(C.FunctionOpenCfg[EFuncType.TaskShop]!.name);
    this.btn_shop.on('click', this, () => ShopCtrl.OpenShop(EFuncType.TaskShop));
    this.btn_fight.on('click', this, this.onFight);
    this.btn_left.on('click', this, () => this.turnTo(this.current - 1));
    this.btn_right.on('click', this, () => this.turnTo(this.current + 1));
    for (const i of CAMP_INDEXES)
      this[`btn_camp${i}`].on('click', this, ({ hasMoved }: Pointer) => {
        // A short swipe ends on the camp where it began.
        if (!hasMoved) this.turnTo(i);
      });
    this.box_wheel.on('down', this, () => (this.isHeld = true));
    for (const event of ['up', 'out'] as const) this.on(event, this, this.onRelease);
    this.moveSpokes(0);
    this.showCamp();
    this.showProgress();
    SuperTaskModel.CampDataReq();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.SuperSelectResp, EEvent.SuperChallengeResp];
  }

  override handleMessage(): void {
    this.showProgress();
  }

  /** The guide points at this. */
  get fightNode(): Node {
    return this.btn_fight;
  }

  private onRelease({ x, start, hasMoved }: Pointer): void {
    if (this.isHeld && hasMoved) this.turnTo(this.current - Math.sign(x - start.x));
    this.isHeld = false;
  }

  private onFight(): void {
    if (!SuperTaskData.campData) {
      SuperTaskModel.CampDataReq();
      return;
    }
    SuperTaskData.campType = this.current;
    R.notifyView(EEvent.SuperTeamSelect);
  }

  private turnTo(index: number): void {
    const target = around(index);
    if (target === this.current) return;
    // Across the seam between the first and the last camps the wheel takes the short way.
    const distance = target - this.current;
    const lap = Math.abs(distance) > CAMP_INDEXES.length / 2 ? -360 * Math.sign(distance) : 0;
    for (const i of CAMP_INDEXES) {
      this[`spoke${i}`].rotation += lap;
      this[`btn_camp${i}`].rotation -= lap;
    }
    this.current = target;
    this.moveSpokes(TURN_MS);

    tweens.clearAll(this.box_scenery);
    tweens.to(this.box_scenery, { alpha: 0 }, TURN_MS / 2, { done: () => this.fadeInCamp() });
    this.showProgress();
    this.box_progress.visible = false;
    timers.once(TURN_MS, this, this.revealProgress);
  }

  private moveSpokes(ms: number): void {
    const move = (node: Node, values: Record<string, number>): void => {
      tweens.clearAll(node);
      if (ms) tweens.to(node, values, ms);
      else Object.assign(node, values);
    };
    for (const i of CAMP_INDEXES) {
      const distance = i - this.current;
      const rotation = ANGLES[Math.abs(distance)] * Math.sign(distance);
      const { scale, radius } = distance ? OTHER : CURRENT;
      move(this[`spoke${i}`], { rotation, scaleX: scale, scaleY: scale, height: radius });
      move(this[`btn_camp${i}`], { rotation: -rotation });
    }
  }

  private fadeInCamp(): void {
    this.showCamp();
    tweens.to(this.box_scenery, { alpha: 1 }, TURN_MS / 2);
  }

  private showCamp(): void {
    const camp = this.current + 1;
    this.img_bg.src = PathMgr.getHeroHall(camp);
    this.img_champion.src = PathMgr.getUnRes(`superTask/champion_${camp}.png`);
    this.lbl_camp.text = `${ItemData.getTeamName(camp)}试炼`;
  }

  private revealProgress(): void {
    this.box_progress.visible = true;
  }

  private showProgress(): void {
    for (const [i, label] of [this.lbl_previous, this.lbl_current, this.lbl_next].entries())
      label.text = `(${SuperTaskData.msgCampMax[around(this.current + i - 1)] ?? 0}/${SuperTaskData.maxLength})`;
  }
}
