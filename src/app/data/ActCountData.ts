import { fresh } from '#core/utils/fresh';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { BABraManIntelInfo, BAExpedInfo, RewardCell } from '#formats/messages/activityGoals';
import type { Cfg } from '#formats/records';

interface RaceState {
  operateNum: number;
  /** The claimed rows. */
  temId: number[];
}

/** The state of the activities that count wishes, points, bounties, expeditions and fights. */
export class ActCountData {
  private static IGRotaryData: Reply<ProtoDef.VowActiDataReq> | null = null;
  private static IGIntegralList: BABraManIntelInfo[] = [];
  private static IGRewardOffer: RewardCell[] = [];
  private static IGExpeditions: BAExpedInfo[] = [];
  /** These two are held by activity id. */
  private static actData6230: Record<number, RaceState | undefined> = {};
  private static actRank6230: Record<number, Reply<ProtoDef.ActRankData6230> | undefined> = {};

  static readonly clear = fresh(ActCountData);

  static setRotaryData(body: Reply<ProtoDef.VowActiDataReq>): void {
    ActCountData.IGRotaryData = body;
  }

  static getRotaryData(): Reply<ProtoDef.VowActiDataReq> | null {
    return ActCountData.IGRotaryData;
  }

  static setRewardOfferData({ cells }: Reply<ProtoDef.PubRewardResp>): void {
    ActCountData.IGRewardOffer = cells;
  }

  static getRewardOfferData(): RewardCell[] {
    return ActCountData.IGRewardOffer;
  }

  static setIntegralValue(infos: BABraManIntelInfo[]): void {
    ActCountData.IGIntegralList = infos;
  }

  static getIntegralValue(type: number, grade: number): number {
    return ActCountData.IGIntegralList.find(each => each.type === type && each.grade === grade)?.point ?? 0;
  }

  static setExpedData(infos: BAExpedInfo[]): void {
    ActCountData.IGExpeditions = infos;
  }

  static getExpedValue(diffi: number, cpNum: number): number {
    return ActCountData.IGExpeditions.find(each => each.diffi === diffi && each.cpNum === cpNum)?.count ?? 0;
  }

  // --- The race ----------------------------------------------------------------------------

  static setActData6230({ activityId, operateNum, temId }: Reply<ProtoDef.ActData6230>): void {
    ActCountData.actData6230[activityId] = { operateNum, temId };
  }

  static getActData6230(activityId: number): RaceState | null {
    return ActCountData.actData6230[activityId] ?? null;
  }

  /** The push does not contain the claimed rewards, so it changes only what is held. */
  static updateActData6230({ activityId, operateNum }: Reply<ProtoDef.ActDataUpdate6230>): void {
    const race = ActCountData.getActData6230(activityId);
    if (race) race.operateNum = operateNum;
  }

  static updateRewData6230({ activityId, temId }: Reply<ProtoDef.ActGetReward6230>): void {
    ActCountData.actData6230[activityId]?.temId.push(temId);
  }

  static setActRankData6230(body: Reply<ProtoDef.ActRankData6230>): void {
    ActCountData.actRank6230[body.activityId] = body;
  }

  static getActRankData6230(activityId: number): Reply<ProtoDef.ActRankData6230> | null {
    return ActCountData.actRank6230[activityId] ?? null;
  }

  static is6230Red(rows: Cfg<'BusCumulativeTaskCfg'>[], activityId: number): boolean | null {
    const state = ActCountData.actData6230[activityId];
    return state ? rows.some(({ id, count }) => count <= state.operateNum && !state.temId.includes(id)) : null;
  }
}
