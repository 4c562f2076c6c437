import { MsgTips } from '#app/components/pop/MsgTips';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { sumItemCount } from '#app/data/hero/refunds';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { CrazyMoonModel } from '#app/model/CrazyMoonModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { itemOfSetting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp } from '#engine';
import { CarnivalSetting } from '#enums/carnival';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { showGrid } from './CrazyMoonGetRewItem';

export interface CrazyLevelBuyView extends Nodes<'crazyMoon/CrazyLevelBuyView'> {}

const TEXT_REWARDS = 6206019;
const TEXT_COUNT = 6206020;
const TEXT_TOTAL = 6206021;
const COLUMNS = 5;

const levelsLeft = (): number => Math.max(0, CrazyMoonData.maxLevel - CrazyMoonData.level);

const validCount = (count: number): number => (count < 1 ? 1 : Math.min(count, levelsLeft()));

/** Buys levels of the carnival pass, and previews their rewards. */
export class CrazyLevelBuyView extends AView {
  private readonly season = CrazyMoonData.activity?.startTime;
  private curCount = 1;

  private get cost(): GItem {
    const price = itemOfSetting(CarnivalSetting.LevelPrice)!;
    return { ...price, num: levelsLeft() ? price.num * this.curCount : 0 };
  }

  protected override onCreate(): void {
    this.btn_lessFive.on('click', this, () => this.setCount(this.curCount - 5));
    this.btn_less.on('click', this, () => this.setCount(this.curCount - 1));
    this.btn_more.on('click', this, () => this.setCount(this.curCount + 1));
    this.btn_max.on('click', this, () => this.setCount(Math.max(levelsLeft(), this.curCount + 1)));
    this.input_count.on('input', this, this.onTyped);
    this.input_count.on('blur', this, () => this.setCount(Number(this.input_count.text) || 0));
    this.btn_buy.on('click', this, this.onBuy);
    this.dimWhileWaiting(this.btn_buy, ProtoDef.BuyLevelResp);
    this.closeWhenOwnDone(ProtoDef.BuyLevelResp);
    this.input_count.text = String(this.curCount);
    this.showPreview();
  }

  /** Closes when a new season has begun: the levels were chosen for the old one. */
  override onRefresh(): void {
    if (CrazyMoonData.activity?.startTime !== this.season) {
      this.close();
      return;
    }
    this.curCount = clamp(1, levelsLeft(), this.curCount);
    this.input_count.text = String(this.curCount);
    this.showPreview();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.CrazyMoonBuyData];
  }

  override handleMessage(): void {
    MsgTips.tipsInfo(`提升至${CrazyMoonData.level}级`);
  }

  private setCount(count: number): void {
    if (count < 1) MsgTips.tipsError('不能再减少了');
    else if (count > levelsLeft()) MsgTips.tipsError('不能再提升了');
    this.curCount = validCount(count);
    this.input_count.text = String(this.curCount);
    this.showPreview();
  }

  /** The price follows each digit. The field itself is corrected when the player leaves it. */
  private onTyped(): void {
    this.curCount = validCount(Number(this.input_count.text) || 0);
    this.showPreview();
  }

  private showPreview(): void {
    const { curCount, cost } = this;
    const { level, isAdvance } = CrazyMoonData;
    const target = level + curCount;
    const gained = CrazyMoonData.getRewardCfg()
      .filter(row => row.level > level && row.level <= target)
      .flatMap(row => (isAdvance ? [...row.reward, ...row.otherReward] : row.reward));
    const items = sumItemCount(gained);
    showGrid(this.grid, items, COLUMNS);
    this.lbl_count.text = levelsLeft() ? L.getLanFM(TEXT_COUNT, curCount, target) : '';
    this.lbl_rewards.text = levelsLeft() ? L.getLanFM(TEXT_REWARDS, target, items.length) : '等级已满';
    this.img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_total.text = L.getLan(TEXT_TOTAL) + cost.num;
    this.btn_buy.setItemJSON(cost);
  }

  private onBuy(): void {
    if (!levelsLeft()) MsgTips.tipsError('等级已满无法购买');
    else if (MoneyMgr.checkMoneyJSON(this.cost, TipsType.TIPS)) CrazyMoonModel.BuyLevelReq(this.curCount);
  }
}
