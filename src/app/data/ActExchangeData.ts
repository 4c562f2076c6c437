import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { ExchangeCell, MsgConvertActiGoods, MsgShopActiGoods } from '#formats/messages/activityExchanges';
import type { Cfg } from '#formats/records';
import { kindRows } from './activityRows';

const byId = <T extends { id: number }>(records: readonly T[]) => new Map(records.map(each => [each.id, each]));

/** The stock of the activity shop, the holiday exchange, the drop exchange and the forge: the last reply of each. */
export class ActExchangeData {
  private static IGActShopDic = new Map<number, MsgShopActiGoods>();
  private static IGExchangeData: MsgConvertActiGoods[] = [];
  private static IGGrayDwarfDic = new Map<number, ExchangeCell>();
  static IData_6018: Reply<ProtoDef.onBAActivityDropInfoReq_1358001> | null = null;

  static readonly clear = fresh(ActExchangeData);

  static setActShopDic(goods: readonly MsgShopActiGoods[]): void {
    ActExchangeData.IGActShopDic = byId(goods);
  }

  static updateActShop(goods: MsgShopActiGoods): void {
    ActExchangeData.IGActShopDic.set(goods.id, goods);
  }

  static getActShopData(id: number): MsgShopActiGoods | null {
    return ActExchangeData.IGActShopDic.get(id) ?? null;
  }

  static setExchangeData(goods: MsgConvertActiGoods[]): void {
    ActExchangeData.IGExchangeData = goods;
  }

  static updateExchangeData({ id, surplus }: MsgConvertActiGoods): void {
    for (const goods of ActExchangeData.IGExchangeData) if (goods.id === id) goods.surplus = surplus;
  }

  static getExchangeData(): MsgConvertActiGoods[] {
    return ActExchangeData.IGExchangeData;
  }

  static canExchange({ surplus }: MsgConvertActiGoods, { exchageTimes, cost }: Cfg<'HolidayForCfg'>): boolean {
    return (exchageTimes <= 0 || surplus > 0) && MoneyMgr.checkJsonList(cost);
  }

  static checkExchangeRed(activityId: number): boolean {
    const table = ActivityDefinition.getActCfgTableById<Cfg<'HolidayForCfg'>>(activityId);
    return ActExchangeData.IGExchangeData.some(goods => {
      const row = table?.[goods.id];
      return row !== undefined && ActExchangeData.canExchange(goods, row);
    });
  }

  static update1358001(body: Reply<ProtoDef.onBAActivityDropInfoReq_1358001>): void {
    ActExchangeData.IData_6018 = body;
  }

  static getDropBought(tid: number): number {
    return ActExchangeData.IData_6018?.buy.find(each => each.tid === tid)?.count ?? 0;
  }

  /** Goods without a limit count only until they were bought once. */
  static check6018ShopRed(activityId: number, num: number): boolean {
    if (!ActExchangeData.IData_6018) return false;
    return kindRows<Cfg<'ActivityDropCfg'>>(activityId, num).some(
      ({ id, exTimes, cost }) =>
        ActExchangeData.getDropBought(id) < Math.max(1, exTimes) && MoneyMgr.checkMoneyJSON(cost),
    );
  }

  static setGrayDwarfDic(cells: readonly ExchangeCell[]): void {
    ActExchangeData.IGGrayDwarfDic = byId(cells);
  }

  static updateGrayDwarfData(id: number, leftTimes: number): void {
    const cell = ActExchangeData.getGrayDwarfData(id);
    if (cell) cell.leftTimes = leftTimes;
  }

  static getGrayDwarfData(id: number): ExchangeCell | null {
    return ActExchangeData.IGGrayDwarfDic.get(id) ?? null;
  }
}
