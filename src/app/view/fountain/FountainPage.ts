import { askToConfirm, checkBox } from '#app/components/pop/askToConfirm';
import { canPay, dailyCap } from '#app/data/drawPrices';
import { FountainData } from '#app/data/FountainData';
import { RewardShowData } from '#app/data/RewardShowData';
import { FountainModel } from '#app/model/FountainModel';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { DrawLock } from '#app/view/reward/draws/DrawLock';
import { type DrawScript, scriptFor } from '#app/view/reward/draws/scripts';
import { showPrice } from '#app/view/reward/draws/showPrice';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import type { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { itemOfSetting, settingMap } from '#core/config/setting';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { RequestGuard } from '#core/net/RequestGuard';
import type { MessageNote } from '#core/net/ServiceBuilder';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FountainSetting, LuckType, PoolLogType, type PoolType } from '#enums/fountain';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { SummonHeroTimes } from '#enums/summon';
import type { MsgVowPool } from '#formats/messages/fountain';
import type { Nodes } from '#generated/nodes';
import type { FountainGoodItem } from './FountainGoodItem';
import { showPrizeTips } from './showPrizeTips';
import { Wheel } from './Wheel';

/** The common pool's screen has all of the rare one's nodes. */
export interface FountainPage extends Nodes<'fountain/RareFountainView'> {}

interface PoolSetup {
  type: PoolType;
  /** Its coins show. */
  func: EFuncType;
  /** The quick purchase of a missing coin leaves out the way to this function. */
  buysFrom?: EFuncType;
  oddsType: GameRuleType;
  rulesType: GameRuleType;
  /** The notification by which the result window draws again. */
  again: NotificationName;
}

const TEXT_FREE_IN = 1130001;
const TEXT_RESET_IN = 1130002;
const TEXT_REFRESH = 1130005;
const TEXT_SERVER_LOG = 1130009;
const TEXT_OWN_LOG = 1130010;
const TEXT_TODAY = 1130022;
const TEXT_PAY_REFRESH = 1130028;
const TEXT_DO_NOT_ASK = 1130029;
const LOG_TYPES = [PoolLogType.Server, PoolLogType.Own];
/** The degrees that the full luck ring covers. */
const LUCK_ARC = 314;
const REFRESHES = [ProtoDef.onFountainUpdateFree, ProtoDef.onFountainUpdatePay];
const { ONCE, TEN } = SummonHeroTimes;

/** A tab of the wishing pool: the wheel, its refresh, the luck ring and the logs. */
export abstract class FountainPage extends AView {
  protected abstract readonly setup: PoolSetup;

  private readonly wheel = new Wheel(this.m_pTable, this.m_pHand);
  private readonly lock = new DrawLock([ProtoDef.onFountainTurn]);
  /** A request for the next free refresh is on its way. */
  private hasSend = false;

  private get script(): DrawScript {
    return scriptFor(RewardType.FOUNTAIN, this.setup.type);
  }

  protected override onCreate(): void {
    this.keepBelowNotch(this.box_top);
    this.bindTaps();
    this.list_logTab.array = [TEXT_SERVER_LOG, TEXT_OWN_LOG].map(id => ({ text: L.getLan(id) }));
    this.list_logTab.selectHandler = () => {
      this.showLog();
      this.list_log.scrollTo(0);
    };
    this.list_logTab.selectedIndex = 0;

    const { pool } = this;
    const isKnown = pool !== null && pool.freeUpdateTime > TimeUtils.getServerTime();
    OpeningRequests.askUnless(isKnown, () => FountainModel.getFountainData());
    this.updateView();
    this.showState();
    timers.loop(1000, this, this.onTimer);
    this.entrance.play();
  }

