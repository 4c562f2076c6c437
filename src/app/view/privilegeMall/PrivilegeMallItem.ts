import { Offer, priceText } from '#app/components/offers/Offer';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { ChargeModel } from '#app/model/ChargeModel';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface PrivilegeMallItem extends Nodes<'privilegeMall/PrivilegeMallItem'> {}

type Row = Cfg<'PrivilegeMallCfg'>;

/** Without a row the cell is blank. */
export interface PrivilegeEntry {
  row?: Row;
  isHeld?: boolean;
}

const TEXT_CONFIRM = 2201036;

export const offerOf = ({ id, shopId }: Row): Offer =>
  new Offer({ funId: EFuncType.PrivilegeMall, cfgId: id, price: () => ({ goodsId: shopId }) });

export class PrivilegeMallItem extends ItemBox<PrivilegeEntry> {
  protected override onCreate(): void {
    this.btn_buy.on('click', this, this.onBuy);
    this.dimWhileWaiting(this.btn_buy, ProtoDef.PrivilegeBuy);
  }

  protected override dataChanged(): void {
    const { row, isHeld = false } = this.item;
    this.box_main.visible = row !== undefined;
    if (!row) return;
    this.rewards.show([...row.contentShow, ...row.content]);
    this.lbl_name.text = L.getLan(row.languageid);
    this.lbl_des.text = L.getLan(row.desId);
    this.img_box.src = PathMgr.getRes(`privilegeMall/pm_box_${row.icon}.png`);
    this.img_limit.src = row.limit ? PathMgr.getRes(`privilegeMall/pm_limit_${row.limit}.png`) : '';
    this.img_soldOut.visible = isHeld;
    this.btn_buy.visible = !isHeld;
    this.btn_buy.text = row.recharge ? priceText(row.shopId) : '购买';
    if (row.recharge) this.btn_buy.hideItem();
    else this.btn_buy.setItemJSON(row.cost);
  }

  private onBuy(): void {
    const row = this.itemData?.row;
    if (!row) return;
    // The dialog keeps the row: by its end the cell may show another one.
    const buy = () => {
      if (row.recharge) offerOf(row).buy(() => this.dataChanged());
      else ChargeModel.buyPrivilegeGood(row.id);
    };
    if (!row.proBox) {
      buy();
      return;
    }
    const content = row.recharge
      ? `是否花费${priceText(row.shopId)}购买${L.getLan(row.languageid)}`
      : L.getLanFM(TEXT_CONFIRM, row.cost.num);
    askToConfirm(content, buy, { confirmText: '购买' });
  }
}
