import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GrayDwarfSuitItem extends Nodes<'activity/grayDwarf/GrayDwarfSuitItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Activity_GrayDwarfCheck]: { index: number; select: boolean };
  }
}

export interface Suit {
  index: number;
  list: GItem[];
  select: boolean;
}

const TEXT_FIRST_SUIT = 6202008;

export class GrayDwarfSuitItem extends ItemBox<Suit> {
  protected override onCreate(): void {
    this.box_check.on('click', this, () => {
      const { index, select } = this.item;
      R.notifyView(EEvent.Activity_GrayDwarfCheck, { index, select: !select });
    });
  }

  protected override dataChanged(): void {
    const { index, list, select } = this.item;
    this.lbl_name.text = L.getLan(TEXT_FIRST_SUIT + index);
    this.rewards.show(list);
    this.img_tick.visible = select;
  }
}
