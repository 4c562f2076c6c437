import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { C, rowsOf } from '#core/config/C';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { MineSetting as S } from '#enums/MineEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/messages/shared';
import type { Cfg } from '#formats/records';

const read = (id: number): number => ConfigUtils.getGlobalInt(id) ?? 0;
const readOfMode = (single: number, team: number): number => read(MineTeamData.isTeamMine() ? team : single);
const table = () => (MineTeamData.isTeamMine() ? C.MineTeamCfg : C.MineCfg);

/** Each has a setting of its own for what a robber takes. */
const MINE_TYPES = 5;

/** The mine war's settings and tables. Nothing is cached: the mode changes whenever a team comes or goes. */
export class MineConfig {
  static get T_PlayerSetHeroNum(): number {
    return read(S.T_PlayerSetHeroNum);
  }
  static get T_SelectHeroLimit(): number {
    return read(S.T_SelectHeroLimit);
  }
  static get T_TeamMemberCount(): number {
    return read(S.T_TeamMemberCount);
  }
  static get T_InvitePopRemoveCD(): number {
    return read(S.T_InvitePopRemoveCD);
  }
  static get T_InviteFriendCD(): number {
    return read(S.T_InviteFriendCD);
  }

  static get freeCountLimit(): number {
    return readOfMode(S.S_FreeCount, S.T_FreeCount);
  }
  static get rebRewNumLimit(): number {
    return readOfMode(S.S_RebRewLimit, S.T_RebRewLimit);
  }
  static get regeRewNumLimit(): number {
    return readOfMode(S.S_RegeRewLimit, S.T_RegeRewLimit);
  }
  /** The price of one rob attempt, as a new entry. */
  static get buyCountCost(): GItem {
    return { attr: RoleAttrEnum.Diamond, id: 0, num: readOfMode(S.S_BuyTimesCost, S.T_BuyTimesCost) };
  }
  static get carEmptyCD(): number {
    return readOfMode(S.S_CarEmptyCD, S.T_CarEmptyCD);
  }
  static get monsterPower(): number {
    return readOfMode(S.S_MonsterPower, S.T_MonsterPower);
  }
  /** The VIP level that each occupation slot needs. */
  static get vipUnlockList(): number[] {
    return [0, 0, MineTeamData.isTeamMine() ? 0 : read(S.S_LastUnlockVip)];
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
    return readOfMode(S.S_MineGDP_1 + type - 1, S.T_MineGDP_1 + type - 1) / 100;
  }
}
