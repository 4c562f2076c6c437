import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritItem extends Nodes<'warSpirit/WarSpiritItem'> {}

export interface PieceCell {
  /** 0 for an empty slot. */
  equipId: number;
  /** The instance id, where a certain piece is meant. */
  propCode: number | null;
}

/** A war spirit piece, or an empty slot for one. */
export class WarSpiritItem extends ItemBox<PieceCell> {
  /** As a hero's slot: the part whose outline it shows while empty. */
  part = 0;

  protected override onCreate(): void {
    this.soundClose = false;
    this.icon.clickType = EItemCilckType.None;
  }

  protected override dataChanged(): void {
    const { equipId, propCode } = this.item;
    this.img_add.visible = !equipId;
    this.img_part.src =
      !equipId && this.part ? PathMgr.getWarSpiritIcon(`icon_warSpirit_default_${this.part}.png`) : '';
    if (equipId) this.icon.setItem(RoleAttrEnum.WarSpirit, equipId, 0, propCode ?? 0);
    else this.icon.setEmpty();
  }
}
