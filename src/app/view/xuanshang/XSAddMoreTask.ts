import { XuanShangModel } from '#app/model/XuanShangModel';
import { CountDialog } from '#app/view/tips/CountDialog';
import type { BountyUseType } from '#enums/bounty';
import type { GItem } from '#formats/records';

/** Asks how many items to turn into tasks. `num` is the most that may be used. */
export class XSAddMoreTask extends CountDialog<{ itemData: GItem; num: number; useType: BountyUseType }> {
  protected override onCreate(): void {
    const { itemData, num } = this.data;
    this.ask({ title: '选择使用数量', item: itemData, button: '使用', max: num, value: num, typed: false });
  }

  protected confirm(): void {
    XuanShangModel.taskAdd(this.data.useType, this.count);
    this.close();
  }
}
