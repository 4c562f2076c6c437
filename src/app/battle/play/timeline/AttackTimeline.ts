import { C } from '#app/config/C';
import { SoundUtils } from '#core/utils/SoundUtils';
import type { BtStateType } from '#enums/battle';
import type { Cfg } from '#formats/records';
import type { BattleAction } from '../../rounds/BattleAction';
import type { BattleAffect } from '../../rounds/BattleAffect';
import type { EffectOptions } from '../../scene/FieldEffects';
import type { BattleUnit } from '../../units/BattleUnit';
import { BattleTime } from '../BattleTime';
import type { Field } from '../Field';

export type SkillEvent = Cfg<'SkilleventCfg'>;

/** A strike as it is being written down. Its times are steps of the battle, counted from now. */
export class AttackTimeline {
  /** How far the strike itself has got. */
  cursor = 0;
  /** When everybody is back in place, and when the last effect has ended. */
  end = 0;
  effectsEnd = 0;
  readonly actor: BattleUnit | undefined;

  constructor(
    readonly field: Field,
    readonly step: BattleAction,
    /** How it looks. Without one there is only what it does to its targets. */
    readonly event: SkillEvent | undefined,
  ) {
    this.actor = field.actor(step);
  }

  at(time: number, method: () => void): void {
    BattleTime.regTrigger(time, method, null);
  }
  sound(time: number, id: number): void {
    if (id > 0) BattleTime.regTrigger(time, SoundUtils.play, SoundUtils, id);
  }
  /** An effect of the whole strike, or of what it does to one target. Its sound is another matter. */
  effect(time: number, id: number, affect?: BattleAffect, options: EffectOptions = {}): void {
    this.at(time, () => this.field.playBattleEffect(id, this.step, affect, { isSilent: true, ...options }));
  }
  effectSound(time: number, id: number): void {
    this.sound(time, C.SkilleffectCfg[id]?.music ?? 0);
  }
  setAllState(time: number, state: BtStateType): void {
    this.at(time, () => {
      for (const unit of this.field.units) unit.setStateType(state);
    });
  }

  /** Whether it leaps from one target to the next, instead of meeting them all at once. */
  get isLeaping(): boolean {
    return (this.event?.bounce.length ?? 0) > 0;
  }

  /** Visits the targets, or only the first one, each in its time. Gives the time after the last. */
  forEach<T>(targets: Iterable<T>, start: number, visit: (target: T, time: number) => void, many = 1): number {
    const { bounce = [], effecfinterval = 0 } = this.event ?? {};
    let time = start;
    let index = 0;
    for (const target of targets) {
      time += BattleTime.timeToBase(bounce[Math.min(index++, bounce.length - 1)] ?? 0);
      visit(target, time);
      time += BattleTime.timeToBase(Math.max(0, effecfinterval));
      if (many <= 0) break;
    }
    return time;
  }
}
