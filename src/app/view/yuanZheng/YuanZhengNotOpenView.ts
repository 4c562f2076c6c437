import { YuanZhengData } from '#app/data/YuanZhengData';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface YuanZhengNotOpenView extends Nodes<'yuanZheng/YuanZhengNotOpen'> {}

const TICK_MS = 1000;

const secondsLeft = (): number => YuanZhengData.beginTime - TimeUtils.getServerTime();

/** Counts down to the expedition's next window, and closes when it begins. */
export class YuanZhengNotOpenView extends AView {
  protected override onCreate(): void {
    this.showBack();
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.YuanZheng));
    this.showTime();
    timers.loop(TICK_MS, this, () => (secondsLeft() > 0 ? this.showTime() : this.close()));
  }

  private showTime(): void {
    const left = Math.max(0, secondsLeft());
    this.lbl_time.text = TimeUtils.formatLeft(left);
  }
}
