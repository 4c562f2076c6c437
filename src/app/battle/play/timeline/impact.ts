import { AUtils } from '#app/utils/AUtils';
import { C } from '#core/config/C';
import { setting } from '#core/config/setting';
import { BattleBuffType, BtStateType } from '#enums/battle';
import { Setting } from '#enums/settings';
import { BattleEffect } from '../../effects/BattleEffect';
import { BattleTime } from '../BattleTime';
import type { AttackTimeline, SkillEvent } from './AttackTimeline';

const { timeToBase } = BattleTime;

/** These buffs tint their bearer, which takes priority over the hit flash. */
const checkBuffColor = (type: number): boolean =>
  type === BattleBuffType.Bleed || type === BattleBuffType.Burn || type === BattleBuffType.Poison;

const isPlayHitSound = (): boolean => AUtils.random(1, 10_000) <= setting(Setting.HitVoiceRate);

/** Schedules the effects on the targets. */
export function impact(timeline: AttackTimeline, event: SkillEvent, explosions: number): void {
  const { hiteffectid, explosioneffectid, hutactionkey } = event;
  if (hiteffectid > 0) hit(timeline, event);
  if (hiteffectid > 0 || explosioneffectid > 0) flush(timeline);
  if (explosioneffectid > 0) explode(timeline, event, explosions);
  timeline.cursor += timeToBase(Math.max(0, hutactionkey));
}

function hit(timeline: AttackTimeline, { hiteffectid: id, hitkey, hit_music }: SkillEvent): void {
  const { field, step } = timeline;
  const { many = 0, actionkey = 0 } = C.SkilleffectCfg[id] ?? {};
  timeline.cursor = timeToBase(hitkey[0] ?? 0);
  if (!timeline.isLeaping) timeline.playEffSound(timeline.cursor, id);
  const last = timeline.forEach(
    step.hitAffList,
    timeline.cursor,
    (affect, time) => {
      if (timeline.isLeaping) timeline.playEffSound(time, id);
      timeline.effect(time, id, affect);
      timeline.sound(time, hit_music);
      if (isPlayHitSound()) timeline.at(time, () => field.getUnit(affect.beHiterId)?.playHitSound());
    },
    many,
  );
  timeline.effectsEnd = last + timeToBase(BattleEffect.effTime(id));
  timeline.cursor += timeToBase(actionkey);
}

function flush(timeline: AttackTimeline): void {
  const { field, step } = timeline;
  timeline.forEach(step.hitAffList, timeline.cursor, ({ beHiterId }, time) => {
    const buffs = step.hitBuffActMap.get(beHiterId) ?? [];
    const isColoured = buffs.some(
      ({ type, skillId }) => type === BtStateType.AddBuff && checkBuffColor(C.BuffCfg[skillId]?.type ?? 0),
    );
    if (!isColoured) timeline.at(time, () => field.getUnit(beHiterId)?.changeColor());
  });
}

function explode(timeline: AttackTimeline, { explosioneffectid: id, hit_music }: SkillEvent, start: number): void {
  const { many = 0 } = C.SkilleffectCfg[id] ?? {};
  if (!timeline.isLeaping) timeline.playEffSound(start, id);
  const last = timeline.forEach(
    timeline.step.hitAffList,
    start,
    (affect, time) => {
      if (timeline.isLeaping) timeline.playEffSound(time, id);
      timeline.effect(time, id, affect);
      timeline.sound(time, hit_music);
    },
    many,
  );
  timeline.effectsEnd = Math.max(timeline.effectsEnd, last + timeToBase(BattleEffect.effTime(id)));
}
