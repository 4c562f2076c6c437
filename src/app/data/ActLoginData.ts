import { objectLength } from '#app/utils/records';
import { arrayToMap } from '#core/config/grouping';
import { fresh } from '#core/utils/fresh';
import { EActTierState } from '#enums/activity';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgRewState } from '#formats/messages/activityRewards';
import type { Cfg } from '#formats/records';

/** The state of the activities that reward logins and levels. */
export class ActLoginData {
  /** Whether the login reward can be claimed; null before the first reply. */
  private static IGSignInActFlag: boolean | null = null;
  /** By row id. */
  private static IGLevelDatas: Record<number, MsgRewState | undefined> = {};
  /** By activity id: several of this kind may run, and each asks for its state again. */
  private static IGTotalLoginData: Record<number, Reply<ProtoDef.TotalLoginDataReq> | undefined> = {};

  static readonly clear = fresh(ActLoginData);

  static get signInActFlag(): boolean | null {
    return ActLoginData.IGSignInActFlag;
  }

  static setSignInActFlag(isReady: boolean): void {
    ActLoginData.IGSignInActFlag = isReady;
  }

  static setLevelDatas(states: readonly MsgRewState[]): void {
    ActLoginData.IGLevelDatas = arrayToMap(states, 'id');
  }

  static updateLevelData(state: MsgRewState): void {
    ActLoginData.IGLevelDatas[state.id] = state;
  }

  static getLevelData(id: number): MsgRewState | null {
    return ActLoginData.IGLevelDatas[id] ?? null;
  }

  static getHasLevelData(): boolean {
    return objectLength(ActLoginData.IGLevelDatas) > 0;
  }

  static isLevelRed(rows: Cfg<'BluntClassActivitCfg'>[]): boolean | null {
    if (!ActLoginData.getHasLevelData()) return null;
    return rows.some(({ id }) => ActLoginData.getLevelData(id)?.state === EActTierState.Ready);
  }

  static setTotalLoginData(body: Reply<ProtoDef.TotalLoginDataReq>): void {
    ActLoginData.IGTotalLoginData[body.activityId] = body;
  }

  static getTotalLoginDay(activityId: number): number {
    return ActLoginData.IGTotalLoginData[activityId]?.loginDays ?? 0;
  }

  static getTotalLoginGet(activityId: number, id: number): boolean {
    return ActLoginData.IGTotalLoginData[activityId]?.cells.find(cell => cell.id === id)?.isGet ?? false;
  }

  static updateTotalLoginGet(activityId: number, id: number): void {
    const cell = ActLoginData.IGTotalLoginData[activityId]?.cells.find(each => each.id === id);
    if (cell) cell.isGet = true;
  }

  static isTotalLoginRed(rows: Cfg<'ContinuousLoginCfg'>[], activityId: number): boolean | null {
    if (!ActLoginData.IGTotalLoginData[activityId]) return null;
    const loginDays = ActLoginData.getTotalLoginDay(activityId);
    return rows.some(({ id, days }) => days <= loginDays && !ActLoginData.getTotalLoginGet(activityId, id));
  }
}
