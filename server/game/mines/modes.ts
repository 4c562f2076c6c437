import { EFuncType } from '#enums/EFuncType';
import { EMineGameType, MineSetting as S } from '#enums/MineEnums';
import { WEEKDAYS } from '#enums/time';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { mineRefusals } from '../../tables/mine';
import { checkOpen } from '../functions';
import type { Player } from '../Player';
import { refuse } from '../refuse';

export type MineRow = Cfg<'MineCfg'>;

export const SINGLE = {
  id: EMineGameType.SingleMine,
  func: EFuncType.SingleMine,
  table: 'MineCfg',
  settings: {
    crystalShare: S.S_MineGDP_1,
    price: S.S_BuyTimesCost,
    refresh: S.S_RefreshMapCD,
    protection: S.S_BattleProtectCD,
    coolDown: S.S_ChallengeCD,
    robs: S.S_FreeCount,
    paidRobs: S.S_RebRewLimit,
    paidRevenges: S.S_RegeRewLimit,
    logs: S.S_LogLimit,
  },
} as const;

export const TEAM = {
  id: EMineGameType.TeamMine,
  func: EFuncType.TeamMine,
  table: 'MineTeamCfg',
  settings: {
    crystalShare: S.T_MineGDP_1,
    price: S.T_BuyTimesCost,
    refresh: S.T_RefreshMapCD,
    protection: S.T_BattleProtectCD,
    coolDown: S.T_ChallengeCD,
    robs: S.T_FreeCount,
    paidRobs: S.T_RebRewLimit,
    paidRevenges: S.T_RegeRewLimit,
    logs: S.T_LogLimit,
  },
} as const;

/** Both modes follow the same rules, each with its own table and settings. */
export type Mode = typeof SINGLE | typeof TEAM;

export const rowsOf = (mode: Mode): MineRow[] => [...tables[mode.table].values()];

export const findRow = (mode: Mode, temId: number): MineRow =>
  tables[mode.table].get(temId) ?? refuse(Refusal.BadRequest);

export const isOpenToday = ({ game }: Player, mode: Mode): boolean =>
  tables.MineZoneCfg.get(mode.id)?.actBeginCron.includes(WEEKDAYS[new Date(game.nowMs).getDay()]) ?? false;

export function checkMode(player: Player, mode: Mode): void {
  checkOpen(player, mode.func);
  if (!isOpenToday(player, mode)) refuse(mineRefusals.codes.Closed);
}
