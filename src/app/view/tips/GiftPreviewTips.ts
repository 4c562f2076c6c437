import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { Nodes } from '#generated/nodes';

export interface GiftPreviewTips extends Nodes<'tips/GiftPreviewTips'> {}

const ROW = 97;
/** More rows than these scroll. */
const MOST = 3;
const FOOT = 28;

/** Previews a gift's contents, the guaranteed ones first. */
export class GiftPreviewTips extends AView<number> {
  protected override onCreate(): void {
    const giftId = this.viewInfo?.data;
    if (giftId) this.setGiftId(giftId);
  }

  setGiftId(giftId: number): void {
    const { mustGetItem = [], item = [] } = C.GiftCfg[giftId] ?? {};
    const contents = [...mustGetItem, ...item].filter(({ weight }) => weight > 0);
    const { list } = this;
    const rows = Math.min(MOST, Math.ceil(contents.length / 4));
    this.height = list.y + rows * (ROW + list.gapY) - list.gapY + FOOT;
    list.array = contents;
  }
}
