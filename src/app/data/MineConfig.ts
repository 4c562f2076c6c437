import { diamonds } from '#app/data/item/diamonds';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { MineSetting as S } from '#enums/MineEnums';
import type { GItem } from '#formats/messages/shared';
import type { Cfg } from '#formats/records';

const settingOfMode = (single: number, team: number): number => setting(MineTeamData.isTeamMine() ? team : single);
const table = () => (MineTeamData.isTeamMine() ? C.MineTeamCfg : C.MineCfg);

/** Each has a setting of its own for what a robber takes. */
const MINE_TYPES = 5;

/** The mine war's settings and tables. Nothing is cached: the mode changes whenever a team comes or goes. */
export class MineConfig {
  static get T_PlayerSetHeroNum(): number {
    return setting(S.T_PlayerSetHeroNum);
  }
  static get T_SelectHeroLimit(): number {
    return setting(S.T_SelectHeroLimit);
  }
  static get T_TeamMemberCount(): number {
    return setting(S.T_TeamMemberCount);
  }
  static get T_InvitePopRemoveCD(): number {
    return setting(S.T_InvitePopRemoveCD);
  }
  static get T_InviteFriendCD(): number {
    return setting(S.T_InviteFriendCD);
  }

  static get freeCountLimit(): number {
    return settingOfMode(S.S_FreeCount, S.T_FreeCount);
  }
  static get rebRewNumLimit(): number {
    return settingOfMode(S.S_RebRewLimit, S.T_RebRewLimit);
  }
  static get regeRewNumLimit(): number {
    return settingOfMode(S.S_RegeRewLimit, S.T_RegeRewLimit);
  }
  /** The price of one rob attempt, as a new entry. */
  static get buyCountCost(): GItem {
    return diamonds(settingOfMode(S.S_BuyTimesCost, S.T_BuyTimesCost));
  }
  static get carEmptyCD(): number {
    return settingOfMode(S.S_CarEmptyCD, S.T_CarEmptyCD);
  }
  static get monsterPower(): number {
    return settingOfMode(S.S_MonsterPower, S.T_MonsterPower);
  }
  /** The VIP level that each occupation slot needs. */
  static get vipUnlockList(): number[] {
    return [0, 0, MineTeamData.isTeamMine() ? 0 : setting(S.S_LastUnlockVip)];
  }

  static getConfig(id: number): Cfg<'MineCfg'> | undefined {
    return table()?.[id];
  }

  /** The mines of the current map. */
  static getMapConfigs(): Cfg<'MineCfg'>[] {
    return rowsOf(table()).filter(({ mapId }) => mapId === MineData.getMineMapId());
  }

  /** The share of a mine's stock that a robber takes, in percent. 0 for an unknown type of mine. */
  static getSnatchPercentage(type: number): number {
    if (type < 1 || type > MINE_TYPES) return 0;
    return settingOfMode(S.S_MineGDP_1 + type - 1, S.T_MineGDP_1 + type - 1) / 100;
  }
}
