import { C } from '#core/config/C';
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

/** Builds the timeline of one attack. Times are in battle steps from now. */
export class AttackTimeline {
  /** The time that the attack has reached. */
  cursor = 0;
  /** When all units are back in their places. */
  end = 0;
  /** When the last effect has ended. */
  effectsEnd = 0;
  readonly actor: BattleUnit | undefined;

  constructor(
    readonly field: Field,
    readonly step: BattleAction,
    /** The attack's visuals. Without an event only its results are shown. */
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
  /** Schedules an effect for the whole attack or for one target. Its sound is scheduled separately. */
  effect(time: number, id: number, affect?: BattleAffect, options: EffectOptions = {}): void {
    this.at(time, () => this.field.playBattleEffect(id, this.step, affect, { isSilent: true, ...options }));
  }
  playEffSound(time: number, id: number): void {
    this.sound(time, C.SkilleffectCfg[id]?.music ?? 0);
  }
  setAllState(time: number, state: BtStateType): void {
    this.at(time, () => {
      for (const unit of this.field.units) unit.setStateType(state);
    });
  }

  /** Whether it chains from target to target, instead of hitting all at once. */
  get isLeaping(): boolean {
    return (this.event?.bounce.length ?? 0) > 0;
  }

  /** Visits the targets, or only the first, each at its time. Returns the time after the last. */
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
