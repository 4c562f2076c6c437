import { MsgTips } from '#app/components/pop/MsgTips';
import { DungeonData } from '#app/data/DungeonData';
import { ItemData } from '#app/data/ItemData';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { refusalOf } from './supplies';

export interface DungeonItemIcon extends Nodes<'dungeon/DungeonItemIcon'> {}

/** A supply slot of the main screen. */
export class DungeonItemIcon extends AComponent {
  private itemId = 0;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  setItemId(itemId: number): void {
    this.itemId = itemId;
    this.icon.setItem(RoleAttrEnum.Prop, itemId, 0);
    this.icon.hideNum();
    this.lbl_name.text = this.icon.getItemName();
    this.lbl_count.text = AUtils.numberFormat(ItemData.getPropNum(itemId));
  }

  private onTap(): void {
    if (!this.itemId || !DungeonData.getDungeonOpen()) return;
    const refusal = refusalOf(this.itemId);
    if (refusal) MsgTips.tipsError2Tag(refusal);
    else R.notifyView(EEvent.DungeonBuyTips_Open, this.itemId);
  }
}