  private bindTaps(): void {
    const { oddsType, rulesType } = this.setup;
    for (const [i, cell] of this.cells.entries()) cell.addClickListener(this, () => this.onItemClick(i + 1));
    this.m_pBtn1.on('click', this, () => this.onTurnClick(ONCE));
    this.m_pBtn10.on('click', this, () => this.onTurnClick(TEN));
    this.m_pRefBtn.on('click', this, this.onRefClick);
    this.m_pRefBtn.marksCaption = true;
    this.m_intro.on('click', this, () => R.notifyView(EEvent.RulesView, rulesType));
    this.m_Tips.on('click', this, () => R.notifyView(EEvent.RulesView, oddsType));
    this.m_Tips.visible = FuncUtils.FuncBtnShow(EFuncType.FounProbability);
  }

  override onTabSelect(): void {
    this.tabView?.showCoins(this.setup.func);
    this.wheel.open();
  }

  override getObservers(): NotificationName[] {
    return [FountainModel.UpdatePoolData, FountainModel.FounUpdateBox, FountainModel.UpdateLog, this.setup.again];
  }

  override handleMessage(name: string, body: unknown): void {
    if (name === this.setup.again) this.onTurnClick(body === ONCE ? ONCE : TEN);
    // After a reconnect the answer to the old request no longer comes.
    if (name === FountainModel.UpdatePoolData) this.hasSend = false;
    // New prizes, and what was won, show only when the wheel rests.
    if (name === FountainModel.UpdatePoolData && !this.wheel.isRefAni) this.updateView();
    if (name === FountainModel.UpdateLog && !this.isBusy) this.showLog();
    this.showState();
  }

  protected override doDestroy(): void {
    this.wheel.stop();
    this.lock.destroy();
  }

  // --- What is shown -----------------------------------------------------------------------

  protected get pool(): MsgVowPool | null {
    return FountainData.getPool(this.setup.type);
  }

  private get cells(): FountainGoodItem[] {
    return [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6, this.item7, this.item8];
  }

  private get isRefreshFree(): boolean {
    return !this.pool || this.pool.freeNum > 0;
  }

  private updateView(effect = false): void {
    for (const { id, pos, getNum } of this.pool?.msgPosGoods ?? []) {
      const row = C.WishingWellCfg[id];
      if (!row) {
        sayError(id, '配置找不到');
        continue;
      }
      this.cells[pos - 1]?.setData(row.con, effect);
      this.cells[pos - 1]?.setGray(row.numLimit <= getNum);
    }
    this.updateLuckyPro();
    this.showLog();
  }

  /** Each half of the ring turns into its clipped box, the right one first. */
  private updateLuckyPro(): void {
    const max = settingMap(FountainSetting.MaxLuck)[this.setup.type];
    if (!max) return;
    const lucky = this.pool?.lucky ?? 0;
    const share = Math.min(1, lucky / max);
    this.img_pro1.rotation = LUCK_ARC * Math.max(0, 0.5 - share);
    this.img_pro2.rotation = 180 - LUCK_ARC * Math.max(0, share - 0.5);
    this.lbl_pro.text = `${lucky}/${max}`;
  }

  private showLog(): void {
    const log = FountainData.getLog(this.setup.type, LOG_TYPES[this.list_logTab.selectedIndex]);
    this.list_log.update([...log].sort((a, b) => b.time - a.time));
    // Nobody's prizes are known until the server tells them, as the page opens and again at midnight.
    this.lbl_logEmpty.visible = !log.length && Boolean(FountainData.logDatas?.length);
  }

  protected showState(): void {
    this.script.showButtons(this.m_pBtn1, this.m_pBtn10);
    showPrice(
      this.m_pRefBtn,
      TEXT_REFRESH,
      this.isRefreshFree ? undefined : itemOfSetting(FountainSetting.RefreshPrice),
    );
    if (!this.pool) return;
    if (this.isRefreshFree) this.m_pRefBtn.text = '免费刷新';
    this.fTimesLb.text = L.getLanFM(TEXT_TODAY, this.pool.luckDrawNum, dailyCap());
    this.fTimesLb.visible = dailyCap() >= 0;
    this.showCountdown();
  }

