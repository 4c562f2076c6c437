import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface MainCoinItem extends Nodes<'components/MainCoinItem'> {}

/** One currency of a bar. */
export interface Coin {
  attr: RoleAttrEnum;
  /** The prop, where it is one. */
  id: number;
  /** Whether there may be a way to more of it. */
  showAdd: boolean;
  /** Whose bar this is. */
  curFunId: number;
  /** The function that brings more. */
  openFunId?: number;
}

export const isSold = (prop: number): boolean => Boolean(C.PropCfg[prop]?.buyPrice?.num);

/** An amount of what the player owns. */
export class MainCoinItem extends AComponent {
  coinInfo: Coin | null = null;

  protected override onCreate(): void {
    this.box.on('click', this, this.onTap);
    this.doRefresh();
  }

  setCoin(coin: Coin): void {
    this.coinInfo = coin;
    this.doRefresh();
  }

  doRefresh(): void {
    if (!this.coinInfo || !this.$isAwaked) return;
    const { attr, id, showAdd, openFunId } = this.coinInfo;
    const isProp = attr === RoleAttrEnum.Prop;
    this.img_icon.src = isProp ? PathMgr.getPropIcon2(id) : PathMgr.getAttributeIcon(attr);
    this.lbl_num.text = AUtils.numberFormat(MoneyMgr.getMoneyNum(attr, id));
    this.img_add.visible = isProp ? isSold(id) : showAdd && openFunId !== undefined && FuncUtils.FuncBtnShow(openFunId);
    this.bindRedPoint(openFunId);
  }

  /** The diamond counter's plus gets no red point. */
  private bindRedPoint(func: number | undefined): void {
    if (func !== undefined && func !== EFuncType.Charge) {
      this.redPoint.setKey(func);
      return;
    }
    this.redPoint.setKeyEmpty();
    this.redPoint.setVisible(false);
  }

  private onTap(): void {
    if (!this.coinInfo) return;
    const { attr, id, curFunId, openFunId } = this.coinInfo;
    const isProp = attr === RoleAttrEnum.Prop;
    if (!this.img_add.visible) {
      const data = { attr, id, num: 0, propCode: 0 };
      if (isProp) R.notifyView(EEvent.ItemInfo, { data, clkSource: PClkSource.Common });
    } else if (isProp) ItemData.QuickBuy(id, curFunId);
    else if (openFunId && FuncUtils.FuncOpen(openFunId, true)) FuncUtils.jumpByFunId(openFunId);
  }
}
