import { ItemBox } from '#core/component/ItemBox';
import { TimeUtils } from '#core/utils/TimeUtils';
import { VipExpSource } from '#enums/vip';
import type { MsgVipIntegral } from '#formats/messages/vip';
import type { Nodes } from '#generated/nodes';

export interface VipLogItem extends Nodes<'vip/VipLogItem'> {}

const SOURCES: Partial<Record<number, string>> = {
  [VipExpSource.VipTask]: 'vip任务',
  [VipExpSource.DailyTask]: '日常任务',
  [VipExpSource.VipShop]: 'vip商店消耗',
};

export class VipLogItem extends ItemBox<MsgVipIntegral> {
  protected override dataChanged(): void {
    const { time, change, changeAfter, source } = this.item;
    this.lbl_time.text = TimeUtils.dateFormat('yyyy-MM-dd hh:mm:ss', time);
    this.lbl_change.text = change > 0 ? `+${change}` : String(change);
    this.lbl_after.text = String(changeAfter);
    this.lbl_source.text = SOURCES[source] ?? '充值';
  }
}
