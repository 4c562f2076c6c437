import { ActivityDefinition } from '#app/manager/activity/ActivityDefinition';
import { fresh } from '#core/utils/fresh';
import { EActValueType } from '#enums/activity';
import { CARD_COUNT, DEFAULT_KEY, ECardState } from '#enums/activityGames';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { FishRiskTask } from '#formats/messages/activityGames';
import type { Cfg } from '#formats/records';
import { canPayTurn, hasDoneTask, settingOf } from './activityRows';

export type CardReward = Cfg<'LuckTreasureRewardCfg'>;

/** The flip cards and their tasks. */
export class ActCardsData {
  /** Null before the first reply. */
  static IData_6223: Reply<ProtoDef.onLuckTreasureInfoReq_1361002> | null = null;
  /** By activity id. */
  static IData_mission_6223: Record<number, FishRiskTask[] | undefined> = {};

  static readonly clear = fresh(ActCardsData);

  static get turn(): number {
    return ActCardsData.IData_6223?.turn ?? 1;
  }

  /** The row of this turn's big prize, or 0. */
  static get bigPrize(): number {
    return ActCardsData.IData_6223?.nowTid ?? 0;
  }

  /** A card still lies face down, or another turn can begin. */
  private static hasMoreCards(lastTurn: number): boolean {
    const flipped = ActCardsData.IData_6223?.rewards.filter(({ value }) => value === ECardState.Flipped) ?? [];
    return flipped.length < CARD_COUNT || ActCardsData.turn < lastTurn;
  }

  static checkMission6223Red(activityId: number): boolean {
    const canFlip = ActCardsData.hasMoreCards(settingOf(activityId, EActValueType.Turn));
    return (canFlip && canPayTurn(activityId, DEFAULT_KEY)) || hasDoneTask(ActCardsData.IData_mission_6223[activityId]);
  }

  static getReward(tid: number): CardReward | undefined {
    const info = ActCardsData.IData_6223;
    return info ? ActivityDefinition.getActCfgTableById<CardReward>(info.aid)?.[tid] : undefined;
  }

  static isWon(tid = ActCardsData.bigPrize): boolean {
    return ActCardsData.IData_6223?.selectTid.includes(tid) ?? false;
  }

  /** A big prize is chosen, and still lies under a card. */
  static get isSearching(): boolean {
    return ActCardsData.bigPrize > 0 && !ActCardsData.isWon();
  }
}
