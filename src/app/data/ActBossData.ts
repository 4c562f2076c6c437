import { MoneyMgr } from '#app/manager/MoneyMgr';
import { C } from '#core/config/C';
import { fresh } from '#core/utils/fresh';
import type { EGoodsCondition } from '#enums/activityGames';
import type { ProtoDef } from '#enums/ProtoDef';
import { unmetCondition } from '#formats/bossGoods';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import { periodRows } from './activityRows';
import { RoleData } from './RoleData';

/** The boss activity: attempts, points, claimed tiers and bought goods. */
export class ActBossData {
  static IData_6210: Reply<ProtoDef.onBossChallengeInfoReq_1213001> | null = null;

  static readonly clear = fresh(ActBossData);

  /** The other replies change nothing before this one. */
  static update1213001(info: Reply<ProtoDef.onBossChallengeInfoReq_1213001>): void {
    ActBossData.IData_6210 = info;
  }

  static update1213002({ times, points }: Reply<ProtoDef.onBossChallengeReq_1213002>): void {
    if (ActBossData.IData_6210) Object.assign(ActBossData.IData_6210, { times, points });
  }

  static update1213003({ id }: Reply<ProtoDef.onPointsAwardReq_1213003>): void {
    if (!ActBossData.isClaimed(id)) ActBossData.IData_6210?.pointsAward.push(id);
  }

  static update1213004({ id: goodsId, buyNum }: Reply<ProtoDef.onBuyGoodsReq_1213004>): void {
    const goods = ActBossData.IData_6210?.goods;
    const held = goods?.find(each => each.goodsId === goodsId);
    if (held) held.hasBuyTimes += buyNum;
    else goods?.push({ goodsId, hasBuyTimes: buyNum });
  }

  static update1213005({ times, hasBuyTimes }: Reply<ProtoDef.onBuyBossTimesReq_1213005>): void {
    if (ActBossData.IData_6210) Object.assign(ActBossData.IData_6210, { times, hasBuyTimes });
  }

  static get points(): number {
    return ActBossData.IData_6210?.points ?? 0;
  }

  static isClaimed(tierId: number): boolean {
    return ActBossData.IData_6210?.pointsAward.includes(tierId) ?? false;
  }

  static getBought(goodsId: number): number {
    return ActBossData.IData_6210?.goods.find(each => each.goodsId === goodsId)?.hasBuyTimes ?? 0;
  }

  static getUnmetCondition(row: Cfg<'BusActBonusExchangeCfg'>): EGoodsCondition | null {
    return unmetCondition(row, { level: RoleData.level, vipLevel: RoleData.vipLv });
  }

  static check6210FightRed(): boolean {
    return (ActBossData.IData_6210?.times ?? 0) > 0;
  }

  static check6210RewardRed(activityId: number, num: number): boolean {
    return periodRows(C.BusActPointsRewardCfg, activityId, num).some(
      ({ id, pointsShow }) => pointsShow <= ActBossData.points && !ActBossData.isClaimed(id),
    );
  }

  static check6210ShopRed(activityId: number, num: number): boolean {
    return periodRows(C.BusActBonusExchangeCfg, activityId, num).some(
      ({ id, numLimit, cost }) => (!numLimit || ActBossData.getBought(id) < numLimit) && MoneyMgr.checkMoneyJSON(cost),
    );
  }
}
