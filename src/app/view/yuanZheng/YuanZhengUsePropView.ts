import { MsgTips } from '#app/components/pop/MsgTips';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { EXPEDITION_PROPS, isPropUseful } from '#enums/expedition';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { RunHeroEntry } from './YuanZhengPropListItemView';

export interface YuanZhengUsePropView extends Nodes<'yuanZheng/YuanZhengUseProp'> {}

const TEXT_FIRST_DESCRIPTION = 1100019;
const TEXT_CHOOSE_HERO = 1100022;
const SUCCESSES = ['成功回复血量', '成功回复能量', '成功复活英雄'];

/** Spends one prop on one hero. `type` is an index of `EXPEDITION_PROPS`. */
export class YuanZhengUsePropView extends AView<{ type: number }> {
  private heroId = 0;

  private get type(): number {
    return this.data.type;
  }
  private get cost(): GItem {
    return { attr: RoleAttrEnum.Prop, id: EXPEDITION_PROPS[this.type], num: 1 };
  }

  protected override onCreate(): void {
    this.lbl_des.text = L.getLan(TEXT_FIRST_DESCRIPTION + this.type);
    this.list.on('tap', this, (index: number) => this.choose((this.list.getItem(index) as RunHeroEntry).hero.heroId));
    this.btn_use.on('click', this, this.onUse);
    this.dimWhileWaiting(this.btn_use, ProtoDef.onExploreUseItemReq);
    this.whenDone(ProtoDef.onExploreUseItemReq, () => this.onUsed());
    this.choose(0);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.onExploreUseItemReqSucc];
  }

  override handleMessage(): void {
    MsgTips.tipsInfo(SUCCESSES[this.type]);
  }

  private onUsed(): void {
    if (this.list.array.length <= 1) this.close();
    else this.choose(0);
  }

  private choose(heroId: number): void {
    this.heroId = heroId;
    this.list.update(
      YuanZhengData.getMyHero()
        .filter(hero => isPropUseful(EXPEDITION_PROPS[this.type], hero))
        .map((hero): RunHeroEntry => ({ hero, isChosen: hero.heroId === heroId })),
    );
    this.btn_use.setItemJSON(this.cost);
  }

  private onUse(): void {
    const { cost, heroId } = this;
    if (!heroId) MsgTips.tipsError2Tag(TEXT_CHOOSE_HERO);
    else if (MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) YuanZhengModel.ExploreUseItemReq(cost.id, heroId);
  }
}
