import { canPay } from '#app/data/drawPrices';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ItemModel } from '#app/model/ItemModel';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { goodsOfSetting, itemOfSetting, settingMap } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { SummonHeroTimes } from '#enums/summon';
import { GUARANTEED_GRADE, PrayType, WarSpiritSetting } from '#enums/warSpirits';
import type { Nodes } from '#generated/nodes';
import { scriptFor } from '../../reward/draws/scripts';
import type { WarSpiritPrayBox } from './WarSpiritPrayBox';

export interface WarSpiritPray extends Nodes<'warSpirit/pray/WarSpiritPray'> {}

const TEXT_GUARANTEE = 90911031;
const TEXT_TOTAL = 90911036;
const BAR_DRAWS = 100;
const SHOWN_RECORDS = 4;

function guaranteedDraw(): number {
  const grades = settingMap(WarSpiritSetting.Guarantee);
  return Number(Object.entries(grades).find(([, grade]) => grade === GUARANTEED_GRADE)?.[0] ?? 0);
}

/** The war spirit prayer: a draw with a guarantee, and chests for the number of draws. */
export class WarSpiritPray extends AView {
  private readonly item = itemOfSetting(WarSpiritSetting.OneDrawItems);
  private readonly script = scriptFor(RewardType.WarSpiritPray);

  private get chests(): WarSpiritPrayBox[] {
    return this.box_chests.children as WarSpiritPrayBox[];
  }

  protected override onCreate(): void {
    this.showBack();
    this.keepBelowNotch(this.img_title);
    this.showCoins(EFuncType.WarSPiritPray, GameRuleType.WarSpiritPray);
    R.notifyView(EEvent.HeroHideDanMu);
    this.rewards.show(goodsOfSetting(WarSpiritSetting.PrizePreview));
    this.bar.max = BAR_DRAWS;
    this.bar.value = 0;
    this.bar.setLabelShow(false);
    this.btn_log.on('click', this, () => R.notifyView(EEvent.WarSpiritPrayLogView));
    this.btn_add.on('click', this, () => this.item && ItemData.QuickBuy(this.item.id, EFuncType.WarSPiritPray));
    this.btn_once.on('click', this, () => this.pray(SummonHeroTimes.ONCE));
    this.btn_ten.on('click', this, () => this.pray(SummonHeroTimes.TEN));
    for (const button of [this.btn_once, this.btn_ten]) this.dimWhileWaiting(button, ProtoDef.onWarSpiritPray);
    this.float.play(0, true);
    this.showPrices();
    this.showState();
    WarSpiritModel.WarSpiritPrayData();
  }

  protected override reactions(): Reactions {
    const showState = () => {
      this.showPrices();
      this.showState();
    };
    return {
      [EEvent.WarSpiritPrayUpdate]: showState,
      [EEvent.WarSpiritPrayLogUpdate]: showState,
      [ItemModel.ItemChange]: showState,
      [EEvent.WarSPiritPrayAgain]: count => this.pray(count),
      [EEvent.WarSpiritPrayRewTips]: place => {
        if (!ViewMgr.isLastOfKind(this)) return;
        const chest = this.chests[place - 1];
        this.strip.showBy(chest, 'right', chest.row!.reward);
      },
    };
  }

  private showPrices(): void {
    const { item } = this;
    this.script.showButtons(this.btn_once, this.btn_ten);
    if (!item) return;
    this.img_item.src = PathMgr.getIconJSON(item.attr, item.id);
    this.lbl_owned.text = AUtils.numberFormat(MoneyMgr.getMoneyNum(item.attr, item.id));
  }

  private showState(): void {
    for (const [i, chest] of this.chests.entries()) chest.show(C.WarSpiritBlessStarRewardCfg[i + 1]);
    const { prayData } = HeroWarSpiritData;
    if (!prayData) return;
    const left = Math.max(0, guaranteedDraw() - prayData.floorsNum);
    this.bar.value = Math.min(prayData.surplusLuckNum, BAR_DRAWS);
    this.lbl_total.text = L.getLanFM(TEXT_TOTAL, prayData.totalLuckNum);
    this.lbl_guarantee.text = L.getLanFM(TEXT_GUARANTEE, TextUtils.setColorString(String(left), 'ffd24a'));
    this.list_log.array = prayData.msgWinningRecord.slice(0, SHOWN_RECORDS);
  }

  private pray(count: number): void {
    if (!canPay(this.script.priceOf(count), TipsType.TIPS)) return;
    WarSpiritModel.WarSpiritPray(count === SummonHeroTimes.ONCE ? PrayType.Once : PrayType.Ten);
  }
}
