import { BattleData } from '#app/data/BattleData';
import { BattleSetData } from '#app/data/BattleSetData';
import { attachPrize } from '#app/data/reward/fightPrize';
import { AModel } from '#core/base/Model';
import { sayError } from '#core/common/log';
import type { ANotification } from '#core/observer/ANotification';
import { R } from '#core/R';
import { BattleType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { FightReport } from '#formats/messages/fights';

/** Both bring a battle. Which of them answers the request for a replay is up to the server. */
export const REPORTS = [ProtoDef.FightResult, ProtoDef.BattleReport] as const;

/** Receives battle reports, and opens them in order. */
export class BattleModel extends AModel {
  static register(): void {
    BattleModel.addProtoWithoutHandler(ProtoDef.FightResult, ProtoDef.BattleReport);
  }

  /** Callbacks of these ids never run: views observe the notifications of the battle. */
  static override execute(note: ANotification): void {
    try {
      if (Number(note.getName()) === ProtoDef.FightResult) BattleModel.receiveBattle(note.getBody() as FightReport);
      else BattleModel.receiveBattle((note.getBody() as Reply<ProtoDef.BattleReport>).result, true);
    } catch (error) {
      sayError('a battle report could not be shown', error);
    }
  }

  /** Shows a battle as soon as those before it have been shown. A record is a stored battle, shown again. */
  static receiveBattle(report: FightReport, isRecord = false): void {
    attachPrize(BattleData.createBattle(report, isRecord));
    BattleModel.forceToBattle();
    if (report.f === BattleType.TEAM) R.notifyView(EEvent.team_enterFight);
  }

  /** Opens the next battle if none is open, or in any case. True when there was one. */
  static forceToBattle(force = false): boolean {
    if (BattleData.isInBattle && BattleData.battleNum > 1 && !force) return false;
    while (BattleData.doingBattle?.isFinish) BattleData.clearCur();
    const battle = BattleData.doingBattle;
    if (!battle) return false;
    BattleData.isInBattle = true;
    if (battle.isLastBattle) BattleModel.openBattle(battle);
    else BattleModel.openJustBattle(battle);
    return true;
  }

  /** A battle that ends with its result. */
  static openBattle(battle: BattleData): void {
    R.notifyView(isSkipped(battle) ? EEvent.Battle_BattleResult : EEvent.Battle_BattleView);
  }

  /** A battle that others of its series follow. */
  static openJustBattle(battle: BattleData): void {
    R.notifyView(isSkipped(battle) ? EEvent.Battle_closeAllView : EEvent.Battle_BattleView);
  }

  /** Requests a test battle. */
  static testBattle(): void {
    BattleModel.sendMsg(ProtoDef.FightResult);
  }
}

const isSkipped = ({ isRecord, fightTypeId }: BattleData): boolean =>
  !isRecord && BattleSetData.checkBattleSkip(fightTypeId);
