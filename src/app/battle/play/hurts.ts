import { clamp } from '#engine';
import { BattleHurtType, BtStateType } from '#enums/battle';
import { BattleAffect } from '../rounds/BattleAffect';
import { BattleTTUnit } from '../units/BattleTTUnit';
import type { BattleUnit } from '../units/BattleUnit';
import type { Field } from './Field';

const { Crit, Default, Energy, MaxHp } = BattleHurtType;

interface HurtOptions {
  /** The unit's state afterwards. */
  finStateT?: BtStateType;
  /** Whether its number is shown. */
  showsNumber?: boolean;
  /** Whether its death sound may play. */
  voice?: boolean;
}

/** Applies one change. True if the unit died and its death sound played. */
export function doHurtAff(field: Field, affect: BattleAffect, options: HurtOptions = {}): boolean {
  const { finStateT = BtStateType.Idle, showsNumber = true, voice = true } = options;
  const unit = field.living(affect.beHiterId);
  if (!unit) return false;
  if (unit instanceof BattleTTUnit) {
    if (affect.flag === Energy) chargeTotem(field, unit, affect.hurt);
    return false;
  }
  if (affect.isHealth && showsNumber) field.texts.showFloatBlood(unit, affect);
  unit.doBuff(affect, finStateT, { voice });
  return !unit.isliving && unit.dieSound > 0;
}

function chargeTotem(field: Field, totem: BattleTTUnit, energy: number): void {
  totem.setTTPower(energy);
  field.controls()?.addEnergy(energy, totem.side);
}

/** Applies changes in order. Only the first death plays a sound. */
export function doHurtAffs(field: Field, affects: readonly BattleAffect[], options: HurtOptions = {}): void {
  let voice = true;
  for (const affect of affects) if (doHurtAff(field, affect, { ...options, voice })) voice = false;
}

/** Merges changes into at most one each for health, maximum health and energy. Overkill damage does not count. */
export function doUnitHurts(unit: BattleUnit | undefined, affects: readonly BattleAffect[] = []): BattleAffect[] {
  if (!unit?.isliving) return [];
  let hp = unit.hp;
  let most = unit.maxHp;
  let power = unit.power;
  let isHit = false;
  let isCritical = false;
  for (const { flag, hurt } of affects) {
    if (flag === MaxHp) most = Math.max(0, most + hurt);
    else if (flag === Energy) power = Math.max(0, power + hurt);
    else {
      hp = clamp(0, most, hp + hurt);
      isHit = true;
      isCritical ||= flag === Crit;
    }
  }
  const change = (flag: BattleHurtType, by: number) => BattleAffect.create(unit.unitId, 0, 0, [flag], -by);
  // A rise of the maximum comes first, or the old maximum would cut the healing.
  return [
    ...(most > unit.maxHp ? [change(MaxHp, most - unit.maxHp)] : []),
    ...(isHit ? [change(isCritical ? Crit : Default, hp - unit.hp)] : []),
    ...(most < unit.maxHp ? [change(MaxHp, most - unit.maxHp)] : []),
    ...(power === unit.power ? [] : [change(Energy, power - unit.power)]),
  ];
}
