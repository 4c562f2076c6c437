import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import type { Nodes } from '#generated/nodes';

export interface ShenqiItem extends Nodes<'bag/ShenqiItem'> {}

/** An artifact in the bag. */
export class ShenqiItem extends ItemBox<{ shenqiId: number; num: number; id?: number }> {
  protected override onCreate(): void {
    this.soundClose = false;
    this.icon.clickType = EItemCilckType.None;
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { shenqiId, num } = this.item;
    this.icon.setItem(RoleAttrEnum.Shenqi, shenqiId, num);
  }

  private onTap(): void {
    const { shenqiId: churId, id: code } = this.item;
    R.notifyView(EEvent.ChurInfo, { itemData: { churId, code }, clkSource: SClkSource.Bag });
  }
}
