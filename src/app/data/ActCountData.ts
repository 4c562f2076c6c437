import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { BABraManIntelInfo, BAExpedInfo, RewardCell } from '#formats/messages/activityGoals';
import type { Cfg } from '#formats/records';

/** The state of the activities that count wishes, points, bounties, expeditions and fights. */
export class ActCountData {
  static rotary: Reply<ProtoDef.VowActiDataReq> | null = null;
  static integrals: BABraManIntelInfo[] = [];
  static rewardOffer: RewardCell[] = [];
  static expeditions: BAExpedInfo[] = [];
  /** These two are held by activity id. `temId` holds the claimed rows. */
  static actData6230: Record<number, { operateNum: number; temId: number[] } | undefined> = {};
  static actRank6230: Record<number, Reply<ProtoDef.ActRankData6230> | undefined> = {};

  static readonly clear = fresh(ActCountData);

  static getIntegralValue(type: number, grade: number): number {
    return ActCountData.integrals.find(each => each.type === type && each.grade === grade)?.point ?? 0;
  }

  static getExpedValue(diffi: number, cpNum: number): number {
    return ActCountData.expeditions.find(each => each.diffi === diffi && each.cpNum === cpNum)?.count ?? 0;
  }

  static is6230Red(rows: Cfg<'BusCumulativeTaskCfg'>[], activityId: number): boolean | null {
    const state = ActCountData.actData6230[activityId];
    return state ? rows.some(({ id, count }) => count <= state.operateNum && !state.temId.includes(id)) : null;
  }
}
