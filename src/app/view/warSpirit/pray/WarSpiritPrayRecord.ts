import { ItemBox } from '#core/component/ItemBox';
import type { MsgWinningRecord } from '#formats/messages/warSpirits';
import type { Nodes } from '#generated/nodes';
import { recordLine } from './recordLine';

export interface WarSpiritPrayRecord extends Nodes<'warSpirit/pray/WarSpiritPrayRecord'> {}

/** A line of the log window. Its ground is light, that of `WarSpiritPrayLogItem` is dark. */
export class WarSpiritPrayRecord extends ItemBox<MsgWinningRecord> {
  protected override dataChanged(): void {
    this.lbl_text.text = recordLine(this.item, false);
  }
}
