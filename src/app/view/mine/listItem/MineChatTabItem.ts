import { ARedPoint } from '#app/components/redPoint/RedPoint';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';
import type { MineChatTab } from '../comp/team/MineChatComp';

export interface MineChatTabItem extends Nodes<'mine/listItem/MineChatTabItem'> {}

export class MineChatTabItem extends ItemBox<MineChatTab> {
  private red?: ARedPoint;

  protected override showSelected(isSelected: boolean): void {
    this.img_sel.visible = isSelected;
  }

  protected override dataChanged(): void {
    const { textId, redKey } = this.item;
    this.lbl_text.text = L.getLan(textId);
    if (!redKey) return;
    this.red ??= this.box_red.addChild(new ARedPoint());
    this.red.setKey(redKey);
  }
}
