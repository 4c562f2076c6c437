import { MidaTouchData } from '#app/data/MidaTouchData';
import { RoleData } from '#app/data/RoleData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { MidaTouchModel } from '#app/model/MidaTouchModel';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import type { MainItem } from '#app/view/main/MainItem';
import type { CodeResult } from '#client/native/NativeHelper';
import { AdType, SDKUtils } from '#client/native/SDKUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { TimeUtils } from '#core/utils/TimeUtils';
import { subjects } from '#engine';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface MidaTouchView extends Nodes<'midaTouch/MidaTouchView'> {}

const TEXT_WATCH_ADVERT = 1861001;
const TEXT_COUNTDOWN = 1890001;
const TEXT_BOXES_LEFT = 1890004;
const TEXT_VIP_BONUS = 1890007;

const ADVERT_WATCHED = 1;

/** The gold touch: a free box that comes back over time, and a paid one. */
export class MidaTouchView extends AView {
  override $viewName = 'MidaTouchView';
  /** The last refresh time at which the countdown has asked for the data. */
  private askedFor = 0;

  override getObservers(): NotificationName[] {
    return [
      EEvent.MidaReqSucc,
      EEvent.MidaGetFreeSuc,
      EEvent.MidaGetPaySuc,
      EEvent.UpdateMidaAdv,
      EEvent.msgVipDataUpdate,
    ];
  }

  override handleMessage(name: string): void {
    // A higher VIP level also brings paid boxes, which only the server counts.
    if (name === EEvent.msgVipDataUpdate) MidaTouchModel.GildingDataReq();
    this.showBoxes();
  }

  protected override onCreate(): void {
    MidaTouchData.viewVisit = true;
    this.item_free.fixNum = this.item_pay.fixNum = 2;
    this.popUp.ruleType = GameRuleType.MidaTouch;
    this.btn_free.on('click', this, this.onFree);
    this.btn_pay.on('click', this, this.onPay);
    this.dimWhileWaiting(this.btn_free, ProtoDef.FreeRecResp);
    this.dimWhileWaiting(this.btn_pay, ProtoDef.PayRecResp);
    this.showBoxes();
    MidaTouchModel.GildingDataReq();
  }

  /** The boxes grow with the player's level, which may have risen under another window. */
  override onRefresh(): void {
    this.showBoxes();
  }

  private showBoxes(): void {
    const { data, boxes, advertsLeft } = MidaTouchData;
    this.item_free.visible = this.item_pay.visible = Boolean(data && boxes);
    if (!data) return;
    const { alcNum = 0, alcMaxNum = 0 } = C.VIPCfg[RoleData.vipLv] ?? {};
    const isAdvert = !data.surFreeNum && advertsLeft > 0;
    this.lbl_vip.text = L.getLanFM(TEXT_VIP_BONUS, RoleData.vipLv, alcNum);
    this.lbl_freeCount.text = L.getLanFM(TEXT_BOXES_LEFT, isAdvert ? advertsLeft : data.surFreeNum);
    this.lbl_payCount.text = L.getLanFM(TEXT_BOXES_LEFT, `${data.surPayNum}/${alcMaxNum}`);

    this.btn_free.visible = data.surFreeNum > 0 || isAdvert;
    this.btn_free.text = isAdvert ? L.getLan(TEXT_WATCH_ADVERT) : '领取';
    this.img_advert.visible = isAdvert;
    this.img_freeTaken.visible = !this.btn_free.visible;
    this.btn_pay.visible = data.surPayNum > 0;
    this.img_payTaken.visible = !this.btn_pay.visible;
    subjects.set(this.btn_free, data.surFreeNum, 'plain');
    subjects.set(this.btn_pay, data.surPayNum, 'plain');
    if (boxes) {
      showContent(this.item_free, boxes.freWar, alcNum);
      showContent(this.item_pay, boxes.preWar, alcNum);
      this.btn_pay.setItemJSON(boxes.spend);
    }
    ATools.loop(1000, this, this.tick);
    RedPointMgr.updateRedPoint(EFuncType.MidaTouch);
  }

  private tick(): void {
    const now = TimeUtils.getServerTime();
    const refreshTime = MidaTouchData.data?.freeNumTime ?? 0;
    const left = AUtils.splitTime(refreshTime - now);
    this.lbl_time.text = L.getLanFM(TEXT_COUNTDOWN, TextUtils.setColorString(left, '64cd32'));
    if (now < refreshTime || refreshTime === this.askedFor) return;
    this.askedFor = refreshTime;
    MidaTouchModel.GildingDataReq();
  }

  private onFree(): void {
    if (!MidaTouchData.data) return;
    if (MidaTouchData.data.surFreeNum > 0) R.notifyView(EEvent.MidaGetFreeBox);
    else SDKUtils.openVideoAd(AdType.BuyGold, onAdvertEnd, this);
  }

  private onPay(): void {
    const { data, boxes } = MidaTouchData;
    if (data && boxes && MoneyMgr.checkMoneyJSON(boxes.spend, TipsType.TIPS)) R.notifyView(EEvent.MidaGetPayBox);
  }
}

function showContent(cell: MainItem, { attr, id, num }: GItem, bonusPercent: number): void {
  cell.setIcon(attr, id, (num * (100 + bonusPercent)) / 100);
}

function onAdvertEnd({ code }: CodeResult): void {
  if (Number(code) === ADVERT_WATCHED) MidaTouchModel.advRew();
}
