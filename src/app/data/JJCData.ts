import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { ARENA_TICKET, DEFAULT_FREE_FIGHTS, FREE_FIGHTS_SETTING } from '#enums/ladder';
import { JJCCrossData } from './JJCCrossData';
import { JJCTimeData } from './JJCTimeData';
import { ladderData } from './LadderData';
import { RedPointData } from './RedPointData';

/** State and rules of the ladder arena, and the red point of the arena building. */
export class JJCData extends ladderData(() => ({
  boxes: rowsOf(C.ArenaBoxCfg),
  bands: rowsOf(C.PvpRewardCfg),
  freeFights: setting(FREE_FIGHTS_SETTING) || DEFAULT_FREE_FIGHTS,
})) {
  static readonly ITEM_ID = ARENA_TICKET.id;

  /** Set by `RedPointData`: the server's own flag counts until the record arrives or the hub opens. */
  static isUsePush = false;

  static readonly clear = fresh(JJCData);

  static init(): void {
    RedPointData.register(EFuncType.JJC, JJCData, JJCData.checkBuildShowRed);
  }

  static checkJJCShowRed(): boolean {
    return JJCData.checkFightShowRed() || JJCData.checkBoxShowRed();
  }

  /** The team arena takes no part in it. */
  static checkBuildShowRed(): boolean {
    if (!JJCData.arenaData && !JJCCrossData.matchState) return RedPointData.getLoginRedDot(EFuncType.JJC);
    return JJCData.checkJJCShowRed() || JJCCrossData.checkJJCCrossShowRed() || JJCTimeData.checkJJCTimeShowRed();
  }
}
