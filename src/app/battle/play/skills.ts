import { BattleConf } from '#app/data/BattleConf';
import { ShockUtils } from '#app/utils/ShockUtils';
import { setting } from '#core/config/setting';
import { BattleActType, BtStateType } from '#enums/battle';
import { Setting } from '#enums/settings';
import type { BattleAction } from '../rounds/BattleAction';
import { eventOf } from '../rounds/steps';
import type { BattleScene3D } from '../scene/BattleScene3D';
import { BattleHeroUnit } from '../units/BattleHeroUnit';
import { BattleTTUnit } from '../units/BattleTTUnit';
import { BattleTime } from './BattleTime';
import { doBuffStep } from './buffs';
import type { Field } from './Field';
import { doHurtAff, doUnitHurts } from './hurts';
import { showExSkillName, showUltimateName } from './names';
import { AttackTimeline, type SkillEvent } from './timeline/AttackTimeline';
import { addConsequences, damage, showNumbers } from './timeline/damage';
import { impact } from './timeline/impact';
import { clipOf, swing, WIND_UP_MS } from './timeline/swing';

const { timeToBase } = BattleTime;

const AFTER_ATTACK_MS = 180;
const LEAST_ATTACK_STEPS = 2;
/** How hard the screen shakes for a totem. */
const SHAKE = 0.03;

/** Plays an attack, and frees all units at its end. Returns the time of the hit. */
function skllEventEff(field: Field, step: BattleAction, event: SkillEvent | undefined, offset = 0): number {
  const timeline = new AttackTimeline(field, step, event);
  if (event && step.shadowReal) {
    if (event.ackaction >= 1) timeline.actor?.doAttack(clipOf(event), WIND_UP_MS);
    return 0;
  }
  timeline.cursor = event ? 0 : offset;
  if (event) impact(timeline, event, swing(timeline, event, offset));
  const lands = timeline.cursor;
  damage(timeline);
  if (event) close(timeline);
  return lands;
}

/** Everybody stays busy until the last effect has ended, and a little longer. */
function close(timeline: AttackTimeline): void {
  const overrun = Math.max(0, timeline.effectsEnd - timeline.end);
  if (overrun) timeline.setAllState(timeline.end, BtStateType.WaitHit);
  const end = timeline.end + overrun + Math.max(0, timeToBase(AFTER_ATTACK_MS) - overrun);
  timeline.setAllState(Math.max(LEAST_ATTACK_STEPS, end), BtStateType.Idle);
  const { field } = timeline;
  field.runningStrikes++;
  timeline.at(Math.max(LEAST_ATTACK_STEPS, end), () => field.runningStrikes--);
}

/** The visuals of the action that a step belongs to. */
export const eventOfStep = ({ actType, skillId }: BattleAction): SkillEvent | undefined =>
  eventOf({ type: actType, skillCfgId: skillId });

/** The blow of a skill, or of one of the shadows that a skill or an extra effect sends. */
export function doSkill(field: Field, step: BattleAction): void {
  const actor = field.actor(step);
  const event = eventOfStep(step);
  if (!actor?.isliving || (event && actor instanceof BattleHeroUnit && actor.isSpellbound)) return;
  const lands = skllEventEff(field, step, event, timeToBase(event?.actactionkey ?? 0));
  if (actor instanceof BattleTTUnit) BattleTime.regTrigger(lands, comeNear, null, field, actor);
}

/** Zooms the camera in and shakes it for a totem's attack. */
function comeNear({ scene }: Field, totem: BattleTTUnit): void {
  scene.playBigCamera();
  const places = BattleConf.getShockScreenPosList(false, totem.side);
  ShockUtils.registerShock(scene.myCamera, places, SHAKE, () => shockComplete(scene, totem));
}

/** The totem stays busy until the camera has gone back. */
function shockComplete(scene: BattleScene3D, totem: BattleTTUnit): void {
  if (totem.destroyed) return;
  totem.doWaitHit();
  const stay = BattleTime.getTweenTime(setting(Setting.CameraStayMs));
  scene.playRevertCamera(() => totem.doIdle(), stay);
}

export function doExSkillAction(field: Field, step: BattleAction): void {
  skllEventEff(field, step, eventOfStep(step));
}

/** Plays the consequences of a skill that was played by shadows. */
export function doNoSkillEvBuff(field: Field, step: BattleAction): void {
  const timeline = new AttackTimeline(field, step, undefined);
  if (step.actType === BattleActType.Exeffect) showExSkillName(field, timeline.actor, step.skillId);
  else showUltimateName(field, step);
  for (const [id, affects] of step.suActAffMap) {
    for (const change of doUnitHurts(field.getUnit(id), affects))
      if (change.hurt) timeline.at(0, () => doHurtAff(field, change, { showsNumber: false }));
    showNumbers(timeline, id, 0);
  }
  for (const buff of step.noHitBuffActList) timeline.at(0, () => doBuffStep(field, buff));
  addConsequences(timeline, 0);
}
