import { lookOf } from '#app/components/icon/itemLook';
import { SShowModel } from '#app/components/model/SShowModel';
import { couponPrice, Offer } from '#app/components/offers/Offer';
import { MsgTips } from '#app/components/pop/MsgTips';
import { FundData } from '#app/data/FundData';
import type { Coupon } from '#app/data/item/coupons';
import { FundModel } from '#app/model/FundModel';
import { ItemModel } from '#app/model/ItemModel';
import { ComScene } from '#app/scene/ComScene';
import { AUtils } from '#app/utils/AUtils';
import { PayUtils } from '#app/utils/PayUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { PathMgr } from '#core/utils/PathMgr';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import type { Point } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { EFundListType } from '#enums/offers';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface FundView extends Nodes<'fund/FundView'> {}

type Tier = Cfg<'LimitedRechargeCfg'>;

interface FundViewData {
  /** The `type` of the tier to select. */
  btnType?: number;
  cusParams?: Coupon;
}

const TEXT_CLAIM = 1600008;
const TEXT_CLAIMED = 1600009;
const TEXT_PURCHASE = 1600010;
const TEXT_DAYS = 1600012;
const TEXT_BUY_FIRST = 1600014;

const TITLES = { [EFundListType.List]: 1, [EFundListType.ShowRewards]: 2, [EFundListType.Preview]: 3 };
/** The only tier whose list scrolls to the day to claim. */
const SCROLLING_TIER = 2;
const SCROLL_MS = 500;
const MODEL_SCALE = 0.7;

/** The limited funds: a tab for each open tier. */
export class FundView extends AView<FundViewData | undefined> {
  private tier: Tier | undefined;
  /** The tiers that were reported as seen. */
  private readonly reported = new Set<number>();
  private figure!: SShowModel;

  private get tiers(): Tier[] {
    return this.list_tab.array as Tier[];
  }

  private get feetPoint(): Point {
    return this.point_model.toStage(0, 0);
  }

  protected override onCreate(): void {
    LocalSaveData.setDayLimit(EFuncType.Fund);
    this.figure = this.addScript(SShowModel);
    this.figure.init({
      node: this.box_model,
      point: this.feetPoint,
      sceneKey: ComScene.KeySevenLogin,
      canVoice: false,
      keepsSize: true,
      rePlaySkill: false,
      cb: () => this.placeFigure(),
    });
    this.figure.removeShadow();
    this.list_tab.selectHandler = index => this.onTab(index);
    this.btn_close.on('click', this, this.close);
    this.btn_preview.on('click', this, () => this.tier && R.notifyView(EEvent.FundPreviewOpen, this.tier.type));
    this.btn_claim.on('click', this, this.onClaim);
    this.btn_buy.mayBuy = () => {
      if (FundData.FundIsOverTime()) MsgTips.tipsError('活动已结束');
      return !FundData.FundIsOverTime();
    };
    FundModel.ReqLimitedFundsInfo();
  }

  override onResizeAfter(): void {
    this.placeFigure();
  }

  private placeFigure(): void {
    this.figure.setPos(this.feetPoint);
  }

