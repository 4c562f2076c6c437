/** The rule of the boss activity's shop that client and server share. */
import { EGoodsCondition as Condition } from '#enums/activityGames';
import type { Cfg } from './records';

/** The condition that keeps a player from buying the goods, if any. */
export function unmetCondition(
  { con, conValue }: Cfg<'BusActBonusExchangeCfg'>,
  { level, vipLevel }: { level: number; vipLevel: number },
): Condition | null {
  const value = con === Condition.Level ? level : con === Condition.Vip ? vipLevel : Infinity;
  return value < conValue ? (con as Condition) : null;
}
