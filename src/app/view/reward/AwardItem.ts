import { getNameByCardId } from '#app/data/hero/cards';
import { ItemData } from '#app/data/ItemData';
import { RewardItem } from '#app/view/bag/comp/RewardItem';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface AwardItem extends Nodes<'reward/AwardItem'> {}

/** A reward with its name. */
export class AwardItem extends RewardItem {
  static readonly height = 152;

  protected override dataChanged(): void {
    super.dataChanged();
    const { attr, id } = this.item;
    this.lbl_name.text = nameOf(attr, id);
    this.lbl_name.color = ItemData.getColorByQua(ItemData.getItemQuality(attr, id), true);
  }
}

function nameOf(kind: Kind, id: number): string {
  if (kind === Kind.Hero) return getNameByCardId(id);
  if (kind === Kind.Skin) return L.getLan(C.HeroSkinCfg[id]?.nameId ?? 0);
  // Scores and other plain amounts are called by their kind.
  return ItemData.getItemName(kind, id) || L.getLan(C.RoleAttributeCfg[kind]?.name ?? 0);
}