  protected override doDestroy(): void {
    R.notifyView(EEvent.RedCheck, { key: EFuncType.Fund, isAll: false });
    R.notifyView(EEvent.UpdateRedPointByFunID, EFuncType.Fund);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.FundReceive]: () => this.showTabs(),
      [EEvent.FundUpdate]: () => this.showTier(),
      // A coupon may have come or gone.
      [ItemModel.ItemChange]: () => this.tier && this.box_buy.visible && this.showOffer(this.tier),
    };
  }

  // --- Tabs --------------------------------------------------------------------------------

  /** Each answer selects a tab anew. When an update has repeated the request, the player's tab stays. */
  private showTabs(): void {
    const tiers = FundData.getOpenTabCfgs();
    // After the sale, only bought tiers are left.
    if (!tiers.length) {
      this.close();
      return;
    }
    const wanted = this.viewInfo?.data?.btnType;
    const found = tiers.findIndex(({ type }) => (wanted ? type === wanted : FundData.checkFundTabRedPoint(type)));
    const shown = ScreenUpdate.isRunning ? tiers.findIndex(({ type }) => type === this.tier?.type) : -1;
    const index = shown < 0 ? Math.max(0, found) : shown;
    this.list_tab.update(tiers);
    this.list_tab.selectQuietly(index);
    this.box_page.visible = true;
    if (shown < 0) {
      this.tier = undefined;
      this.onTab(index);
    } else this.showTier();
  }

  /** A tier whose conditions have stopped holding is refused, unless it is bought. */
  private onTab(index: number): void {
    const tier = this.tiers[index];
    if (!tier || !(FundData.getTypeIsBuy(tier.type) || FundData.checkFundTab(tier.con))) {
      this.list_tab.selectQuietly(this.tiers.indexOf(this.tier!));
      return;
    }
    this.tier = tier;
    this.list_day.scrollTo(0);
    this.showTier();
  }

  // --- The selected tier -------------------------------------------------------------------

  private showTier(): void {
    const { tier } = this;
    if (!tier) return;
    const { type } = tier;
    const isBought = FundData.getTypeIsBuy(type);
    const unboughtList = tier.isShow ? EFundListType.ShowRewards : EFundListType.Preview;
    const listType = isBought ? EFundListType.List : unboughtList;
    const dayCount = FundData.getCfgListByType(type, EFundListType.Preview).length;
    R.notifyView(EEvent.RedCheck, { key: FundData.getRedKey(type), isAll: false });
    this.btn_preview.visible = Boolean(tier.isShow);
    this.img_title.src = PathMgr.getRes(`fund/fund_title${TITLES[listType]}.png`);
    this.list_day.update(FundData.getCfgListByType(type, listType));
    this.lbl_des.text = L.getLanFM(TEXT_DAYS, TextUtils.setColorString(String(dayCount), '8dff5a'));
    this.lbl_value.text = `${tier.value}%`;
    this.showClaim(type, isBought);
    this.box_buy.visible = !isBought;
    this.showCountdown(!isBought && !FundData.FundIsOverTime());
    if (!isBought) this.showOffer(tier);
    if (tier.model && this.figure.model?.m_pModelId !== tier.model) this.figure.showModel(tier.model, MODEL_SCALE);
    if (isBought && type === SCROLLING_TIER) this.list_day.tweenTo(FundData.getTypeRewIndex(type), SCROLL_MS);
  }

  private showCountdown(isShown: boolean): void {
    this.box_time.visible = isShown;
    if (isShown) this.lbl_time.start(FundData.fundEndTime, { onEnd: () => this.showCountdown(false) });
    else this.lbl_time.stop();
  }

  private showClaim(type: number, isBought: boolean): void {
    const isDue = FundData.checkFundTabRedPoint(type);
    const { btn_claim } = this;
    btn_claim.visible = isBought && !FundData.getAllDayIsGet(type);
    btn_claim.text = L.getLan(isDue ? TEXT_CLAIM : TEXT_CLAIMED);
    btn_claim.currentState = isDue ? ButtonState.Yellow : ButtonState.Gray;
    btn_claim.mouseEnabled = isDue;
  }

  private showOffer(tier: Tier): void {
    const coupon = this.viewInfo?.data?.cusParams;
    const offer = new Offer({ funId: EFuncType.Fund, cfgId: tier.id, price: () => couponPrice(tier, coupon) });
    const vipExp = withIcon({ attr: RoleAttrEnum.Vip, id: 0, num: tier.vipExp });
    this.lbl_purchase.text = L.getLanFM(TEXT_PURCHASE, tier.reward.map(withIcon).join(','), vipExp);
    this.btn_buy.show(offer, () => this.showOffer(tier));
    if (!this.reported.has(tier.type)) PayUtils.payReport([offer.showDot]);
    this.reported.add(tier.type);
  }

  private onClaim(): void {
    if (!this.tier) return;
    const { type } = this.tier;
    const day = FundData.getCanGetDay(type);
    if (!FundData.getTypeIsBuy(type)) MsgTips.tipsError2Tag(TEXT_BUY_FIRST);
    else if (day === undefined) MsgTips.tipsError('当前没奖励可领');
    else FundModel.ReqLimitedFundsReward(type, day);
  }
}

/** Markup: the amount, then the picture. */
const withIcon = (entry: GItem): string =>
  `${AUtils.numberFormat(entry.num)}<img src='${lookOf(entry)?.picture ?? ''}' width='45' height='45'></img>`;
