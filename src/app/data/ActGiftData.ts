import { fresh } from '#core/utils/fresh';
import { EActRowType } from '#enums/activity';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { BADailyGiftBuy, MsgOptionalPack, RechargeCell } from '#formats/messages/activityRewards';
import type { Cfg } from '#formats/records';

/** The state of the activities that sell gift packs. */
export class ActGiftData {
  /** By activity id. */
  private static IGWeekGiftDic: Record<number, RechargeCell[] | undefined> = {};
  /** Null before the first reply. */
  static dailyGiftBuy: BADailyGiftBuy[] | null = null;
  static dailyGiftPurNum = 0;
  /** The prize at the end of the daily gifts' track was given. */
  static isReward = false;
  static curTurn = 0;
  /** The last reply, which may be that of another activity of the kind. */
  static IData_6254: { msgOptionalPacks: MsgOptionalPack[] } | null = null;

  static readonly clear = fresh(ActGiftData);

  static setWeekGiftDic({ activityId, cells }: Reply<ProtoDef.WeekGiftDataResp>): void {
    ActGiftData.IGWeekGiftDic[activityId] = cells;
  }

  static getWeekGiftData(activityId: number, configId: number): RechargeCell | undefined {
    return ActGiftData.IGWeekGiftDic[activityId]?.findLast(cell => cell.configId === configId);
  }

  static updateWeekGiftData(activityId: number, configId: number, leftTimes: number): void {
    const cell = ActGiftData.getWeekGiftData(activityId, configId);
    if (cell) cell.leftTimes = leftTimes;
  }

  static isWeekGiftRed(rows: Cfg<'WeekGiftCfg'>[], activityId: number): boolean | null {
    const leftOf = (id: number) => ActGiftData.getWeekGiftData(activityId, id)?.leftTimes;
    if (rows.length && leftOf(rows[0].id) === undefined) return null;
    return rows.some(({ id, shopId }) => !shopId && (leftOf(id) ?? 0) > 0);
  }

  static setdailyGiftData({ buys, purNum, isReward, turn }: Reply<ProtoDef.DailyInfoResp>): void {
    Object.assign(ActGiftData, { dailyGiftBuy: buys, dailyGiftPurNum: purNum, isReward, curTurn: turn });
  }

  /** How often a daily pack was bought today. */
  static getDailyGiftDataById(shopId: number): number {
    return ActGiftData.dailyGiftBuy?.findLast(buy => buy.shopId === shopId)?.num ?? 0;
  }

  /** The purchases of a daily pack that are left today. */
  static getDailyLeft({ shopId, exTimes }: Cfg<'DailyGiftCfg'>): number {
    return exTimes - ActGiftData.getDailyGiftDataById(shopId);
  }

  /** The daily gifts' rows of a type that apply in the current turn. */
  static getDailyRows(rows: Cfg<'DailyGiftCfg'>[], type: EActRowType): Cfg<'DailyGiftCfg'>[] {
    const { curTurn } = ActGiftData;
    return rows.filter(row => row.type === type && row.turnMin <= curTurn && curTurn <= row.turnMax);
  }

  static isDailyGiftRed(rows: Cfg<'DailyGiftCfg'>[]): boolean | null {
    const packs = ActGiftData.getDailyRows(rows, EActRowType.Single);
    return ActGiftData.dailyGiftBuy && packs.some(row => !row.shopId && ActGiftData.getDailyLeft(row) > 0);
  }

  /** A pack that is not held is not added. */
  static updateOptionalPack(id: number, changes: Partial<MsgOptionalPack>): void {
    const pack = ActGiftData.IData_6254?.msgOptionalPacks.find(each => each.id === id);
    if (pack) Object.assign(pack, changes);
  }
}
