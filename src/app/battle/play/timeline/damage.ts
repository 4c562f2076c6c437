import { BattleActType, BtStateType, HitAcionType } from '#enums/battle';
import type { BattleAffect } from '../../rounds/BattleAffect';
import { BattleTTUnit } from '../../units/BattleTTUnit';
import type { BattleUnit } from '../../units/BattleUnit';
import { BattleTime } from '../BattleTime';
import { doBuffStep } from '../buffs';
import { doHurtAff, doUnitHurts } from '../hurts';
import { showExSkillName } from '../names';
import type { AttackTimeline } from './AttackTimeline';

const { timeToBase } = BattleTime;

/** Steps between a unit's damage number and its healing number. */
const HEALED_AFTER = 2;
/** The effect for surviving a fatal hit. */
const SURVIVAL_EFFECT = 2004;

/** Schedules the attack's results for all units. */
export function damage(timeline: AttackTimeline): void {
  const { field, step, event, actor } = timeline;
  const last = hurtTargets(timeline);
  if (event && step.actType === BattleActType.Exeffect)
    timeline.at(timeline.cursor, () => showExSkillName(field, actor, step.skillId));
  addConsequences(timeline, last);
  const others = [...step.skNoHurtKeyMap].map(id => [id, step.skHurtMap.get(id) ?? []] as const);
  for (const [id, affects] of [...others, ...step.suActAffMap]) changeOther(timeline, id, affects);
  timeline.at(timeline.cursor, () => {
    for (const buff of step.noHitBuffActList) doBuffStep(field, buff);
  });
}

/** Extra effects that fired with the strike, and those whom one of them saved. */
export function addConsequences(timeline: AttackTimeline, time: number): void {
  const { field, step } = timeline;
  for (const { atter, skillCfgId } of step.exSkillMap.values())
    timeline.at(time, () => showExSkillName(field, field.getUnit(atter), skillCfgId));
  showExUnDieEff(timeline, time);
}
function showExUnDieEff(timeline: AttackTimeline, time: number): void {
  for (const affect of timeline.step.unDieMap.values())
    timeline.effect(time, SURVIVAL_EFFECT, affect, { isSilent: false });
}

/** Schedules the health changes, and returns the time after the last. */
function hurtTargets(timeline: AttackTimeline): number {
  const { field, step, event } = timeline;
  const finStateT = event ? BtStateType.WaitHit : BtStateType.Idle;
  const how = event?.hutaction ?? HitAcionType.None;
  let longest = 0;
  let voice = true;
  const last = timeline.forEach(step.skHurtKeyMap, timeline.cursor, (id, time) => {
    const unit = field.living(id);
    const isSaved = step.isUnDie(id);
    unit?.doWaitHit();
    for (const change of unit ? doUnitHurts(unit, step.skHurtMap.get(id)) : []) {
      const isHeard = voice && !isSaved;
      if (change.isHealth) {
        timeline.at(time, () => unit!.doHit(change, how, finStateT, { voice: isHeard, isSaved }));
        longest = Math.max(longest, unit!.getHitTime(change, how));
        if (!isSaved && unit!.dieSound > 0 && unit!.isToDie(change)) voice = false;
      } else {
        timeline.at(time, () => unit!.doBuff(change, finStateT));
        longest = Math.max(longest, unit!.getDoBuffTime());
      }
    }
    showNumbers(timeline, id, time, event?.hitkey);
    for (const buff of step.hitBuffActMap.get(id) ?? []) timeline.at(time, () => doBuffStep(field, buff));
  });
  timeline.end = Math.max(timeline.end, last + timeToBase(longest));
  return last;
}

/** Units that were not hit, but for whom something changes. */
function changeOther(timeline: AttackTimeline, id: number, affects: readonly BattleAffect[]): void {
  const { field, event } = timeline;
  const unit = field.living(id);
  const finStateT = event ? BtStateType.WaitHit : BtStateType.Idle;
  for (const change of doUnitHurts(unit, affects))
    if (change.hurt) timeline.at(timeline.cursor, () => doHurtAff(field, change, { finStateT, showsNumber: false }));
  const busy = unit && !(unit instanceof BattleTTUnit) ? unit.getDoBuffTime() : 0;
  timeline.end = Math.max(timeline.end, timeline.cursor + timeToBase(busy));
  showNumbers(timeline, id, timeline.cursor);
}

/** Shows one unit's damage and healing, one number each. An attack with several hits splits the damage number. */
export function showNumbers(
  { field, step, at }: AttackTimeline,
  id: number,
  time: number,
  blows: readonly number[] = [],
): void {
  const unit: BattleUnit | undefined = field.getUnit(id);
  const lost = step.totHurtMap.get(id);
  const healed = step.totReplyMap.get(id);
  if (!unit) return;
  if (lost && blows.length > 1) {
    const part = Math.floor(lost.hurt / blows.length);
    for (const blow of blows) at(timeToBase(blow), () => field.texts.showBloodNum(unit, lost.flags, part));
  } else if (lost) at(time, () => field.texts.showFloatBlood(unit, lost));
  if (healed) at(time + (lost ? HEALED_AFTER : 0), () => field.texts.showFloatBlood(unit, healed));
}
