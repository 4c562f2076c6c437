import { askToConfirm } from '#app/components/pop/askToConfirm';
import { claimState } from '#app/components/rewards/ClaimButton';
import { ActChargeData } from '#app/data/ActChargeData';
import { RoleData } from '#app/data/RoleData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ActChargeModel } from '#app/model/ActChargeModel';
import { L } from '#core/config/L';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { Claim } from '../tiers/ClaimItem';
import { ClaimPage } from '../tiers/ClaimPage';

export interface DepositMainView
  extends Pick<
    Nodes<'activity/deposit/DepositMainView'>,
    'box_deposit' | 'btn_deposit' | 'lbl_tip' | 'm_Progress' | 'icon_cost'
  > {}

const TEXT_CONFIRM = 6240009;
const CAPTIONS = { ready: 6240004, unreached: 6240005 };

/** A single deposit, whose returns open by VIP level. */
export class DepositMainView extends ClaimPage<Cfg<'DepositCfg'>> {
  protected readonly updateEvent = EEvent.UpdateDeposit;

  protected override onCreate(): void {
    this.clearServerFlag();
    this.btn_deposit.on('click', this, this.onDeposit);
    this.dimWhileWaiting(this.btn_deposit, ProtoDef.onDeposit);
    this.updateView();
  }

  private get cost(): GItem | undefined {
    return this.config?.capital[0];
  }

  protected override updateCompPos(): void {
    super.updateCompPos();
    this.box_deposit.y = this.list.top!;
    this.list.top = this.box_deposit.y + this.box_deposit.height;
  }

  protected override updateView(): void {
    super.updateView();
    const { cost, m_Progress } = this;
    const isMade = ActChargeData.getDepositData(this.activityId)?.isRec ?? false;
    this.btn_deposit.visible = !isMade;
    this.lbl_tip.visible = isMade;
    if (!cost) return;
    Object.assign(m_Progress, { max: cost.num, value: isMade ? cost.num : 0 });
    m_Progress.setText();
    this.icon_cost.setItemJSON(cost);
    this.icon_cost.iconStateOnly();
    this.icon_cost.hideNum();
  }

  protected describe(): Claim[] {
    const { activityId } = this;
    const { isRec = false, recs = [] } = ActChargeData.getDepositData(activityId) ?? {};
    return this.configList.map(({ id, language, vip, reward }) => ({
      text: L.getLan(language),
      rewards: reward,
      state: claimState(isRec && RoleData.vipLv >= vip, recs.includes(id)),
      captions: CAPTIONS,
      claim: () => ActChargeModel.getDepositRew(activityId, id),
    }));
  }

  private onDeposit(): void {
    const { cost, activityId } = this;
    if (!cost || !MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) return;
    askToConfirm(L.getLanFM(TEXT_CONFIRM, cost.num), () => ActChargeModel.deposit(activityId));
  }
}
