import { C } from '#app/config/C';
import { ConfigUtils } from '#app/config/ConfigUtils';
import { BattleConf } from '#app/data/BattleConf';
import { ShockUtils } from '#app/utils/ShockUtils';
import { BattleActType, BtStateType } from '#enums/battle';
import type { BattleAction } from '../rounds/BattleAction';
import { BattleHeroUnit } from '../units/BattleHeroUnit';
import { BattleTTUnit } from '../units/BattleTTUnit';
import { BattleTime } from './BattleTime';
import { doBuffStep } from './buffs';
import type { Field } from './Field';
import { doHurtAff, doUnitHurts } from './hurts';
import { showExSkillName, showGreatName } from './names';
import { damage, tellConsequences, tellNumbers } from './score/damage';
import { impact } from './score/impact';
import { Score, type SkillEvent } from './score/Score';
import { CHARGE, clipOf, swing } from './score/swing';

const { timeToBase } = BattleTime;

/** Milliseconds of rest after everything, and the least steps that a strike takes. */
const REST = 180;
const SHORTEST = 2;
/** How hard the screen shakes for a totem, and the setting for how long the camera stays near. */
const SHAKE = 0.03;
const STAY = 310002;

/** Plays a strike to its end, at which everybody may go on. Gives when it lands. */
function skllEventEff(field: Field, step: BattleAction, event: SkillEvent | undefined, offset = 0): number {
  const score = new Score(field, step, event);
  if (event && step.shadowReal) {
    if (event.ackaction >= 1) score.actor?.doAttack(clipOf(event), CHARGE);
    return 0;
  }
  score.cursor = event ? 0 : offset;
  if (event) impact(score, event, swing(score, event, offset));
  const lands = score.cursor;
  damage(score);
  if (event) close(score);
  return lands;
}

/** Everybody stays busy until the last effect has ended, and a little longer. */
function close(score: Score): void {
  const overrun = Math.max(0, score.effectsEnd - score.end);
  if (overrun) score.setAllState(score.end, BtStateType.WaitHit);
  const end = score.end + overrun + Math.max(0, timeToBase(REST) - overrun);
  score.setAllState(Math.max(SHORTEST, end), BtStateType.Idle);
}

export function doSkill(field: Field, step: BattleAction): void {
  const actor = field.actor(step);
  const event = C.SkilleventCfg[C.SkillCfg[step.skillId]?.skilleventid ?? 0];
  if (!actor?.isliving || (event && actor instanceof BattleHeroUnit && actor.isSpellbound)) return;
  const lands = skllEventEff(field, step, event, timeToBase(event?.actactionkey ?? 0));
  if (actor instanceof BattleTTUnit) BattleTime.regTrigger(lands, comeNear, null, field, actor);
}

/** For the strike of a totem the camera comes nearer, and shakes. */
function comeNear({ scene }: Field, totem: BattleTTUnit): void {
  scene.playBigCamera();
  ShockUtils.registerShock(scene.myCamera, BattleConf.getShockScreenPosList(false, totem.side), SHAKE, () => {
    if (totem.destroyed) return;
    totem.doWaitHit();
    scene.playRevertCamera(() => totem.doIdle(), BattleTime.getTweenTime(ConfigUtils.getGlobalInt(STAY) ?? 0));
  });
}

export function doExSkillAction(field: Field, step: BattleAction): void {
  skllEventEff(field, step, C.SkilleventCfg[C.ExEffectCfg[step.skillId]?.skilleventid ?? 0]);
}

/** What a skill set off that was played by shadows. */
export function doNoSkillEvBuff(field: Field, step: BattleAction): void {
  const score = new Score(field, step, undefined);
  if (step.actType === BattleActType.Exeffect) showExSkillName(field, score.actor, step.skillId);
  else showGreatName(field, step);
  for (const [id, affects] of step.suActAffMap) {
    for (const change of doUnitHurts(field.unit(id), affects))
      if (change.hurt) score.at(0, () => doHurtAff(field, change, { isTold: false }));
    tellNumbers(score, id, 0);
  }
  for (const buff of step.noHitBuffActList) score.at(0, () => doBuffStep(field, buff));
  tellConsequences(score, 0);
}
