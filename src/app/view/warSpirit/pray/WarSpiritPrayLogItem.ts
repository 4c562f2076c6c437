import { ItemBox } from '#core/component/ItemBox';
import type { MsgWinningRecord } from '#formats/messages/warSpirits';
import type { Nodes } from '#generated/nodes';
import { recordLine } from './recordLine';

export interface WarSpiritPrayLogItem extends Nodes<'warSpirit/pray/WarSpiritPrayLogItem'> {}

export class WarSpiritPrayLogItem extends ItemBox<MsgWinningRecord> {
  protected override dataChanged(): void {
    this.lbl_text.text = recordLine(this.item);
  }
}
