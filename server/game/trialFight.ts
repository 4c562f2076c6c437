import type { BattleType } from '#enums/battle';
import type { FormationType } from '#enums/formation';
import { tables } from '../tables';
import { refusals } from '../tables/trials';
import { type Battle, campOf, fight, monstersOf } from './fight';
import type { Player } from './Player';
import { refuse } from './refuse';
import { isAdmitted } from './startingFormation';

export const trialFightType = (formation: FormationType): BattleType => tables.FormationCfg.get(formation)!.fightType;

/** Decides a fight of a formation that admits only some camps or jobs. Refuses when another hero stands in it. */
export function trialFight(player: Player, formation: FormationType, monsterGroup: number): Battle {
  const row = tables.FormationCfg.get(formation)!;
  const own = campOf(player, formation);
  if (!own.seats.every(seat => isAdmitted(seat, row))) refuse(refusals.codes.NotAdmitted);
  return fight(player, { type: row.fightType, formation: own, enemy: monstersOf(monsterGroup) });
}
