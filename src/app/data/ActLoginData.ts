import { fresh } from '#core/utils/fresh';
import { EActTierState } from '#enums/activity';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgRewState } from '#formats/messages/activityRewards';
import type { Cfg } from '#formats/records';

/** The state of the activities that reward logins and levels. Each is held once for its kind. */
export class ActLoginData {
  /** Whether the login reward can be claimed; null before the first reply. */
  static signInActFlag: boolean | null = null;
  /** By row id. */
  private static levels: Record<number, MsgRewState | undefined> = {};
  static totalLogin: Reply<ProtoDef.TotalLoginDataReq> | null = null;

  static readonly clear = fresh(ActLoginData);

  static setLevelDatas(states: readonly MsgRewState[]): void {
    ActLoginData.levels = Object.fromEntries(states.map(state => [state.id, state]));
  }

  static updateLevelData(state: MsgRewState): void {
    ActLoginData.levels[state.id] = state;
  }

  static getLevelData(id: number): MsgRewState | null {
    return ActLoginData.levels[id] ?? null;
  }

  static isLevelRed(rows: Cfg<'BluntClassActivitCfg'>[]): boolean | null {
    if (!Object.keys(ActLoginData.levels).length) return null;
    return rows.some(({ id }) => ActLoginData.getLevelData(id)?.state === EActTierState.Ready);
  }

  static getTotalLoginDay(): number {
    return ActLoginData.totalLogin?.loginDays ?? 0;
  }

  static getTotalLoginGet(id: number): boolean {
    return ActLoginData.totalLogin?.cells?.find(cell => cell.id === id)?.isGet ?? false;
  }

  static updateTotalLoginGet(id: number): void {
    const cell = ActLoginData.totalLogin?.cells?.find(each => each.id === id);
    if (cell) cell.isGet = true;
  }

  static isTotalLoginRed(rows: Cfg<'ContinuousLoginCfg'>[]): boolean | null {
    const isReady = ({ id, days }: (typeof rows)[number]) =>
      days <= ActLoginData.getTotalLoginDay() && !ActLoginData.getTotalLoginGet(id);
    return ActLoginData.totalLogin && rows.some(isReady);
  }
}
