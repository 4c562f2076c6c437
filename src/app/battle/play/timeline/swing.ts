import { C } from '#core/config/C';
import { BattleSkillMoveType, ModelAttackAni } from '#enums/battle';
import { ModelAniName } from '#enums/model';
import { BattleTime } from '../BattleTime';
import { showUltimateName } from '../names';
import type { AttackTimeline, SkillEvent } from './AttackTimeline';

const { timeToBase } = BattleTime;

export const WIND_UP_MS = 240;
/** The attacker closes in this long before the hit. */
const LUNGE_MS = 100;

export const clipOf = ({ ackaction }: SkillEvent): ModelAniName =>
  ackaction === ModelAttackAni.Skill ? ModelAniName.Skill : ModelAniName.Attack;

/** Schedules the attacker's part: wind-up, attack, projectile, return. Returns when explosions may begin. */
export function swing(timeline: AttackTimeline, event: SkillEvent, offset: number): number {
  showUltimateName(timeline.field, timeline.step);
  const held = charge(timeline, event);
  timeline.cursor += offset;
  const struck = event.ackaction >= 1 && timeline.actor ? timeline.actor.doAttack(clipOf(event), held) : 0;
  closeIn(timeline, event);
  timeline.sound(timeToBase(event.musickey), event.music);
  for (const id of event.acteffectid.filter(Boolean)) {
    timeline.effect(timeline.cursor, id);
    timeline.playEffSound(timeline.cursor, id);
    timeline.cursor += timeToBase(C.SkilleffectCfg[id]?.actionkey ?? 0);
  }
  const flight = send(timeline, event);
  if (event.position !== BattleSkillMoveType.Situ) goBack(timeline, struck);
  return timeToBase(event.ballistickey) + flight;
}

function closeIn({ actor, at }: AttackTimeline, { hitkey: [hit = 0] }: SkillEvent): void {
  at(timeToBase(Math.max(0, hit - LUNGE_MS)), () => actor?.lunge(BattleTime.getTweenTime(LUNGE_MS)));
}

/** Returns the wind-up time in milliseconds. */
function charge(timeline: AttackTimeline, { storingForceKey, storingForceeffect }: SkillEvent): number {
  const { actor } = timeline;
  if (storingForceKey <= 0) return 0;
  const start = timeToBase(storingForceKey);
  timeline.cursor = start + timeToBase(WIND_UP_MS);
  timeline.at(start, () => actor?.hold(true));
  timeline.at(timeline.cursor, () => actor?.hold(false));
  if (storingForceeffect > 0) {
    timeline.effect(start, storingForceeffect);
    timeline.playEffSound(start, storingForceeffect);
  }
  return WIND_UP_MS;
}

/** Returns the flight time. */
function send(timeline: AttackTimeline, { ballisticeffect: id, ballistickey, bounce }: SkillEvent): number {
  if (id <= 0) return 0;
  const { many = 0, flytime = 0 } = C.SkilleffectCfg[id] ?? {};
  const start = timeToBase(ballistickey);
  const { step, field } = timeline;
  timeline.cursor = start;
  if (timeline.isLeaping) {
    const through = step.hitAffList.flatMap(({ beHiterId }) => field.getUnit(beHiterId) ?? []);
    timeline.effect(start, id, undefined, { leaps: { through, intervals: bounce }, isSilent: false });
  } else {
    for (const affect of many > 0 ? step.hitAffList : step.hitAffList.slice(0, 1)) timeline.effect(start, id, affect);
    timeline.playEffSound(start, id);
  }
  const flight = timeToBase(flytime);
  timeline.cursor += flight;
  return flight;
}

function goBack(timeline: AttackTimeline, struck: number): void {
  const { actor } = timeline;
  if (!actor) return;
  const time = struck > 0 ? timeToBase(struck) : timeline.cursor;
  timeline.at(time, () => actor.doBack());
  timeline.end = time + timeToBase(actor.getBackTime());
}
