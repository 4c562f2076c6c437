/** Rules of the carnival pass that client and server share. */
import { CarnivalPrivilege, CarnivalGoodsCondition as Condition } from '#enums/carnival';
import type { Cfg } from './records';

export function isGoodsOpen(
  { con, conValue }: Cfg<'BusActMonthShopCfg'>,
  { level, type }: { level: number; type: CarnivalPrivilege },
): boolean {
  if (!con) return true;
  if (con === Condition.Level) return level >= conValue;
  if (con !== Condition.Privilege) return false;
  if (!conValue) return type !== CarnivalPrivilege.None;
  return type === (conValue === CarnivalPrivilege.Normal ? CarnivalPrivilege.Normal : CarnivalPrivilege.High);
}
