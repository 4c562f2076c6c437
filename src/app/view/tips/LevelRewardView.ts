import { ItemIcon } from '#app/components/extend/ItemIcon';
import { ASkeleton } from '#app/components/model/ASkeleton';
import { askToConfirm, checkBox } from '#app/components/pop/askToConfirm';
import { AdvData } from '#app/data/AdvData';
import { sumItemCount } from '#app/data/hero/refunds';
import { AdvModel } from '#app/model/AdvModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { CodeResult } from '#client/native/NativeHelper';
import { AdType, SDKUtils } from '#client/native/SDKUtils';
import { PlatformCheck } from '#client/net/PlatformCheck';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { SoundIds } from '#enums/sound';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { openAfterLevelUp } from './openAfterLevelUp';

export interface LevelRewardView extends Nodes<'tips/LevelRewardView'> {}

const TEXT_DOUBLE = 1861021;
const TEXT_GIVE_UP_DOUBLE = 1861022;
const TEXT_NOT_AGAIN = 1130029;

export interface Rise {
  oldLevel: number;
  nowLevel: number;
}

/** The content appears after the title. */
const CONTENT_DELAY_MS = 500;
/** Where levels and rewards stand, with news of a function below them and without. */
const PLACES = { withNews: [20, 100], alone: [60, 160] } as const;

/** The level-up window: rewards, and newly opened functions. */
export class LevelRewardView extends AView<Rise> {
  override $viewName = 'LevelRewardView';
  override readonly purpose = 'dialog';

  private get rise(): Rise {
    return this.data;
  }

  protected override onCreate(): void {
    const { oldLevel, nowLevel } = this.rise;
    SoundUtils.play(SoundIds.Sound_2003);
    this.titelPos.addChild(new ASkeleton(PathMgr.getDragonbone('DengJiTiSheng'))).play('1');
    this.ani1.play();
    this.oldLevel.text = oldLevel;
    this.nowLevel.text = nowLevel;
    for (const item of this.rewards()) this.rewardList.addChild(new ItemIcon()).setItemJSON(item);
    // Those of many levels become smaller, so that all are in sight.
    this.rewardList.setScale(Math.min(1, 700 / this.rewardList.width));
    this.showNews();
    timers.once(CONTENT_DELAY_MS, this, () => {
      this.myView.visible = true;
    });
    this.bgImg.on('click', this, this.onTapOutside);
    this.offerAdvertisement();
  }

  /** Of all levels that were passed, counted together. */
  private rewards(): GItem[] {
    const { oldLevel, nowLevel } = this.rise;
    const passed = rowsOf(C.RewalevelCfg).filter(({ level }) => level > oldLevel && level <= nowLevel);
    return sumItemCount(passed.flatMap(({ reWard }) => reWard));
  }

  private showNews(): void {
    const row = C.RewalevelCfg[this.rise.nowLevel];
    const opened = row?.epg === 1 ? C.FunctionOpenCfg[row.epgId] : undefined;
    this.funBox.visible = opened !== undefined;
    [this.levelBox.y, this.rewardBox.y] = PLACES[opened ? 'withNews' : 'alone'];
    if (!row || !opened) return;
    this.fucName.text = L.getLan(opened.name);
    this.fucLevel.text = L.getLan(row.langId);
    if (row.logoId) this.fucIcon.src = PathMgr.getFuncIcon(row.logoId);
  }

  // --- More for an advertisement -----------------------------------------------------------

  private offerAdvertisement(): void {
    const { btn_adv } = this;
    btn_adv.visible = PlatformCheck.isWx() && FuncUtils.FuncOpen(EFuncType.Adv);
    if (!btn_adv.visible) return;
    btn_adv.text = L.getLan(TEXT_DOUBLE);
    btn_adv.setImgIcon('buttonIcon_adv');
    btn_adv.on('click', this, () => SDKUtils.openVideoAd(AdType.LevelUp, this.onAdvertisement, this));
    if (!AdvData.levelAdvTips) ViewMgr.setCallback(this.onTapOutside, this);
  }

  private onTapOutside(): void {
    if (this.btn_adv.visible && !AdvData.levelAdvTips) this.remind();
    else this.close();
  }

  private onAdvertisement({ code }: CodeResult): void {
    if (Number(code) !== 1 || this.destroyed) return;
    AdvModel.getLevelUpAdvRew();
    this.close();
  }

  private remind(): void {
    let isEnough = AdvData.levelAdvTips;
    askToConfirm(
      TEXT_GIVE_UP_DOUBLE,
      () => {
        AdvData.levelAdvTips = isEnough;
        this.close();
      },
      checkBox(TEXT_NOT_AGAIN, on => (isEnough = on), isEnough),
    );
  }

  override toDestroy(): void {
    openAfterLevelUp(this.rise);
  }
}
