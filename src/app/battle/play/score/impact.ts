import { C } from '#app/config/C';
import { ConfigUtils } from '#app/config/ConfigUtils';
import { AUtils } from '#app/utils/AUtils';
import { BattleBuffType, BtStateType } from '#enums/battle';
import { BattleEffect } from '../../effects/BattleEffect';
import { BattleTime } from '../BattleTime';
import type { Score, SkillEvent } from './Score';

const { timeToBase } = BattleTime;

/** Setting: in how many of 10000 hits the voice of the target is heard. */
const VOICES = 900303;
/** These colour their bearer, which is seen better than the flush of a hit. */
const COLOURED: readonly number[] = [BattleBuffType.Bleed, BattleBuffType.Burn, BattleBuffType.Poison];

const isVoiceHeard = (): boolean => AUtils.random(1, 10_000) <= (ConfigUtils.getGlobalInt(VOICES) ?? 0);

/** What is seen where the strike lands. */
export function impact(score: Score, event: SkillEvent, explosions: number): void {
  const { hiteffectid, explosioneffectid, hutactionkey } = event;
  if (hiteffectid > 0) hit(score, event);
  if (hiteffectid > 0 || explosioneffectid > 0) flush(score);
  if (explosioneffectid > 0) explode(score, event, explosions);
  score.cursor += timeToBase(Math.max(0, hutactionkey));
}

function hit(score: Score, { hiteffectid: id, hitkey, hit_music }: SkillEvent): void {
  const { field, step } = score;
  const { many = 0, actionkey = 0 } = C.SkilleffectCfg[id] ?? {};
  score.cursor = timeToBase(hitkey[0] ?? 0);
  if (!score.isLeaping) score.effectSound(score.cursor, id);
  const last = score.forEach(
    step.hitAffList,
    score.cursor,
    (affect, time) => {
      if (score.isLeaping) score.effectSound(time, id);
      score.effect(time, id, affect);
      score.sound(time, hit_music);
      if (isVoiceHeard()) score.at(time, () => field.unit(affect.beHiterId)?.playHitSound());
    },
    many,
  );
  score.effectsEnd = last + timeToBase(BattleEffect.effTime(id));
  score.cursor += timeToBase(actionkey);
}

function flush(score: Score): void {
  const { field, step } = score;
  score.forEach(step.hitAffList, score.cursor, ({ beHiterId }, time) => {
    const buffs = step.hitBuffActMap.get(beHiterId) ?? [];
    const isColoured = buffs.some(
      ({ type, skillId }) => type === BtStateType.AddBuff && COLOURED.includes(C.BuffCfg[skillId]?.type ?? 0),
    );
    if (!isColoured) score.at(time, () => field.unit(beHiterId)?.changeColor());
  });
}

function explode(score: Score, { explosioneffectid: id, hit_music }: SkillEvent, start: number): void {
  const { many = 0 } = C.SkilleffectCfg[id] ?? {};
  if (!score.isLeaping) score.effectSound(start, id);
  const last = score.forEach(
    score.step.hitAffList,
    start,
    (affect, time) => {
      if (score.isLeaping) score.effectSound(time, id);
      score.effect(time, id, affect);
      score.sound(time, hit_music);
    },
    many,
  );
  score.effectsEnd = Math.max(score.effectsEnd, last + timeToBase(BattleEffect.effTime(id)));
}
