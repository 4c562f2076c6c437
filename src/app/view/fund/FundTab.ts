import { FundData } from '#app/data/FundData';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface FundTab extends Nodes<'fund/FundTab'> {}

const TEXT_NAME = 1600002;

export class FundTab extends ItemBox<Cfg<'LimitedRechargeCfg'>> {
  protected override dataChanged(): void {
    const { shopId, type } = this.item;
    this.lbl_name.text = L.getLanFM(TEXT_NAME, shopId);
    this.red.setKey(FundData.getRedKey(type));
  }

  protected override showSelected(selected: boolean): void {
    const { box_main, img_bg, lbl_name } = this;
    img_bg.src = PathMgr.getRes(selected ? 'fund/fund_tab_on.png' : 'fund/fund_tab.png');
    lbl_name.color = selected ? '#5d3600' : '#fffdf5';
    box_main.setScale(selected ? 1.1 : 0.9);
  }
}
