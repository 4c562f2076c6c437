import { fresh } from '#core/utils/fresh';
import { type PoolLogType, PoolType } from '#enums/fountain';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgLuckLog, MsgLuckLogContent, MsgPosGoods, MsgVowPool } from '#formats/messages/fountain';

/** The two wishing pools and their logs. A write to a pool that is not stored does nothing. */
export class FountainData {
  static commonPoolData: MsgVowPool | null = null;
  static rarePoolData: MsgVowPool | null = null;
  static logDatas: MsgLuckLog[] | null = null;
  /** A paid refresh needs no confirmation. */
  static refNoTips = false;

  static readonly clear = fresh(FountainData);

  static getPool(type: PoolType): MsgVowPool | null {
    return type === PoolType.Common ? FountainData.commonPoolData : FountainData.rarePoolData;
  }

  static getLog(type: PoolType, logType: PoolLogType): MsgLuckLogContent[] {
    return findLog(type, logType)?.msgLuckLogContent ?? [];
  }

  static getGoodsInfo(type: PoolType, position: number): MsgPosGoods | undefined {
    return FountainData.getPool(type)?.msgPosGoods.find(({ pos }) => pos === position);
  }

  static setData({ msgVowPool, msgLuckLog }: Reply<ProtoDef.onGetFountainData>): void {
    for (const pool of msgVowPool) FountainData.updatePoolData(pool);
    FountainData.logDatas = msgLuckLog;
  }

  static updatePoolData(pool: MsgVowPool): void {
    if (pool.type === PoolType.Common) FountainData.commonPoolData = pool;
    else if (pool.type === PoolType.Rare) FountainData.rarePoolData = pool;
  }

  static updatePoolGoods({ type, msgPosGoods, luckDrawNum, lucky, boxSch }: Reply<ProtoDef.onFountainTurn>): void {
    write(type, { msgPosGoods, luckDrawNum, lucky });
    if (boxSch) FountainData.updateBoxRew(boxSch, type);
  }

  static updateRefTimes({ type, freeNum, freeUpdateTime }: MsgVowPool): void {
    write(type, { freeNum, freeUpdateTime });
  }

  static updateBoxRew(boxSch: number, type = PoolType.Common): void {
    write(type, { boxSch });
  }

  /** Groups that are not stored are dropped. */
  static updateLog(groups: readonly MsgLuckLog[]): void {
    for (const { type, logType, msgLuckLogContent } of groups) {
      const stored = findLog(type, logType);
      if (stored) stored.msgLuckLogContent = [...stored.msgLuckLogContent, ...msgLuckLogContent];
    }
  }
}

const findLog = (type: PoolType, logType: PoolLogType): MsgLuckLog | undefined =>
  FountainData.logDatas?.find(log => log.type === type && log.logType === logType);

function write(type: PoolType, fields: Partial<MsgVowPool>): void {
  const pool = FountainData.getPool(type);
  if (pool) Object.assign(pool, fields);
}