  private showCountdown(): void {
    if (!this.pool) return;
    const { freeNum, freeUpdateTime } = this.pool;
    const [textId, end] =
      freeNum === 0 && freeUpdateTime ? [TEXT_FREE_IN, freeUpdateTime] : [TEXT_RESET_IN, TimeUtils.getZeroClock()];
    this.lbl_time.text = L.getLanFM(textId, AUtils.splitTime(end - TimeUtils.getServerTime()));
  }

  private onTimer(): void {
    this.showCountdown();
    const due = this.pool?.freeUpdateTime;
    if (this.hasSend || !due || due > TimeUtils.getServerTime()) return;
    this.hasSend = true;
    FountainModel.addFreeRefTime(this.setup.type, this, this.onFreeRefreshAdded);
  }

  private onFreeRefreshAdded(): void {
    this.hasSend = false;
    this.showState();
  }

  // --- Refreshing --------------------------------------------------------------------------

  /** Also while a late answer still owes the prizes of a refresh: a draw would be for them. */
  private get isBusy(): boolean {
    const isRefreshing = RequestGuard.isWaiting(...REFRESHES);
    return isRefreshing || this.wheel.isRefAni || this.wheel.isTurnAni || this.lock.isDrawing;
  }

  private onItemClick(position: number): void {
    const row = C.WishingWellCfg[FountainData.getGoodsInfo(this.setup.type, position)?.id ?? 0];
    if (row) showPrizeTips(row);
  }

  private onRefClick(): void {
    if (this.isBusy) return;
    if (this.isRefreshFree) {
      FountainModel.fountainUpdateFree(this.setup.type);
      this.refAni();
    } else if (FountainData.refNoTips) this.payRefresh();
    else {
      askToConfirm(
        L.getLanFM(TEXT_PAY_REFRESH, itemOfSetting(FountainSetting.RefreshPrice)?.num ?? 0),
        () => this.payRefresh(),
        checkBox(TEXT_DO_NOT_ASK, on => (FountainData.refNoTips = on)),
      );
    }
  }

  private payRefresh(): void {
    if (!canPay(itemOfSetting(FountainSetting.RefreshPrice), TipsType.TIPS, this.setup.buysFrom)) return;
    FountainModel.fountainUpdatePay(this.setup.type);
    this.refAni();
  }

  private refAni(): void {
    R.app.setLayerInput(false);
    this.wheel.refAni(() => {
      R.app.setLayerInput(true);
      this.updateView(true);
    });
  }

  // --- Drawing -----------------------------------------------------------------------------

  /** Tells the player why not. */
  protected mayDraw(count: number): boolean {
    return FuncUtils.FuncOpen(count === ONCE ? EFuncType.ComFounOne : EFuncType.ComFounTen, true);
  }

  private onTurnClick(count: number): void {
    const { type, buysFrom } = this.setup;
    // The wheel is still empty: its answer may be late, or refused.
    if (!this.pool) FountainModel.getFountainData();
    if (!this.pool || this.isBusy) return;
    if (!this.mayDraw(count) || !canPay(this.script.priceOf(count), TipsType.TIPS, buysFrom)) return;
    if (!this.lock.begin()) return;
    FountainModel.fountainTurn(type, count === ONCE ? LuckType.Once : LuckType.Ten, this, this.onTurnId);
  }

  /** The arrow points at the best prize. */
  private onTurnId(note: MessageNote<ProtoDef.onFountainTurn>): void {
    const { type, id: won } = note.getBody();
    if (type !== this.setup.type) return;
    this.lock.answered();
    const orderOf = (id: number) => C.WishingWellCfg[id]?.order ?? 0;
    const [best] = [...won].sort((a, b) => orderOf(b) - orderOf(a));
    const position = this.pool?.msgPosGoods.find(({ id }) => id === best)?.pos;
    if (position) this.wheel.turnTo(position, () => this.showResult());
    else this.showResult();
    this.showState();
  }

  private showResult(): void {
    this.updateView();
    if (RewardShowData.fountainRewData) RewardShowData.showFountainRew(this.setup.type);
    else this.lock.fail();
  }
}
