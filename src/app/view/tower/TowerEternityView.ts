import { RankData } from '#app/data/RankData';
import { TowerData } from '#app/data/TowerData';
import { TowerModel } from '#app/model/TowerModel';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { TowerType } from '#enums/tower';
import type { Nodes } from '#generated/nodes';
import { offerAttempt } from './purchases';
import { TowerColumnView } from './TowerColumnView';

export interface TowerEternityView extends Nodes<'tower/TowerEternityView'> {}

const TEXT_PURCHASES_LEFT = 1083014;
const TEXT_ATTEMPTS = 1083015;
const TEXT_SOLD_OUT = 1111027;

/** The eternity tower. Its enemies stay on cleared levels, which can be fought again. */
export class TowerEternityView extends TowerColumnView {
  protected override get cleared(): number {
    return TowerData.eternityCurLevel;
  }

  protected override enemiesOn(level: number): number | undefined {
    return C.TowSeniorInfCfg[level]?.mon;
  }

  protected override onCreate(): void {
    super.onCreate();
    this.btn_intro.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.EternityTower));
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.OpenRankView, { funcType: EFuncType.EternityTower }));
    this.btn_rew.on('click', this, () => R.notifyView(EEvent.TowerAchView, { type: TowerType.Eternity }));
    this.btn_starCheck.on('click', this, () => R.notifyView(EEvent.TowerStarFilter));
    this.btn_shop.on('click', this, () => R.notifyView(EEvent.ShopMain, { funType: EFuncType.EternityTowerShop }));
    this.btn_add.on('click', this, () => offerAttempt(TEXT_SOLD_OUT));
    this.dimWhileWaiting(this.btn_add, ProtoDef.TowerEternityBuy);
    this.showState();
    TowerModel.getTowerEternityData();
  }

  override onRefresh(): void {
    super.onRefresh();
    this.showState();
  }

  override getObservers(): NotificationName[] {
    return [
      ...super.getObservers(),
      EEvent.TowerEternityUpdate,
      EEvent.TowerEternityUpdateEnergy,
      EEvent.TowerEternityUpdateCount,
      EEvent.TowerEternityReUpdate,
      EEvent.updateRankRed,
      EEvent.TowerEternityJumpToLevel,
    ];
  }

  override handleMessage(name: string, level: unknown): void {
    super.handleMessage(name);
    if (name === EEvent.TowerEternityUpdate) this.updateList(0, TowerData.eternityMaxLevel);
    if (name === EEvent.TowerEternityJumpToLevel && ViewMgr.isLastOfKind(this)) this.jumpToLevel(Number(level));
    this.showState();
  }

  private showState(): void {
    this.lbl_num.text = L.getLan(TEXT_ATTEMPTS) + TowerData.eternityFightTimes;
    this.lbl_remain.text = L.getLanFM(TEXT_PURCHASES_LEFT, TowerData.eternityMaxBuyNum - TowerData.eternityBuyTimes);
    this.img_rankRed.visible = RankData.checkRankRed();
    this.img_rewRed.visible = TowerData.hasStarReward;
  }
}
