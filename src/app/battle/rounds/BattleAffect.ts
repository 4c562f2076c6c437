import { Pool } from '#engine';
import { BattleHurtType } from '#enums/battle';

const POOL = 'qv.BattleAffect';

/** Whether a result with this first flag changes the health. */
export const isHealth = (flag: number): boolean => flag !== BattleHurtType.Energy && flag !== BattleHurtType.MaxHp;

/** One change to one unit. */
export class BattleAffect {
  beHiterId = 0;
  hiterId = 0;
  /** The skill, the buff or the extra effect; 0 where nothing special caused it. */
  skillId = 0;
  /** `BattleHurtType`. The first flag says what is changed. */
  flags: readonly number[] = [];
  flag = 0;
  /** What is added: damage is negative. */
  hurt = 0;

  /** The amount is as in the report: positive for a decrease. */
  static create(beHiterId: number, hiterId: number, skillId: number, flags: readonly number[], amount: number) {
    const affect = Pool.take(POOL, () => new BattleAffect());
    return Object.assign(affect, { beHiterId, hiterId, skillId, flags, flag: flags[0] ?? 0, hurt: 0 - amount });
  }

  get isHealth(): boolean {
    return isHealth(this.flag);
  }

  recover(): void {
    Pool.give(POOL, this);
  }
}
