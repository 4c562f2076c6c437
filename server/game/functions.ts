import type { EFuncType } from '#enums/EFuncType';
import { tables } from '../tables';
import { Refusal } from '../tables/errors';
import type { Player } from './Player';
import { refuse } from './refuse';
import { roleOf } from './role';

/** Whether the player has the level that opens a function. */
export function isOpen(player: Player, func: EFuncType): boolean {
  const conditions = tables.FunctionOpenCfg.get(func)?.con ?? [];
  return !conditions.length || conditions.some(({ lv = 0 }) => roleOf(player).level >= lv);
}

export function checkOpen(player: Player, func: EFuncType): void {
  if (!isOpen(player, func)) refuse(Refusal.Level);
}
