import { ItemData } from '#app/data/ItemData';
import { standIn } from '#app/data/item/kinds';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { TipsCard } from './TipsCard';

export interface ResItemTips extends Nodes<'tips/ResItemTips'> {}

const TEXT_WHERE_TO_GET = 1040021;

/** Shows the sources of an item that the player lacks. */
export class ResItemTips extends TipsCard<{ attr: Kind; id: number }> {
  override $viewName = 'ResItemTips';

  protected override onCreate(): void {
    super.onCreate();
    const { attr, id } = this.data;
    // A currency uses its stand-in prop.
    const prop = id ? undefined : C.PropCfg[standIn(attr)];
    const [kind, itemId] = prop ? [Kind.Prop, prop.id] : [attr, id];
    this.itemIcon.clickType = EItemCilckType.None;
    this.itemIcon.setItem(kind, itemId, 0);
    this.showName(ItemData.getItemName(kind, itemId), ItemData.getItemQuaColor(kind, itemId, true));
    this.lbl_tips.text = L.getLan(TEXT_WHERE_TO_GET);
    this.fitButtons();
    const row = ItemData.getItemCfg(kind, itemId);
    if (row && 'getPath' in row && this.addPaths(String(row.getPath))) this.unfold(this.m_pPathComp);
    this.m_pPath.visible = false;
  }
}
