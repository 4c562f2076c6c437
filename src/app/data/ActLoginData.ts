import { objectLength } from '#app/utils/records';
import { arrayToMap } from '#core/config/grouping';
import { fresh } from '#core/utils/fresh';
import { EActTierState } from '#enums/activity';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgRewState } from '#formats/messages/activityRewards';
import type { Cfg } from '#formats/records';

/** The state of the activities that reward logins and levels. Each is held once for its kind. */
export class ActLoginData {
  /** Whether the login reward can be claimed; null before the first reply. */
  private static IGSignInActFlag: boolean | null = null;
  /** By row id. */
  private static IGLevelDatas: Record<number, MsgRewState | undefined> = {};
  private static IGTotalLoginData: Reply<ProtoDef.TotalLoginDataReq> | null = null;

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
    ActLoginData.IGTotalLoginData = body;
  }

  static getTotalLoginData(): Reply<ProtoDef.TotalLoginDataReq> | null {
    return ActLoginData.IGTotalLoginData;
  }

  static getTotalLoginDay(): number {
    return ActLoginData.getTotalLoginData()?.loginDays ?? 0;
  }

  static getTotalLoginGet(id: number): boolean {
    return ActLoginData.getTotalLoginData()?.cells.find(cell => cell.id === id)?.isGet ?? false;
  }

  static updateTotalLoginGet(id: number): void {
    const cell = ActLoginData.getTotalLoginData()?.cells.find(each => each.id === id);
    if (cell) cell.isGet = true;
  }

  /** Null while the last reply was about another activity of this kind. */
  static isTotalLoginRed(rows: Cfg<'ContinuousLoginCfg'>[], activityId: number): boolean | null {
    const isReady = ({ id, days }: (typeof rows)[number]) =>
      days <= ActLoginData.getTotalLoginDay() && !ActLoginData.getTotalLoginGet(id);
    return ActLoginData.getTotalLoginData()?.activityId === activityId ? rows.some(isReady) : null;
  }
}
