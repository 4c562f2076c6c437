import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import type { Pointer } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import type { StarUpMaterial } from './StarUpChoice';

export interface ShenqiUpgradeListItem extends Nodes<'shenqi/ShenqiUpgradeListItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Equip_ShenqiDelExp]: { churId: number; num: number };
  }
}

export class ShenqiUpgradeListItem extends ItemBox<StarUpMaterial> {
  protected override onCreate(): void {
    this.icon.clickType = EItemCilckType.None;
    this.img_reduce.on('click', this, (pointer: Pointer) => {
      pointer.stopPropagation();
      R.notifyView(EEvent.Equip_ShenqiDelExp, { churId: this.item.data.churingaId, num: 1 });
    });
  }

  protected override dataChanged(): void {
    const { data, addNum } = this.item;
    this.icon.setItem(RoleAttrEnum.Shenqi, data.churingaId, 0);
    this.icon.setGray(data.num === 0);
    this.lbl_num.text = addNum ? `${addNum}/${data.num}` : data.num;
    this.lbl_num.color = addNum >= data.num ? '#e01b06' : '#000000';
    this.img_reduce.visible = addNum > 0;
  }
}
