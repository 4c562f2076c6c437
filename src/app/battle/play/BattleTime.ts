import { call, clamp, type Method, STEP } from '#engine';

interface Trigger {
  /** The pass in which it runs. */
  due: number;
  callBack: Method;
  callObj: unknown;
  params: readonly unknown[];
}

/** Units and effects may be destroyed before their trigger is due. */
const isGone = (object: unknown): boolean => (object as { destroyed?: boolean } | null)?.destroyed ?? false;

/** By the index of a speed. The player chooses between the second and the third. */
const FACTORS = [1, 1.1, 1.5, 4, 5, 6];

/**
 * Battle time. It is counted in game steps, so that a battle runs the same on every display, and scaled by the playback
 * speed.
 */
export class BattleTime {
  /** The playback speed factor. */
  static speed = FACTORS[0];
  /** Null outside of playback. */
  private static triggers: Trigger[] | null = null;
  private static passes = 0;

  static useSpeed(index: number): void {
    BattleTime.speed = FACTORS[clamp(0, FACTORS.length - 1, index)];
  }

  /** Converts milliseconds to whole steps at the playback speed. */
  static timeToBase(ms: number): number {
    // A sum of sixtieths may fall a little short of a whole step.
    return Math.floor(ms / STEP / BattleTime.speed + 1e-9);
  }

  /** A tween's duration at the playback speed. */
  static getTweenTime(ms: number): number {
    return ms / BattleTime.speed;
  }

  // --- Triggers ----------------------------------------------------------------------------

  /** Calls back after a number of steps, at least one. Ignored for a negative number, and outside of playback. */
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

  /** Called every step. Due triggers run in the order of registration. */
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
