import { MsgTips } from '#app/components/pop/MsgTips';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { MoonCardData } from '#app/data/MoonCardData';
import { RoleData } from '#app/data/RoleData';
import { VipData } from '#app/data/VipData';
import { MoonCardModel } from '#app/model/MoonCardModel';
import { VipModel } from '#app/model/VipModel';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import { VipTaskState } from '#enums/vip';
import type { Nodes } from '#generated/nodes';

export interface VipView extends Nodes<'vip/VipView'> {}

/** A table names the shop. */
const SHOP_CAPTION_WIDTH = 136;
const TEXT_GET_CARD = 1810003;
const TEXT_LEVEL_TOO_LOW = 1810005;
const TEXT_GET_CARD_FULL_BONUS = 1810007;
const FULL_BONUS_ENTRIES = 3;

/** The VIP tab: the player's level, and each level's privileges and reward. */
export class VipView extends AView {
  /** 0 until the VIP data has arrived. */
  private selectedLevel = 0;
  /** The player has chosen a level. It stays when the data arrives again, after a reconnect. */
  private isChosen = false;

  protected override onCreate(): void {
    this.list_level.selectHandler = index => {
      this.isChosen = true;
      this.showLevel(index + 1);
    };
    this.btn_charge.visible = GameConst.isPay();
    this.btn_charge.on('click', this, () => FuncUtils.jumpByFunId(EFuncType.Charge));
    this.btn_claim.on('click', this, this.onClaim);
    this.btn_shop.text = AUtils.getFunctionOpenName(EFuncType.VipShop);
    this.btn_shop.lbl_text.maxWidth = SHOP_CAPTION_WIDTH;
    this.btn_shop.visible = FuncUtils.FuncBtnShow(EFuncType.VipShop);
    this.btn_shop.on('click', this, () => ShopCtrl.OpenShop(EFuncType.VipShop));
    this.box_card.visible = GameConst.isPay() && !GameConst.isIosTrial();
    this.btn_card.on('click', this, () => FuncUtils.jumpByFunId(EFuncType.MoonCard));
    this.btn_cardDetails.on('click', this, () => R.notifyView(EEvent.MoonCardRewardView));

    // What the store holds already is shown at once, so the page is usable if no reply comes.
    this.showHeaderAndList();
    this.selectFirstClaimable();
    this.showCardButtons();
    VipModel.onReqVipData();
  }

  override onRefresh(): void {
    MoonCardModel.MonthCardInfoReq();
  }

  override getObservers(): NotificationName[] {
    const { msgVipData, msgDrawVipRew, msgDrawVipTaskRew, msgVipDataUpdate } = EEvent;
    return [msgVipData, msgDrawVipRew, msgDrawVipTaskRew, msgVipDataUpdate, EEvent.MoonCardData];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.MoonCardData) {
      this.showCardButtons();
      return;
    }
    this.showHeaderAndList();
    const next = this.selectedLevel + 1;
    if (name === EEvent.msgVipData && !this.isChosen) this.selectFirstClaimable();
    else if (name === EEvent.msgDrawVipRew && VipData.getLevelReward(next) === VipTaskState.Get) this.select(next);
    else this.showLevel(this.selectedLevel);
  }

  private get level(): number {
    return Math.min(RoleData.vipLv, VipData.maxVipLv);
  }

  private showHeaderAndList(): void {
    const { level } = this;
    const exp = Math.max(0, RoleData.vipExp);
    const needed = C.VIPCfg[Math.min(level + 1, VipData.maxVipLv)]?.exp ?? 0;
    this.fnt_level.text = `v${level}`;
    this.bar_exp.max = Math.max(1, needed);
    this.bar_exp.value = needed > 0 ? Math.min(exp, needed) : 1;
    this.bar_exp.setText(needed > 0 ? `${exp}/${needed}` : exp);
    const top = Math.min(level + setting(Setting.VipLevelsAhead), VipData.maxVipLv);
    this.list_level.update(Array.from({ length: top }, (_, i) => i + 1));
  }

  private selectFirstClaimable(): void {
    const levels = this.list_level.array as number[];
    this.select(levels.find(level => VipData.getLevelReward(level) === VipTaskState.Get) ?? Math.max(1, this.level));
  }

  /** Scrolls so that a newly selected level is the last row in view. */
  private select(level: number): void {
    if (level === this.selectedLevel) {
      this.showLevel(level);
      return;
    }
    const list = this.list_level;
    list.selectQuietly(level - 1);
    const rowHeight = list.cells[0]?.height ?? 0;
    list.scrollBar.value = Math.max(0, level * (rowHeight + list.gapY) - list.gapY - list.height);
    this.showLevel(level);
  }

  private showLevel(level: number): void {
    const row = C.VIPCfg[level];
    if (!row) return;
    const state = VipData.getLevelReward(level);
    if (level !== this.selectedLevel) {
      this.panel_privileges.scrollBar.stop();
      this.panel_privileges.scrollBar.value = 0;
    }
    this.selectedLevel = level;
    this.fnt_selected.text = `v${level}`;
    this.lbl_privileges.text = L.getLan(row.des);
    this.rewards.show(row.reward);
    this.btn_claim.visible = state !== VipTaskState.Got;
    this.btn_claim.currentState = state === VipTaskState.Get ? ButtonState.YellowSmall : ButtonState.GraySmall;
    this.btn_claim.img_redpoint.visible = state === VipTaskState.Get;
    this.img_claimed.visible = state === VipTaskState.Got;
    this.box_unlock.visible = Boolean(C.PropCfg[row.showItem]);
    if (this.box_unlock.visible) this.icon_unlock.setItem(RoleAttrEnum.Prop, row.showItem, 0);
    this.cardBonus.show(row.otherRew);
    this.btn_card.text = L.getLan(
      row.otherRew.length === FULL_BONUS_ENTRIES ? TEXT_GET_CARD_FULL_BONUS : TEXT_GET_CARD,
    );
  }

  private showCardButtons(): void {
    const isActive = (MoonCardData.cardData[0]?.day ?? 0) > 0;
    this.btn_card.visible = !isActive;
    this.btn_cardDetails.visible = isActive;
  }

  private onClaim(): void {
    if (VipData.getLevelReward(this.selectedLevel) === VipTaskState.Get) VipModel.onDrawVipRew(this.selectedLevel);
    else MsgTips.tipsError2Tag(TEXT_LEVEL_TOO_LOW);
  }
}
