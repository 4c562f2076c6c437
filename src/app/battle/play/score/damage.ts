import { BattleActType, BtStateType, HitAcionType } from '#enums/battle';
import type { BattleAffect } from '../../rounds/BattleAffect';
import { BattleTTUnit } from '../../units/BattleTTUnit';
import type { BattleUnit } from '../../units/BattleUnit';
import { BattleTime } from '../BattleTime';
import { doBuffStep } from '../buffs';
import { doHurtAff, doUnitHurts } from '../hurts';
import { showBuffSkName, showExSkillName } from '../names';
import type { Score } from './Score';

const { timeToBase } = BattleTime;

/** A healing is told so many steps after the damage to the same unit. */
const HEALED_AFTER = 2;
/** The light in which somebody survives. */
const SAVED = 2004;

/** What the strike does to everybody. */
export function damage(score: Score): void {
  const { field, step, event, actor } = score;
  const last = hurtTargets(score);
  if (event && step.actType === BattleActType.Exeffect)
    score.at(score.cursor, () => showExSkillName(field, actor, step.skillId));
  tellConsequences(score, last);
  const others = [...step.skNoHurtKeyMap].map(id => [id, step.skHurtMap.get(id) ?? []] as const);
  for (const [id, affects] of [...others, ...step.suActAffMap]) changeOther(score, id, affects);
  score.at(score.cursor, () => {
    for (const named of step.buffSkNameMap.values()) showBuffSkName(field, named);
    for (const buff of step.noHitBuffActList) doBuffStep(field, buff);
  });
}

/** Extra effects that fired with the strike, and those whom one of them saved. */
export function tellConsequences(score: Score, time: number): void {
  const { field, step } = score;
  for (const { atter, skillCfgId } of step.exSkillMap.values())
    score.at(time, () => showExSkillName(field, field.unit(atter), skillCfgId));
  for (const affect of step.unDieMap.values()) score.effect(time, SAVED, affect, { isSilent: false });
}

/** Those who lose or gain health. Gives the time after the last of them. */
function hurtTargets(score: Score): number {
  const { field, step, event } = score;
  const final = event ? BtStateType.WaitHit : BtStateType.Idle;
  const how = event?.hutaction ?? HitAcionType.None;
  let longest = 0;
  let voice = true;
  const last = score.forEach(step.skHurtKeyMap, score.cursor, (id, time) => {
    const unit = field.living(id);
    const isSaved = step.isUnDie(id);
    unit?.doWaitHit();
    for (const change of unit ? doUnitHurts(unit, step.skHurtMap.get(id)) : []) {
      const isHeard = voice && !isSaved;
      if (change.isHealth) {
        score.at(time, () => unit!.doHit(change, how, final, isHeard, isSaved));
        longest = Math.max(longest, unit!.getHitTime(change, how));
        if (!isSaved && unit!.dieSound > 0 && unit!.hp + change.hurt <= 0) voice = false;
      } else {
        score.at(time, () => unit!.doBuff(change, final));
        longest = Math.max(longest, unit!.getDoBuffTime());
      }
    }
    tellNumbers(score, id, time, event?.hitkey);
    for (const buff of step.hitBuffActMap.get(id) ?? []) score.at(time, () => doBuffStep(field, buff));
  });
  score.end = Math.max(score.end, last + timeToBase(longest));
  return last;
}

/** Units that were not hit, but for whom something changes. */
function changeOther(score: Score, id: number, affects: readonly BattleAffect[]): void {
  const { field, event } = score;
  const unit = field.living(id);
  const final = event ? BtStateType.WaitHit : BtStateType.Idle;
  for (const change of doUnitHurts(unit, affects))
    if (change.hurt) score.at(score.cursor, () => doHurtAff(field, change, { final, isTold: false }));
  const busy = unit && !(unit instanceof BattleTTUnit) ? unit.getDoBuffTime() : 0;
  score.end = Math.max(score.end, score.cursor + timeToBase(busy));
  tellNumbers(score, id, score.cursor);
}

/** Damage and healing of one unit, each in one number. A strike of several blows tells its damage in as many parts. */
export function tellNumbers({ field, step, at }: Score, id: number, time: number, blows: readonly number[] = []): void {
  const unit: BattleUnit | undefined = field.unit(id);
  const [lost, healed] = [step.totHurtMap.get(id), step.totReplyMap.get(id)];
  if (!unit) return;
  if (lost && blows.length > 1) {
    const part = Math.floor(lost.hurt / blows.length);
    for (const blow of blows) at(timeToBase(blow), () => field.texts.showBloodNum(unit, lost.flags, part));
  } else if (lost) at(time, () => field.texts.showFloatBlood(unit, lost));
  if (healed) at(time + (lost ? HEALED_AFTER : 0), () => field.texts.showFloatBlood(unit, healed));
}
