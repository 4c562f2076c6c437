import { diamonds } from '#app/data/item/diamonds';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AView } from '#core/base/AView';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { ButtonState } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { TeamSetting } from '#enums/teamDungeon';
import type { Nodes } from '#generated/nodes';

export interface TeamBuyView extends Nodes<'teamCopy/TeamBuy'> {}

const price = (): number => setting(TeamSetting.RewardPrice);

/** Purchase dialog for one rewarded clear. */
export class TeamBuyView extends AView {
  protected override onCreate(): void {
    this.btn_buy.on('click', this, this.onBuy);
    this.dimWhileWaiting(this.btn_buy, ProtoDef.onBuyRewardTimes);
    this.onRefresh();
  }

  protected override reactions(): Reactions {
    return {
      // The hall receives the count anew after midnight.
      [EEvent.team_TeamCopyInfo]: () => this.onRefresh(),
      // The answer to a purchase comes after its window has closed: this is the next one.
      [EEvent.team_updateRewardTimes]: () => this.onRefresh(),
    };
  }

  override onRefresh(): void {
    const canBuy = TeamCopyData.leftBuyTimes > 0;
    this.lbl_cost.text = price();
    // Unknown until the hall's first answer.
    this.lbl_count.text = TeamCopyData.achieve ? TeamCopyData.leftBuyTimes : '';
    this.lbl_count.color = canBuy ? '#008409' : '#ff0000';
    this.btn_buy.currentState = canBuy ? ButtonState.Yellow : ButtonState.Gray;
    this.btn_buy.mouseEnabled = canBuy;
  }

  private onBuy(): void {
    if (!MoneyMgr.checkMoneyJSON(diamonds(price()), TipsType.TIPS)) return;
    TeamCopyModel.buyRewardTimes();
    this.close();
  }
}
