import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { EditorMode, TIMED_COST_ROW, TIMED_FREE_FIGHTS_SETTING } from '#enums/arenas';
import { FORMATION_SIZE } from '#enums/formation';
import { ladderData } from './LadderData';

/** Six main heroes, then six substitutes; 0 is an empty slot. `craftId` is the totem. */
export interface TimedFormation {
  team: number[];
  craftId: number;
}

/** State and rules of the timed arena. */
export class JJCTimeData extends ladderData(() => ({
  boxes: rowsOf(C.TimeArenaBoxCfg),
  bands: rowsOf(C.TimePvpRewardCfg),
  freeFights: setting(TIMED_FREE_FIGHTS_SETTING),
})) {
  static seasonTime = { begin: 0, end: 0 };
  static formation_atk: TimedFormation | null = null;
  static formation_def: TimedFormation | null = null;

  static readonly clear = fresh(JJCTimeData);

  /** The prop that a fight costs once the free ones are used, and how many of it. */
  static get ITEM_ID(): number {
    return C.PvpCostCfg[TIMED_COST_ROW]?.cost[0]?.id ?? 0;
  }
  static get ITEM_NUM(): number {
    return C.PvpCostCfg[TIMED_COST_ROW]?.cost[0]?.num ?? 0;
  }

  static saveMyFormation(type: EditorMode, formation: TimedFormation): void {
    if (type === EditorMode.Attack) JJCTimeData.formation_atk = formation;
    else if (type === EditorMode.Defence) JJCTimeData.formation_def = formation;
  }

  static getMyFormation(type: EditorMode): TimedFormation | null {
    return type === EditorMode.Attack ? JJCTimeData.formation_atk : JJCTimeData.formation_def;
  }

  static checkInLineUp(heroId: number): boolean {
    return [JJCTimeData.formation_atk, JJCTimeData.formation_def].some(formation => formation?.team.includes(heroId));
  }

  /** Substitutes alone count as empty. */
  static checkFormationEmpty(type: EditorMode): boolean {
    return !JJCTimeData.getMyFormation(type)?.team.slice(0, FORMATION_SIZE).some(Boolean);
  }

  static checkJJCTimeShowRed(): boolean {
    return JJCTimeData.checkFightShowRed() || JJCTimeData.checkBoxShowRed();
  }
}
