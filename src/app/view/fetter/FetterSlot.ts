import { FetterData } from '#app/data/FetterData';
import { RoleData } from '#app/data/RoleData';
import { sayError } from '#core/common/log';
import { ItemBox } from '#core/component/ItemBox';
import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import type { Node } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface FetterSlot extends Nodes<'fetter/FetterSlot'> {}

interface Slot {
  kind: number;
  type: number;
  /** Shows no placed hero. */
  isPreview?: boolean;
  showsOwner?: boolean;
}

/** The place of one kind of hero in a bond. */
export class FetterSlot extends ItemBox<Slot> {
  /** Fills a row with the slots of a bond. */
  static fill(row: Node, bond: Omit<Slot, 'kind'>, onTap?: (kind: number) => void): void {
    while (row.childAt(0)) row.childAt(0)!.destroy();
    for (const kind of C.HeroFetterTypeCfg[bond.type]?.fetterHero ?? []) {
      if (!ConfigUtils.getHeroByHId(kind)) {
        sayError('no card of hero', kind);
        return;
      }
      const slot = row.addChild(new FetterSlot());
      slot.updateCell({ ...bond, kind });
      if (onTap) slot.on('click', slot, () => onTap(kind));
    }
  }

  protected override dataChanged(): void {
    const { kind, type, isPreview, showsOwner } = this.item;
    const placed = isPreview ? undefined : FetterData.getPlaced(kind, type);
    if (placed) this.icon_slot.setHeroCardId(placed.cardId);
    else this.icon_slot.setData({ cardId: rowsOf(ConfigUtils.getHeroByHId(kind)!)[0].cardId });
    this.icon_slot.setGray(!placed);
    this.icon_slot.showHeroTips(false);
    this.lbl_owner.text = (showsOwner && placed?.nick) || '';
    this.lbl_owner.color = placed?.nick === RoleData.nick ? '#ec2c18' : '#6c3a2a';
    this.img_red.visible = FetterData.checkHelpHeroShowRed(kind, type);
  }
}
