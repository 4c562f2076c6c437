import type { BattleRecord } from '#app/battle/report/BattleRecord';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { BattleType as B } from '#enums/battle';
import type { BattleResult } from '../BattleResult';
import type { SResultBase } from './SResultBase';
import { SResultCom } from './SResultCom';
import { SResultDaily } from './SResultDaily';
import { SResultEternityTower } from './SResultEternityTower';
import { SResultSuperTask } from './SResultSuperTask';
import { SResultTeamCopy } from './SResultTeamCopy';
import { SResultTower } from './SResultTower';
import { SResultFriend, SResultJJ } from './SResultVersus';

const ARENAS: readonly number[] = [B.ARENA_DEFENCE1, B.ARENA_DEFENCE3, B.ARENA_TEAM, B.ARENA_TIME];

/** Fights whose victories lead on in their own way. */
const SCRIPTS: Partial<Record<number, new () => SResultBase>> = {
  [B.Main]: SResultCom,
  [B.Tower]: SResultTower,
  [B.EternityTower]: SResultEternityTower,
  [B.DAILY_GOLD_COPY]: SResultDaily,
  [B.DAILY_UPGRADE_COPY]: SResultDaily,
  [B.DAILY_HERO_COPY]: SResultDaily,
  [B.DAILY_MING_COPY]: SResultDaily,
  [B.FRIEND_FRIGHT]: SResultFriend,
  [B.TEAM]: SResultTeamCopy,
};

function isTrial(fightType: number): boolean {
  const trial = SuperTaskData.lastBattleData;
  if (trial?.form !== fightType) return false;
  return SuperTaskData.getRoadCheck(trial.type)?.lockType === fightType;
}

function scriptFor(isOver: boolean, fightType: number): new () => SResultBase {
  if (ARENAS.includes(fightType)) return SResultJJ;
  if (isOver) return SResultCom;
  return SCRIPTS[fightType] ?? (isTrial(fightType) ? SResultSuperTask : SResultCom);
}

/** Gives the screen the buttons of the fight. After defeats and replays nothing follows. */
export function addScriptFor(screen: BattleResult, battle: BattleRecord): SResultBase {
  const { fightTypeId: battleType, myRole, isRecord } = battle;
  const isOver = isRecord || !screen.isWin;
  const script = screen.addScript(scriptFor(isOver, battleType));
  // An arena shows both players in place of the advice.
  if (script instanceof SResultJJ) screen.list_fail.visible = false;
  return Object.assign(script, { battleType, myRole, beRole: battle.getBeRole(0), isShowScore: true });
}
