import { ItemData } from '#app/data/ItemData';
import { C } from '#core/config/C';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import type { EquipTipsData } from './EquipTips';
import { equipBlocks } from './equipBlocks';
import { TipsCard } from './TipsCard';

export interface EquipTips2 extends Nodes<'tips/EquipTips2'> {}

/** The details of a piece on another player's hero. */
export class EquipTips2 extends TipsCard<EquipTipsData> {
  override $viewName = 'EquipTips2';

  protected override onCreate(): void {
    super.onCreate();
    const { equipId, heroInfo } = this.data.itemData;
    const row = C.EquipCfg[equipId];
    this.showItem(RoleAttrEnum.Equip, equipId, row?.equipName, row?.quality);
    this.fitButtons();
    if (!row) return;
    this.lbl_num.text = ItemData.getPartName(row.equipPart);
    for (const block of equipBlocks(row, heroInfo)) this.m_pExtraBox.addChild(block);
  }
}
