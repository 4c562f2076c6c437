import { showPrizeLight } from '#app/components/icon/prizeLight';
import { QiriData } from '#app/data/QiriData';
import { QiriModel } from '#app/model/QiriModel';
import { ItemBox } from '#core/component/ItemBox';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { showTargetItem } from './showTargetItem';

export interface QiriTaskNumComp extends Nodes<'qiri/QiriTaskNumComp'> {}

/** A final reward on the bar. */
export class QiriTaskNumComp extends ItemBox<Cfg<'SevenTargetFinalRCfg'>> {
  protected override onCreate(): void {
    this.icon.addClickListener(this, this.onTap);
  }

  protected override dataChanged(): void {
    const { id, con, reward } = this.item;
    const isClaimed = QiriData.getFinalRewStatus(id);
    this.icon.setItemJSON(reward);
    this.icon.setGray(isClaimed);
    this.lbl_count.text = con;
    this.img_red.visible = !isClaimed && QiriData.getFinalNum() >= con;
    showPrizeLight(this.box_light, this.img_red.visible);
  }

  private onTap(): void {
    const { id, con, reward } = this.item;
    if (QiriData.getFinalNum() < con) showTargetItem(reward);
    else QiriModel.getQiriTaskNumRew(id);
  }
}
