import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RankFuncType } from '#enums/rank';
import type { GHistoryRank } from '#formats/messages/rankings';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.updateRankRed]: number;
  }
}

const RED_KEYS = [EFuncType.HistoryRank, EFuncType.Rank, EFuncType.Tower, EFuncType.EMengDiGong];
/** The ids of the rank types' names. */
const TEXTS: Partial<Record<number, number>> = {
  [RankFuncType.ThresHold]: 1002003,
  [RankFuncType.Tower]: 1002004,
  [RankFuncType.EMengDiGong]: 1002005,
  [RankFuncType.JJC]: 1002006,
  [RankFuncType.Hero]: 1002007,
  [RankFuncType.RoleLevel]: 1002008,
};
const UNCLAIMED = 0;
const CLAIMED = 1;

/** The milestones that somebody has reached, and which of them wait to be claimed. */
export class RankData {
  /** By rank type. */
  static historyRData: Partial<Record<number, GHistoryRank[]>> = {};
  /** The rank types with something to claim. */
  static red: number[] = [];

  static readonly clear = fresh(RankData);

  static init(): void {
    for (const key of [EFuncType.HistoryRank, EFuncType.Rank])
      RedPointData.register(key, RankData, RankData.checkRankRed);
  }

  static setRankData(type: number, records: GHistoryRank[]): void {
    RankData.historyRData[type] = records;
    RankData.checkTypeRed(type);
  }

  static getRankFuncType(type: number): string {
    const text = TEXTS[type];
    return text ? L.getLan(text) : `功能${type}`;
  }

  static getRecord(type: number, value: number): GHistoryRank | undefined {
    return RankData.historyRData[type]?.find(({ id }) => C.ListRewardCfg[id]?.value === value);
  }

  static getStauts(type: number, value: number): { status: number; complete: boolean } {
    const record = RankData.getRecord(type, value);
    return { status: record?.status ?? UNCLAIMED, complete: record !== undefined };
  }

  /** Takes the reply to a claim; `result` is 0 for a success. */
  static updateRew(type: number, value: number, result = 0): void {
    const records = RankData.historyRData[type];
    if (!records) return;
    const claimed = RankData.getRecord(type, value);
    if (claimed && !result) claimed.status = CLAIMED;
    if (!records.some(record => record.role && isClaimable(record))) RankData.clearRed(type);
  }

  // --- Red points --------------------------------------------------------------------------

  static checkRankRed(): boolean {
    return RankData.red.some(RankData.checkFuncOpen);
  }

  static checkFuncOpen(type: number): boolean {
    const row = rowsOf(C.ListRewardCfg).find(row => row.type === type);
    return !row || FuncUtils.FuncOpen(row.funId);
  }

  static checkTypeRed(type: number): void {
    if (!RankData.historyRData[type]?.some(isClaimable)) RankData.clearRed(type);
    else if (!RankData.red.includes(type)) changeRed([...RankData.red, type], type);
  }

  static clearRed(type: number): void {
    if (RankData.red.includes(type))
      changeRed(
        RankData.red.filter(other => other !== type),
        type,
      );
  }

  static setRankRed(types: number[]): void {
    RankData.red = types;
    RankData.updateRankRed();
  }

  static updateRankRed(): void {
    for (const key of RED_KEYS) RedPointMgr.updateRedPoint(key, false);
  }
}

/** A milestone that is not listed yet at the player's level does not count: its red point could not be put out. */
const isClaimable = ({ id, status }: GHistoryRank): boolean =>
  status === UNCLAIMED && (C.ListRewardCfg[id]?.showLv ?? 0) <= RoleData.level;

function changeRed(types: number[], changed: number): void {
  RankData.setRankRed(types);
  R.notifyView(EEvent.updateRankRed, changed);
}
