import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { shownRow } from '#app/data/activityRows';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ActSanctuaryModel } from '#app/model/ActSanctuaryModel';
import { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EActivityType } from '#enums/activity';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { getIsHero, type RequirementSlot } from './SanctuaryAddItem';
import { heroesFor } from './SanctuarySelectHero';

export interface SanctuaryExchange extends Nodes<'activity/sanctuary/SanctuaryExchange'> {}

const TEXT_TOO_FEW_HEROES = 6012106;
const TEXT_CONFIRM = 6012108;
const SLOT_STEP = 131;
const MAX_WIDTH = 524;

/** Shows the reason when the answer is no. */
function checkCostEnough({ needInfo, selectIds }: RequirementSlot): boolean {
  if (!getIsHero(needInfo)) return MoneyMgr.checkMoneyJSON(needInfo, TipsType.TIPS);
  if (selectIds.length < needInfo.num) MsgTips.tipsError2Tag(TEXT_TOO_FEW_HEROES);
  return selectIds.length >= needInfo.num;
}

/** One exchange of the sanctuary, whose id is its data: the rewards, and a slot for each requirement. */
export class SanctuaryExchange extends AView<number> {
  private slots: RequirementSlot[] = [];

  protected override onCreate(): void {
    const row = shownRow<Cfg<'BusActSanctuaryCfg'>>(EActivityType.Sanctuary, this.data);
    if (!row) {
      alog('配置不存在');
      return;
    }
    this.slots = Object.values(row.need).map((needInfo, index) => ({ needInfo, index, selectIds: [] }));
    this.rewards.show(row.reward);
    this.list_need.width = Math.min(this.slots.length * SLOT_STEP, MAX_WIDTH);
    this.list_need.array = this.slots;
    this.btn_exchange.on('click', this, () => this.onClickExchange(row));
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Activity_SanctuaryUpdate]: ({ index, selects }) =>
        ViewMgr.isLastOfKind(this) && this.updateNeedList(index, selects),
    };
  }

  /** On the way to what a cost lacks, the player may have given chosen heroes away, or raised them. */
  override onRefresh(): void {
    for (const slot of this.slots) {
      if (!getIsHero(slot.needInfo)) continue;
      const fitting = new Set(heroesFor(slot.needInfo).map(({ id }) => id));
      slot.selectIds = slot.selectIds.filter(id => fitting.has(id));
    }
    this.list_need.redraw();
  }

  private updateNeedList(index: number, selects: number[]): void {
    if (this.slots[index]) this.slots[index].selectIds = selects;
    this.list_need.redraw();
  }

  private getSelectIds(): number[] {
    return this.slots.flatMap(({ selectIds }) => selectIds);
  }

  private onClickExchange({ busActId, id }: Cfg<'BusActSanctuaryCfg'>): void {
    if (!this.slots.every(checkCostEnough)) return;
    const heroIds = this.getSelectIds();
    if (!heroIds.length) {
      alog('未选择英雄');
      return;
    }
    askToConfirm(TEXT_CONFIRM, () => {
      ActSanctuaryModel.ReqSanctuaryExchange(busActId, id, heroIds);
      this.close();
    });
  }
}
