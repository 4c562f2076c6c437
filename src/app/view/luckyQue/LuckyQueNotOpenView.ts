import { LuckyQueData } from '#app/data/LuckyQueData';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface LuckyQueNotOpenView extends Nodes<'luckyQue/LuckyQueNotOpen'> {}

const secondsLeft = (): number => LuckyQueData.starTime - TimeUtils.getServerTime();

/** Counts down to the start of the lucky quiz, then opens it. */
export class LuckyQueNotOpenView extends AView {
  protected override onCreate(): void {
    this.showTime();
    timers.loop(1000, this, this.tick);
  }

  private showTime(): void {
    this.lbl_time.text = AUtils.splitTime(secondsLeft());
  }

  private tick(): void {
    this.showTime();
    if (secondsLeft() >= 0) return;
    timers.clear(this, this.tick);
    this.close();
    R.notifyView(EEvent.LuckyQueOpen);
  }
}
