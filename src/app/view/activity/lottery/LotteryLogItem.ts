import { FounLogItem } from '#app/view/fountain/FounLogItem';
import { C } from '#core/config/C';
import type { GItem } from '#formats/records';

/** A line of the lottery's log, in the words of the wishing pool's log. */
export class LotteryLogItem extends FounLogItem {
  protected override prizeOf(rowId: number): GItem | undefined {
    return C.BusActDrawCfg[rowId]?.con;
  }
}
