import type { BattleRecord } from '#app/battle/report/BattleRecord';
import { BattleData } from '#app/data/BattleData';
import { ChargeData } from '#app/data/ChargeData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C, rowsOf } from '#core/config/C';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import type { Cfg } from '#formats/records';

/** Guild fights for damage, which always count as won. */
const FOR_DAMAGE: readonly number[] = [BattleType.FACTION_RISK, BattleType.FACTION_EXPLORER, BattleType.FACTION_TASK];

/** Whether the player is shown a victory. */
export const countsAsWon = ({ fightTypeId, isWin }: BattleRecord): boolean => isWin || FOR_DAMAGE.includes(fightTypeId);

/** The same for a whole series, when the battle belongs to one. */
export const endsWon = (battle: BattleRecord): boolean =>
  battle.isMoreBattle && !FOR_DAMAGE.includes(battle.fightTypeId)
    ? BattleData.moreBattleResult(battle.fightTypeId)
    : countsAsWon(battle);

export type LostHint = Cfg<'BattleLostTempalte'>;

/** What may help the player after a defeat. The first purchase is offered until it is made, and others after it. */
export function lostHints(): LostHint[] {
  const isFirst = ChargeData.isFirstCharge;
  return rowsOf(C.BattleLostTempalte).filter(({ funId }) => {
    if (funId === EFuncType.FirstCharge && !isFirst) return false;
    if (funId === EFuncType.Charge && isFirst) return false;
    return FuncUtils.FuncOpen(funId);
  });
}
