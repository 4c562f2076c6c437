import { call, type Method, STEP } from '#engine';

interface Trigger {
  /** The pass in which it runs. */
  due: number;
  callBack: Method;
  callObj: unknown;
  params: readonly unknown[];
}

/** Units and effects may leave the field before their time has come. */
const isGone = (object: unknown): boolean => (object as { destroyed?: boolean } | null)?.destroyed ?? false;

/** By the index of a speed. The player chooses between the second and the third. */
const FACTORS = [1, 1.1, 1.5, 4, 5, 6];

/**
 * The time of a battle. It is counted in steps of the game, so that a battle goes the same way on every display, and
 * shortened by the speed at which it is played.
 */
export class BattleTime {
  /** How much faster everything goes. */
  static speed = FACTORS[0];
  /** Nothing outside of playback. */
  private static triggers: Trigger[] | null = null;
  private static passes = 0;

  static useSpeed(index: number): void {
    BattleTime.speed = FACTORS[Math.min(Math.max(index, 0), FACTORS.length - 1)];
  }

  /** The whole steps in which a time passes. */
  static timeToBase(ms: number): number {
    // A sum of sixtieths may fall a little short of a whole step.
    return Math.floor(ms / STEP / BattleTime.speed + 1e-9);
  }

  /** The milliseconds that a movement takes. */
  static getTweenTime(ms: number): number {
    return ms / BattleTime.speed;
  }

  // --- Triggers ----------------------------------------------------------------------------

  /** Calls back after so many steps, one at least; never for less than none, nor while nothing is played. */
  static regTrigger(steps: number, callBack: Method, callObj: unknown, ...params: readonly unknown[]): void {
    if (steps < 0) return;
    BattleTime.triggers?.push({ due: BattleTime.passes + Math.max(steps, 1), callBack, callObj, params });
  }

  static startTriggers(): void {
    BattleTime.triggers = [];
  }
  static dropTriggers(): void {
    BattleTime.triggers = null;
  }

  /** Once in each step. What is due runs in the order in which it was asked for. */
  static runTriggers(): void {
    const waiting = BattleTime.triggers;
    if (!waiting) return;
    const now = ++BattleTime.passes;
    BattleTime.triggers = waiting.filter(({ due }) => due > now);
    for (const { due, callBack, callObj, params } of waiting) {
      // One of them may end the battle.
      if (!BattleTime.triggers) return;
      if (due <= now && !isGone(callObj)) call(callBack, callObj, params);
    }
  }
}
