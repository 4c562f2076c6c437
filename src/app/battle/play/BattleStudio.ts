import { BattleCtrl } from '#app/controllers/BattleCtrl';
import { BattleData } from '#app/data/BattleData';
import type { BattleView } from '#app/view/battle/BattleView';
import { sayError } from '#core/common/log';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { timers } from '#engine';
import { BattleSide, BtStateType } from '#enums/battle';
import { EEvent } from '#enums/event/EEvent';
import type { BattleAction } from '../rounds/BattleAction';
import { BattleHeroUnit } from '../units/BattleHeroUnit';
import { BattleTime } from './BattleTime';
import type { Field } from './Field';
import { doAction } from './steps';

/** Steps without progress after which the watchdog moves the battle on. */
const WATCHDOG_STEPS = 900;

/** Plays a battle: one group of steps after the other, each once no unit is busy. */
export class BattleStudio extends BattleTime {
  /** The screen on which it is played. */
  static battleView: BattleView | null = null;
  private static field: Field | null = null;
  private static battleActions: BattleAction[] = [];
  private static isStop = false;
  /** The index of the speed, and of the one that the player asked for last. */
  private static curValue = 0;
  private static changeValue = 0;
  private static stepsLeft = WATCHDOG_STEPS;

  static init(field: Field, view: BattleView): void {
    BattleStudio.field = field;
    BattleStudio.battleView = view;
    BattleStudio.battleActions = [];
    BattleStudio.isStop = false;
    BattleStudio.setSpeed(BattleData.getDefSpeed());
  }

  // --- Playing -----------------------------------------------------------------------------

  static play(): void {
    if (BattleStudio.isStop || !BattleStudio.field) return;
    BattleStudio.stepsLeft = WATCHDOG_STEPS;
    BattleTime.startTriggers();
    timers.frameLoop(1, BattleStudio, BattleStudio.onProcessTick);
  }

  private static onProcessTick(): void {
    BattleTime.runTriggers();
    const { field } = BattleStudio;
    if (!field || BattleStudio.isStop) return;
    if (field.runningStrikes > 0 || ports.guide.isHoldingBattle()) return;
    if (field.allDoingThing) BattleStudio.wait(field);
    else if (BattleStudio.battleActions.length || BattleStudio.takeGroup(field)) BattleStudio.playActions(field);
    else {
      cheer(field);
      BattleStudio.close();
    }
  }

  /** Watchdog: a unit that stays busy must not block the battle. */
  private static wait(field: Field): void {
    if (--BattleStudio.stepsLeft > 0) return;
    const busy = field.units.filter(({ doingThing }) => doingThing);
    sayError('a battle stood still', ...busy.map(({ unitId, stateType }) => `${unitId} ${BtStateType[stateType]}`));
    for (const unit of busy) unit.setStateType(BtStateType.Idle);
    BattleStudio.stepsLeft = WATCHDOG_STEPS;
  }

  private static takeGroup({ battle, controls }: Field): boolean {
    const round = battle.doingRound;
    if (!round) return false;
    const ui = controls();
    if (ui) ui.round = battle.round;
    BattleStudio.battleActions = [...(round.doingAction() ?? [])];
    return true;
  }

  private static playActions(field: Field): void {
    const { battleActions } = BattleStudio;
    if (BattleStudio.changeValue !== BattleStudio.curValue) BattleStudio.setSpeed(BattleStudio.changeValue);
    BattleStudio.stepsLeft = WATCHDOG_STEPS;
    field.isBuffHeard = false;
    while (battleActions.length) doAction(field, battleActions.shift()!);
  }

  // --- Speed -------------------------------------------------------------------------------

  /** Takes effect from the next group. */
  static changeSpeed(index: number): void {
    BattleStudio.changeValue = index;
  }

  private static setSpeed(index: number): void {
    BattleStudio.curValue = BattleStudio.changeValue = index;
    BattleTime.useSpeed(index);
    BattleStudio.field?.scene.changeSpeed(BattleTime.speed);
  }

  // --- The end -----------------------------------------------------------------------------

  /** Stops playback, and shows the result or the next battle of the series. */
  static close(): void {
    if (BattleStudio.isStop) return;
    BattleStudio.halt();
    if (BattleStudio.field) BattleStudio.field.scene.isSilent = true;
    BattleStudio.openResult();
  }

  /** Of a series only the last battle has one; the others lead to the next. */
  static openResult(): void {
    BattleCtrl.openResult(BattleData.doingBattle);
  }

  private static halt(): void {
    BattleStudio.isStop = true;
    timers.clearAll(BattleStudio);
    BattleTime.dropTriggers();
  }

  /** Ends the battle. With a screen open, the screen posts the end when it closes. */
  static closeAllView(): void {
    const { battleView } = BattleStudio;
    if (battleView) {
      battleView.close();
      return;
    }
    BattleStudio.clear();
    R.notifyView(EEvent.Battle_BattleClose);
  }

  static clear(): void {
    BattleStudio.halt();
    // The idle fight shares the effects.
    BattleTime.useSpeed(0);
    BattleStudio.battleView = BattleStudio.field = null;
    BattleStudio.battleActions = [];
    BattleData.isInBattle = false;
  }
}

/** Plays the winners' victory clips behind the result. */
function cheer({ battle, units }: Field): void {
  const winner = battle.isWin ? BattleSide.SideDown : BattleSide.SideUp;
  for (const unit of units) if (unit.side === winner && unit instanceof BattleHeroUnit) unit.doWin();
}
