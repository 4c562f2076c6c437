import { BattleConf } from '#app/data/BattleConf';
import { C } from '#core/config/C';
import type { Point3 } from '#engine/three';
import {
  BattleActType,
  BattleSkillType,
  otherSide,
  BtStateType as Step,
  BattleSkillMoveType as Way,
} from '#enums/battle';
import type { BattleAction } from '../rounds/BattleAction';
import { BattleHeroUnit } from '../units/BattleHeroUnit';
import type { BattleUnit } from '../units/BattleUnit';
import { BattleTime } from './BattleTime';
import { doBuffStep } from './buffs';
import type { Field } from './Field';
import { doHurtAff, doHurtAffs, doUnitHurts } from './hurts';
import { showBuffSkName } from './names';
import { doExSkillAction, doNoSkillEvBuff, doSkill, eventOfStep } from './skills';

const ACTION_PAUSE_MS = 300;
const ROUND_PAUSE_MS = 500;
const REVIVAL_STEPS = 5;
/** The scale of a unit that attacks from the middle of the field. */
const HUGE_SCALE = 2.5;

/** From these places it strikes a whole side, and not with its weapon. */
const FAR_WAYS: readonly Way[] = [Way.MoveCenterSc, Way.MoveCenter, Way.TTDive, Way.SideCenter];

type Handler = (field: Field, step: BattleAction) => void;

// --- Moving --------------------------------------------------------------------------------------

function doMove(field: Field, step: BattleAction): void {
  const actor = field.actor(step);
  const target = field.living(step.beHiterId);
  if (!actor?.isliving || !target || (actor instanceof BattleHeroUnit && actor.isSpellbound)) return;
  const way = eventOfStep(step)?.position ?? Way.MoveFront;
  const isHuge = way === Way.TTDive || way === Way.MoveCenterSc;
  const isBig = step.actType === BattleActType.Skill && C.SkillCfg[step.skillId]?.type === BattleSkillType.BigSkill;
  const isNear = !FAR_WAYS.includes(way);
  field.texts.hideBloodNum(actor);
  actor.doMove(goalOf(way, actor, target), {
    isBig,
    scale: isHuge ? HUGE_SCALE : -1,
    way,
    target: isNear ? target : undefined,
  });
}

/** The point from which a unit attacks, by its way of moving. */
function goalOf(way: Way, actor: BattleUnit, { side, pos, model }: BattleUnit): Point3 {
  if (way === Way.MoveCenterSc || way === Way.MoveCenter) return BattleConf.getCenter();
  if (way === Way.TTDive || way === Way.SideCenter) return BattleConf.sideCenter(otherSide(actor.side));
  return way === Way.Reverse
    ? BattleConf.getAttackReversePos(side, pos, model.modelWidth)
    : BattleConf.getAttackPos(side, pos, model.modelWidth);
}

// --- Coming and going ----------------------------------------------------------------------------

/** A shadow steps in for a unit, or beside it. */
function doCreateShadow(field: Field, { type, atterId, shadowId }: BattleAction): void {
  const fighter = field.battle.getUnit(atterId);
  const isVirtual = type === Step.CreateVirShadow;
  if (!isVirtual) field.getUnit(atterId)?.setVisible(false);
  if (fighter) field.scene.unitList?.createUnit(fighter, { shadowId, isVirtual });
}

function doDelShadow(field: Field, step: BattleAction): void {
  const shadow = field.actor(step);
  field.living(step.atterId)?.setVisible(true);
  if (shadow?.shadowId) field.scene.unitList?.removeUnit(shadow);
}

function doSubUnit(field: Field, { affectList }: BattleAction): void {
  for (const { beHiterId } of affectList) {
    const fighter = field.battle.getSubUnit(beHiterId);
    if (fighter) field.scene.unitList?.createSubUnit(fighter);
  }
}

function doRebirthAct(field: Field, { atterId, affectList }: BattleAction): void {
  const actor = field.getUnit(atterId);
  if (!(actor instanceof BattleHeroUnit)) return;
  actor.rebirth();
  actor.doWaitHit();
  for (const affect of affectList) field.getUnit(affect.beHiterId)?.doBuff(affect);
  BattleTime.regTrigger(REVIVAL_STEPS, actor.doIdle, actor);
}

/** Keeps one unit busy, so that all others wait. */
function doEmptyAct(field: Field, { atterId }: BattleAction): void {
  const unit = atterId > 0 ? field.getUnit(atterId) : field.getAnyUnit();
  if (!unit) return;
  unit.doWaitHit();
  BattleTime.regTrigger(BattleTime.timeToBase(atterId > 0 ? ACTION_PAUSE_MS : ROUND_PAUSE_MS), unit.doIdle, unit);
}

// --- Changes -------------------------------------------------------------------------------------

/** Shows a round's buff ticks, as one number per unit. */
function doCalcHurtAct(field: Field, { skHurtMap }: BattleAction): void {
  for (const [id, affects] of skHurtMap)
    for (const change of doUnitHurts(field.getUnit(id), affects)) if (change.hurt) doHurtAff(field, change);
}

/** Plays one buff tick. */
function doCalcBuffAct(field: Field, step: BattleAction): void {
  const effect = C.BuffCfg[step.skillId]?.forcetEffect ?? 0;
  if (!field.living(step.atterId) || effect <= 0) return;
  field.playBattleEffect(effect, step, undefined, { isClear: true, isSilent: field.isBuffHeard });
  field.isBuffHeard = true;
}

const HANDLERS: { readonly [Type in Step]?: Handler } = {
  [Step.Move]: doMove,
  [Step.Back]: (field, step) => field.actor(step)?.doBack(),
  [Step.Skill]: doSkill,
  [Step.ExSkill]: doExSkillAction,
  [Step.NoSkillEvBuff]: doNoSkillEvBuff,
  [Step.ExHurt]: (field, { affectList }) => doHurtAffs(field, affectList, { showsNumber: false }),
  [Step.Hurt]: (field, { affectList, actType }) =>
    doHurtAffs(field, affectList, { showsNumber: actType !== BattleActType.TotemPasiv }),
  [Step.AddBuff]: doBuffStep,
  [Step.DelBuff]: doBuffStep,
  [Step.CalcBuff]: doCalcBuffAct,
  [Step.CalcBuffHurt]: doCalcHurtAct,
  [Step.CreateShadow]: doCreateShadow,
  [Step.CreateVirShadow]: doCreateShadow,
  [Step.DelShadow]: doDelShadow,
  [Step.Rebirth]: doRebirthAct,
  [Step.ShowSkillName]: showBuffSkName,
  [Step.DoSubUnit]: doSubUnit,
  [Step.Empty]: doEmptyAct,
};

/** Starts one step of a battle, and schedules everything that ends it. */
export function doAction(field: Field, step: BattleAction): void {
  HANDLERS[step.type]?.(field, step);
}
