import { ItemData } from '#app/data/ItemData';
import { composable } from '#app/data/item/pieces';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GProp } from '#formats/messages/props';
import type { Nodes } from '#generated/nodes';

export interface PieceItem extends Nodes<'bag/PieceItem'> {}

/** Pieces in the bag, and how many of them make a whole. */
export class PieceItem extends ItemBox<{ data: GProp }> {
  protected override onCreate(): void {
    this.soundClose = false;
    this.icon.clickType = EItemCilckType.None;
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const piece = this.item.data;
    const isReady = composable(piece) > 0;
    this.icon.setItem(RoleAttrEnum.Prop, piece.propId, 0);
    this.m_pPro.max = ItemData.getComposeNum(piece.propId);
    this.m_pPro.color = isReady ? 'green' : 'gold';
    this.m_pPro.value = piece.num;
    this.m_pPro.setText();
    this.img_red.visible = isReady;
  }

  private onTap(): void {
    const { propId: id, num, propCode } = this.item.data;
    const data = { attr: RoleAttrEnum.Prop, id, num, propCode };
    R.notifyView(EEvent.ItemInfo, { data, clkSource: PClkSource.Bag });
  }
}
