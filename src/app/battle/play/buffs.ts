import { BattleConf } from '#app/data/BattleConf';
import { C } from '#core/config/C';
import { BtStateType, BattleBuffSpecialType as Special } from '#enums/battle';
import { ModelAniName } from '#enums/model';
import type { Cfg } from '#formats/records';
import { BattleTime } from '../play/BattleTime';
import type { BattleAction } from '../rounds/BattleAction';
import { BattleHeroUnit } from '../units/BattleHeroUnit';
import type { Field } from './Field';

const WHITE = [255, 255, 255, 255] as const;

/** Fighters bear buffs; totems do not. */
function bearer(field: Field, { atterId }: BattleAction): BattleHeroUnit | undefined {
  const unit = field.getUnit(atterId);
  return unit instanceof BattleHeroUnit ? unit : undefined;
}

/** Adds a buff. Only the first of its kind changes the unit's look. */
function playAddBuffAction(field: Field, step: BattleAction): void {
  const unit = bearer(field, step);
  const buff = C.BuffCfg[step.skillId];
  if (!unit?.addBuff(step.skillId) || !unit.isliving || !buff) return;
  if (holdsStill(buff)) freeze(unit, buff);
  else {
    const colour = BattleConf.getBuffColor(buff.type);
    if (colour) unit.changeColor(...colour, 0);
  }
  if (buff.showEffect > 0) field.playBattleEffect(buff.showEffect, step);
  if (buff.model > 0) unit.changeModel(buff.model);
}

const holdsStill = ({ specialEffect }: Cfg<'BuffCfg'>): boolean =>
  specialEffect === Special.Frozen || specialEffect === Special.Petrifaction;

/** Freezes the unit in the middle of a clip. */
function freeze(unit: BattleHeroUnit, { id, specialEffect }: Cfg<'BuffCfg'>): void {
  unit.changeColor(...WHITE, 0);
  const ms = unit.toStopAniFrame(ModelAniName.Hit);
  const hold = () => {
    if (!unit.isliving || !unit.hasBuff(id)) unit.resetSpeed();
    else if (specialEffect === Special.Frozen) unit.setFrozen(true);
    else unit.setPetrifaction(true);
  };
  BattleTime.regTrigger(BattleTime.timeToBase(ms), hold, unit);
}

/** Removes a buff. Only the last of its kind changes the unit's look. */
function playDelBuffAction(field: Field, step: BattleAction): void {
  const unit = bearer(field, step);
  const buff = C.BuffCfg[step.skillId];
  if (!unit?.delBuff(step.skillId) || !unit.isliving || !buff) return;
  if (buff.specialEffect === Special.Frozen) unit.setFrozen(false);
  if (buff.specialEffect === Special.Petrifaction) unit.setPetrifaction(false);
  unit.changeColor(...(unit.getColorBuff() ?? WHITE), 0);
  const effect = unit.getEffect(buff.showEffect);
  if (effect) unit.clearEff(effect.name);
  if (buff.model > 0) unit.changeModel(0);
}

export function doBuffStep(field: Field, step: BattleAction): void {
  if (step.type === BtStateType.AddBuff) playAddBuffAction(field, step);
  else playDelBuffAction(field, step);
}
