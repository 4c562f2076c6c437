import { ItemModel } from '#app/model/ItemModel';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { type Callback, callBack, timers } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface ItemTimeLimit extends Nodes<'tips/ItemTimeLimitView'> {}

const TEXT_VALID_FOR = 4000114;
const TEXT_VANISHES = 4000115;

/** Counts down a prop's remaining time, and has it removed when it expires. */
export class ItemTimeLimit extends AComponent {
  /** Called each second with the seconds left. When set, the component shows nothing itself. */
  timerCb: Callback<[seconds: number]> = null;

  /** `overDueTime` is on the server's clock. */
  constructor(
    private overDueTime = 0,
    private propCode = 0,
    private propId = 0,
  ) {
    super();
  }

  setData(overDueTime: number, propCode: number, propId: number): void {
    Object.assign(this, { overDueTime, propCode, propId });
    this.start();
  }

  protected override onCreate(): void {
    this.start();
  }

  private start(): void {
    if (!this.propId || !this.isCreated || !this.isAwaked) return;
    ATools.loop(1000, this, this.tick);
  }

  private tick(): void {
    const left = Math.max(0, this.overDueTime - TimeUtils.getServerTime());
    this.img_line.visible = !this.timerCb;
    this.lbl_time.text = this.timerCb ? '' : this.write(left);
    if (!left) {
      timers.clear(this, this.tick);
      this.settle();
    }
    // Called last: it may close the window that holds this component.
    callBack(this.timerCb, left);
  }

  private get vanishes(): boolean {
    return C.PropCfg[this.propId]?.autoDestory === 1;
  }

  private write(left: number): string {
    if (!left) return '已过期';
    return L.getLanFM(TEXT_VALID_FOR, TimeUtils.format2(left, true)) + (this.vanishes ? L.getLan(TEXT_VANISHES) : '');
  }

  private settle(): void {
    if (this.vanishes) ItemModel.removeItem([this.propCode]);
    else R.notifyView('ItemModel.ItemChange');
  }
}
