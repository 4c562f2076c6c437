import type { BattleEffLayer } from '#app/view/battle/layer/BattleEffLayer';
import type { BattleUiLayer } from '#app/view/battle/layer/BattleUiLayer';
import type { BattleRecord } from '../report/BattleRecord';
import type { BattleAction } from '../rounds/BattleAction';
import type { BattleAffect } from '../rounds/BattleAffect';
import type { BattleScene3D } from '../scene/BattleScene3D';
import type { Cause, EffectOptions } from '../scene/FieldEffects';
import type { BattleUnit } from '../units/BattleUnit';

/** The units, effects and layers that a battle's steps act on. */
export class Field {
  /** Of the buffs that tick together, only one plays its sound. */
  isBuffHeard = false;
  /** Attacks whose timeline has not ended. Busy units do not show it: a healer of itself alone goes idle early. */
  runningStrikes = 0;

  constructor(
    readonly battle: BattleRecord,
    readonly scene: BattleScene3D,
    /** The layer for damage numbers and skill names. */
    readonly texts: BattleEffLayer,
    /** Null until they have loaded. */
    readonly controls: () => BattleUiLayer | null,
  ) {}

  get units(): readonly BattleUnit[] {
    return this.scene.unitList?.all ?? [];
  }
  /** Whether one of them is busy. */
  get allDoingThing(): boolean {
    return this.units.some(({ doingThing }) => doingThing);
  }
  /** The first living one that is no shadow. */
  getAnyUnit(): BattleUnit | undefined {
    return this.units.find(({ isliving, shadowId }) => isliving && !shadowId);
  }
  getUnit(id: number): BattleUnit | undefined {
    return this.scene.unitList?.getUnit(id);
  }
  /** Undefined for a dead unit. */
  living(id: number): BattleUnit | undefined {
    const unit = this.getUnit(id);
    return unit?.isliving ? unit : undefined;
  }
  /** The step's actor: a unit, or one of its shadows. */
  actor({ atterId, shadowId }: BattleAction): BattleUnit | undefined {
    return this.scene.unitList?.getUnit(atterId, shadowId);
  }

  private causeOf(step: BattleAction, affect?: BattleAffect): Cause {
    const attacker = affect ? this.scene.unitList?.getUnit(affect.hiterId, step.shadowId) : this.actor(step);
    return { attacker, target: this.getUnit((affect ?? step).beHiterId) };
  }

  /** Plays an effect of a step, or of one of the changes that it makes. */
  playBattleEffect(id: number, step: BattleAction, affect?: BattleAffect, options?: EffectOptions): void {
    this.scene.effects.play(id, this.causeOf(step, affect), options);
  }
}
