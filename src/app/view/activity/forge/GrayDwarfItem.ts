import { MsgTips } from '#app/components/pop/MsgTips';
import { ActExchangeData } from '#app/data/ActExchangeData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ActExchangeModel } from '#app/model/ActExchangeModel';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image, Label } from '#engine';
import { EGrayDwarfType } from '#enums/activity';
import { ButtonState } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { limitText } from '../trade/limitText';
import type { ForgeSlot } from './GrayDwarfExchangeItem';

export interface GrayDwarfItem extends Nodes<'activity/grayDwarf/GrayDwarfItem'> {}

export interface Recipe {
  config: Cfg<'BusActEquipCfg'>;
  suitIndex: number;
}

export const NO_SUIT = -1;
const ENOUGH = { color: '#ffffff', stroke: 3 };
const SHORT = { color: '#e01b06', stroke: 0 };

export class GrayDwarfItem extends ItemBox<Recipe> {
  protected override onCreate(): void {
    this.btn_forge.on('click', this, this.onForge);
    this.dimWhileWaiting(this.btn_forge, ProtoDef.GrayDwarfExchangeReq);
  }

  protected override dataChanged(): void {
    const { config, suitIndex } = this.item;
    const isSuit = config.type === EGrayDwarfType.Suit;
    const results = config.reward[isSuit ? suitIndex : 0];
    this.list_slot.array = config.needEquip.map(
      (need, i): ForgeSlot => ({ need, result: results?.[i], recipeId: config.id, isSuit }),
    );
    showCost(this.img_cost1, this.lbl_cost1, config.cost[0]);
    showCost(this.img_cost2, this.lbl_cost2, config.cost[1]);

    const left = ActExchangeData.getGrayDwarfData(config.id)?.leftTimes;
    const isReady = Boolean(left) && MoneyMgr.checkJsonList([...config.needEquip, ...config.cost]);
    this.lbl_limit.text = left === undefined ? '' : limitText(left);
    this.btn_forge.currentState = isReady ? ButtonState.YellowSmall : ButtonState.GraySmall;
  }

  private onForge(): void {
    const { config, suitIndex } = this.item;
    const stock = ActExchangeData.getGrayDwarfData(config.id);
    if (!stock) return;
    if (stock.leftTimes <= 0) MsgTips.tipsError('剩余次数不足');
    else if (config.type === EGrayDwarfType.Suit && suitIndex === NO_SUIT) MsgTips.tipsError('请选择职业套装');
    else if (!MoneyMgr.checkJsonList(config.needEquip)) MsgTips.tipsError('装备材料不足');
    else if (MoneyMgr.checkJsonList(config.cost, TipsType.TIPS))
      ActExchangeModel.ReqGrayDwarfExchange(config.busActId, config.id, suitIndex);
  }
}

function showCost(icon: Image, amount: Label, cost: GItem | undefined): void {
  icon.parent!.visible = cost !== undefined;
  if (!cost) return;
  icon.src = PathMgr.getIconJSON(cost.attr, cost.id);
  amount.text = AUtils.numberFormat(cost.num);
  Object.assign(amount, MoneyMgr.checkMoneyJSON(cost) ? ENOUGH : SHORT);
}
