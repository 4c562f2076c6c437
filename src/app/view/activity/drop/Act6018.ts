import { ActExchangeData } from '#app/data/ActExchangeData';
import { settingOf } from '#app/data/activityRows';
import { ItemData } from '#app/data/ItemData';
import { ActivityModel } from '#app/model/ActivityModel';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EActValueType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import { DAY } from '#enums/time';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ActivityBase } from '../ActivityBase';
import { countDownInText } from '../countdowns';

export interface Act6018 extends Nodes<'activity/drop6018/Act6018'> {}

const TEXT_TIME_LEFT = 6018001;
const SHOWN_REWARDS = 4;

/** The drop exchange: what its shop offers, and how long its prop still drops. */
export class Act6018 extends ActivityBase<Cfg<'ActivityDropCfg'>> {
  protected override onCreate(): void {
    const { activityId: actId, activityNum: actNum } = this;
    const ruleText = settingOf(actId, EActValueType.LangId);
    const daysWithoutDrops = settingOf(actId, EActValueType.Param, 1);
    this.rewards.show(this.configList.slice(0, SHOWN_REWARDS).map(({ reward }) => reward));
    this.lbl_rule.visible = ruleText > 0;
    if (ruleText) this.lbl_rule.text = L.getLan(ruleText);
    countDownInText(this.lbl_time, (this.activityData?.endTime ?? 0) - daysWithoutDrops * DAY, TEXT_TIME_LEFT);
    this.btn_shop.on('click', this, () => R.notifyView(EEvent.ActShop6018, { actId, actNum }));
    ActivityModel.RequestActivityData(actId);
  }

  override onRefresh(marksSeen = true): void {
    if (marksSeen) this.updateRedPoint();
    this.updateCost();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Activity_1358001];
  }

  override handleMessage(): void {
    this.updateCost();
  }

  private updateCost(): void {
    const cost = this.config?.cost;
    this.btn_shop.redPoint = ActExchangeData.check6018ShopRed(this.activityId, this.activityNum);
    if (!cost) return;
    this.img_token.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_owned.text = String(ItemData.getItemNum(cost.attr, cost.id));
  }
}
