import { showPrizeLight } from '#app/components/icon/prizeLight';
import { FundData, type FundDay } from '#app/data/FundData';
import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { EFundListType } from '#enums/offers';
import type { Nodes } from '#generated/nodes';

export interface FundItem extends Nodes<'fund/FundItem'> {}

const TEXT_DAY = 1600007;

/** One day of a fund. A tap opens the reward's tips. */
export class FundItem extends ItemBox<FundDay> {
  protected override onCreate(): void {
    this.icon.clickType = EItemCilckType.None;
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { config, type: listType } = this.item;
    const { type, days, reward } = config;
    const hasState = listType === EFundListType.List;
    const isOffered = hasState && FundData.getCanGetDay(type) === days;
    this.icon.visible = reward.length > 0;
    if (reward.length) this.icon.setItemJSON(reward[0]);
    this.icon.showFlog(hasState && FundData.getDayIsGet(type, days));
    showPrizeLight(this.box_light, hasState && FundData.getDayCanGet(type, days));
    this.img_bg.src = PathMgr.getRes(`fund/fund_day${isOffered ? 2 : 1}.png`);
    this.lbl_day.text = L.getLanFM(TEXT_DAY, days);
    this.lbl_day.stroke = isOffered ? 3 : 0;
  }

  private onTap(): void {
    const { reward } = this.item.config;
    if (reward.length > 1) R.notifyView(EEvent.RewardPreviewOpen, reward);
    else if (reward.length) ItemData.showItemInfo(reward[0].attr, reward[0].id, 0);
  }
}
