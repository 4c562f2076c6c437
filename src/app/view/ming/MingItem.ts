import { ItemBox } from '#core/component/ItemBox';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface MingItem extends Nodes<'ming/MingItem'> {}

/** An inscription in a list. */
export class MingItem extends ItemBox<{ mingId: number; num?: number; isShow: number }> {
  protected override onCreate(): void {
    this.soundClose = false;
    this.icon.clickType = EItemCilckType.None;
  }

  protected override dataChanged(): void {
    const { mingId, num = 0, isShow } = this.item;
    this.icon.setItem(RoleAttrEnum.Ming, mingId, num);
    this.img_lock.visible = isShow !== 1;
  }
}
