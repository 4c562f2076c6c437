import { FundData } from '#app/data/FundData';
import { AView } from '#core/base/AView';
import { EFundListType } from '#enums/offers';
import type { Nodes } from '#generated/nodes';

export interface FundPreview extends Nodes<'fund/FundPreview'> {}

/** All days of a tier. The data is the tier's `type`. */
export class FundPreview extends AView<number> {
  protected override onCreate(): void {
    this.list.array = FundData.getCfgListByType(this.viewInfo?.data ?? 0, EFundListType.Preview);
  }
}
