import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { getHeroTeamByCardId } from '#app/data/hero/cards';
import { diamonds } from '#app/data/item/diamonds';
import { RoleData } from '#app/data/RoleData';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting, settingMap } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { TypeSort } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ExpeditionSetting } from '#enums/expedition';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { RunHeroEntry } from './YuanZhengPropListItemView';

export interface YuanZhengRebirth extends Nodes<'yuanZheng/YuanZhengRebirth'> {}

const TEXT_TIMES = 1100036;
const TEXT_REBORN = 1100038;

/** Revives fallen heroes for diamonds. */
export class YuanZhengRebirth extends AView {
  /** The camp that the list shows, 0 for all. */
  private type = 0;
  private arrSelectHeroId: number[] = [];
  private myVipLv = 0;

  private get cost(): GItem {
    return diamonds(settingMap(ExpeditionSetting.RebirthPrices)[this.arrSelectHeroId.length] ?? 0);
  }

  protected override onCreate(): void {
    this.myVipLv = RoleData.vipLv;
    this.list.on('tap', this, this.onHeroTap);
    this.btn_rebirth.on('click', this, this.onRebirth);
    this.dimWhileWaiting(this.btn_rebirth, ProtoDef.onExploreRebirthReq_260012);
    this.whenDone(ProtoDef.onExploreRebirthReq_260012, () => this.onReborn());
    this.com_camps.init(TypeSort.Team, 0, EFuncType.YuanZheng_Rebirth);
  }

  /** The number of rebirths depends on the VIP level. */
  override onRefresh(): void {
    if (RoleData.vipLv > this.myVipLv) YuanZhengModel.ExploreGetInfoReq();
    this.myVipLv = RoleData.vipLv;
    this.showChoice();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.onExploreGetInfoReqSucc]: () => this.showChoice(),
      [EEvent.Bag_ChangeType]: ({ funType, type }) => {
        if (funType === EFuncType.YuanZheng_Rebirth) this.type = type;
        this.showChoice();
      },
      [EEvent.YuanZheng_260012]: () => MsgTips.tipsInfo2Tag(TEXT_REBORN),
    };
  }

  private onReborn(): void {
    this.arrSelectHeroId = [];
    if (YuanZhengData.getFallenHeroes().length) this.showChoice();
    else this.close();
  }

  private showChoice(): void {
    const { type } = this;
    const fallen = YuanZhengData.getFallenHeroes();
    this.arrSelectHeroId = this.arrSelectHeroId.filter(id => fallen.some(({ heroId }) => heroId === id));
    const total = setting(ExpeditionSetting.Rebirths) + (C.VIPCfg[RoleData.vipLv]?.yzfhcs ?? 0);
    this.list.update(
      fallen
        .filter(({ cardId }) => !type || getHeroTeamByCardId(cardId) === type)
        .map((hero): RunHeroEntry => ({ hero, isChosen: this.arrSelectHeroId.includes(hero.heroId) })),
    );
    this.lbl_times.text = L.getLanFM(TEXT_TIMES, `${YuanZhengData.data?.rebirthCount ?? 0}/${total}`);
    this.btn_rebirth.setItemJSON(this.cost);
  }

  private onHeroTap(index: number): void {
    const { hero, isChosen } = this.list.getItem(index) as RunHeroEntry;
    const limit = setting(ExpeditionSetting.MaxReborn);
    if (isChosen) this.arrSelectHeroId = this.arrSelectHeroId.filter(id => id !== hero.heroId);
    else if (this.arrSelectHeroId.length >= limit) MsgTips.tipsError(`每次最多选择${limit}个英雄`);
    else this.arrSelectHeroId.push(hero.heroId);
    this.showChoice();
  }

  private onRebirth(): void {
    const heroIds = [...this.arrSelectHeroId];
    if (!YuanZhengData.data?.rebirthCount) MsgTips.tipsError('次数不足');
    else if (heroIds.length && MoneyMgr.checkMoneyJSON(this.cost, TipsType.TIPS))
      askToConfirm('确定复活所选择的英雄?', () => YuanZhengModel.ExploreRebirthReq_260012(heroIds));
  }
}
