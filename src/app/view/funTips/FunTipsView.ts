import { MsgTips } from '#app/components/pop/MsgTips';
import { FunTipsData } from '#app/data/FunTipsData';
import { FunTipsModel } from '#app/model/FunTipsModel';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import type { Nodes } from '#generated/nodes';

export interface FunTipsView extends Nodes<'funTips/FunTipsView'> {}

const TEXT_NO_MORE_TIPS = 1920004;
const TEXT_UNDERSTOOD = 1920005;

/** A few tips, one after the other. */
export class FunTipsView extends AView {
  override $viewName = 'FunTipsView';
  /** Tips still to come. */
  private showCount = 0;
  /** All tips were drawn: none are left for today. */
  private isLast = false;

  protected override onCreate(): void {
    this.showCount = setting(Setting.TipsInRow);
    if (
      setting(Setting.TipGiftRate) >= AUtils.random(1, 100) ||
      setting(Setting.FirstTipGifts) > FunTipsData.getShowNum()
    ) {
      OpeningRequests.sendOnce(() => FunTipsModel.promptAwardReq());
    }
    FunTipsData.saveSysNum();
    this.lab_con.linkHandler = link => void FuncUtils.funJump(Number(link));
    this.img_next.on('click', this, this.onNext);
    this.img_close.on('click', this, this.close);
    this.showTip(false);
  }

  private showTip(isNext: boolean): void {
    const { cfg, isLast } = FunTipsData.getSystemSpeak();
    if (isLast && isNext) MsgTips.tipsInfo2Tag(TEXT_NO_MORE_TIPS);
    this.isLast ||= isLast;
    if (!cfg) return;
    FunTipsData.saveSysId(cfg.speakId);
    this.lab_con.text = L.getLan(cfg.langId);
    this.showCount--;
    if (this.showCount <= 0) this.lab_next.text = L.getLan(TEXT_UNDERSTOOD);
  }

  private onNext(): void {
    if (this.showCount <= 0) this.close();
    else this.showTip(true);
  }

  protected override doDestroy(): void {
    R.notifyView(EEvent.CityFTipsUpdate, { isNext: !this.isLast });
    if (this.isLast) FunTipsData.m_pCurFun = 0;
  }
}
