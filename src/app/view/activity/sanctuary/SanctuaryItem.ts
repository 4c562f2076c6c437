import { ActSanctuaryData } from '#app/data/ActSanctuaryData';
import { getNameByCardId } from '#app/data/hero/cards';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface SanctuaryItem extends Nodes<'activity/sanctuary/SanctuaryItem'> {}

export class SanctuaryItem extends ItemBox<Cfg<'BusActSanctuaryCfg'>> {
  protected override onCreate(): void {
    this.btn_exchange.on('click', this, () => R.notifyView(EEvent.Activity_SanctuaryExchange, this.item.id));
  }

  protected override dataChanged(): void {
    const { id, model } = this.item;
    const isDone = ActSanctuaryData.getIsExchange(id);
    this.lbl_name.text = getNameByCardId(model);
    this.btn_exchange.visible = !isDone;
    this.img_done.visible = isDone;
  }
}
