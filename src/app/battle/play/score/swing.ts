import { C } from '#app/config/C';
import { BattleSkillMoveType, ModelAttackAni } from '#enums/battle';
import { ModelAniName } from '#enums/model';
import { BattleTime } from '../BattleTime';
import { showGreatName } from '../names';
import type { Score, SkillEvent } from './Score';

const { timeToBase } = BattleTime;

/** Milliseconds for which a strike is held back to gather force. */
export const CHARGE = 240;

export const clipOf = ({ ackaction }: SkillEvent): ModelAniName =>
  ackaction === ModelAttackAni.Skill ? ModelAniName.Skill : ModelAniName.Attack;

/** The attacker's part: it gathers force, strikes, sends off what flies, returns. Gives when explosions may begin. */
export function swing(score: Score, event: SkillEvent, offset: number): number {
  showGreatName(score.field, score.step);
  const held = charge(score, event);
  score.cursor += offset;
  const struck = event.ackaction >= 1 && score.actor ? score.actor.doAttack(clipOf(event), held) : 0;
  score.sound(timeToBase(event.musickey), event.music);
  for (const id of event.acteffectid.filter(Boolean)) {
    score.effect(score.cursor, id);
    score.effectSound(score.cursor, id);
    score.cursor += timeToBase(C.SkilleffectCfg[id]?.actionkey ?? 0);
  }
  const flight = send(score, event);
  if (event.position !== BattleSkillMoveType.Situ) goBack(score, struck);
  return timeToBase(event.ballistickey) + flight;
}

/** Gives the milliseconds for which the strike is held back. */
function charge(score: Score, { storingForceKey, storingForceeffect }: SkillEvent): number {
  const { actor } = score;
  if (storingForceKey <= 0) return 0;
  const start = timeToBase(storingForceKey);
  score.cursor = start + timeToBase(CHARGE);
  score.at(start, () => actor?.hold(true));
  score.at(score.cursor, () => actor?.hold(false));
  if (storingForceeffect > 0) {
    score.effect(start, storingForceeffect);
    score.effectSound(start, storingForceeffect);
  }
  return CHARGE;
}

/** Gives how long it flies. */
function send(score: Score, { ballisticeffect: id, ballistickey, bounce }: SkillEvent): number {
  if (id <= 0) return 0;
  const { many = 0, flytime = 0 } = C.SkilleffectCfg[id] ?? {};
  const start = timeToBase(ballistickey);
  const { step, field } = score;
  score.cursor = start;
  if (score.isLeaping) {
    const through = step.hitAffList.flatMap(({ beHiterId }) => field.unit(beHiterId) ?? []);
    score.effect(start, id, undefined, { leaps: { through, intervals: bounce }, isSilent: false });
  } else {
    for (const affect of many > 0 ? step.hitAffList : step.hitAffList.slice(0, 1)) score.effect(start, id, affect);
    score.effectSound(start, id);
  }
  const flight = timeToBase(flytime);
  score.cursor += flight;
  return flight;
}

function goBack(score: Score, struck: number): void {
  const { actor } = score;
  if (!actor) return;
  const time = struck > 0 ? timeToBase(struck) : score.cursor;
  score.at(time, () => actor.doBack());
  score.end = time + timeToBase(actor.getBackTime());
}
