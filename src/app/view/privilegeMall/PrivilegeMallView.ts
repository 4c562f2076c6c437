import { payDot } from '#app/components/offers/Offer';
import { ChargeData } from '#app/data/ChargeData';
import { RoleData } from '#app/data/RoleData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { ChargeModel } from '#app/model/ChargeModel';
import { GameConst } from '#client/GameConst';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { offerOf, type PrivilegeEntry } from './PrivilegeMallItem';

export interface PrivilegeMallView extends Nodes<'privilegeMall/PrivilegeMallView'> {}

/** The tab of the privilege mall. */
export class PrivilegeMallView extends AView {
  protected override onCreate(): void {
    ChargeData.isPrivilegeVisit = true;
    RedPointMgr.updateRedPoint(EFuncType.PrivilegeMall);
    this.list.scrollBar.elastic = 100;
    this.showGoods();
    ChargeModel.getPrivilegeData();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.PrivilegeDataUpdate];
  }

  override handleMessage(): void {
    this.showGoods();
  }

  private showGoods(): void {
    const entries = rowsOf(C.PrivilegeMallCfg)
      .filter(({ recharge }) => !recharge || GameConst.isPay())
      .map(row => ({ row, isHeld: ChargeData.getPrivilegeBuyNum(row.id) > 0 }));
    const listed: PrivilegeEntry[] = entries
      .filter(({ row }) => RoleData.level >= row.lv)
      .sort((a, b) => Number(a.isHeld) - Number(b.isHeld) || a.row.order - b.row.order);
    // The blank row lets the last goods scroll clear of the window's foot.
    this.list.update([...listed, {}]);
    const onSale = entries.filter(({ row, isHeld }) => !isHeld && ChargeData.getRechargeShopCfg(row));
    payDot(
      this,
      onSale.map(({ row }) => offerOf(row)),
    );
  }
}
