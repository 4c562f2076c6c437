import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { AnswerRow } from './AnswerRow';

export interface StrongerShopItem extends Nodes<'stronger/StrongerShopItem'> {}

export class StrongerShopItem extends AnswerRow<Cfg<'StrengshopCfg'>> {
  override setData(row: Cfg<'StrengshopCfg'>): void {
    super.setData(row);
    this.img_icon.src = PathMgr.getRes(`shop/${row.icon}`);
  }
}
