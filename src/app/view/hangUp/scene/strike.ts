import type { FieldEffects } from '#app/battle/scene/FieldEffects';
import type { BattleComUnit } from '#app/battle/units/BattleComUnit';
import { C } from '#app/config/C';
import { SoundUtils } from '#core/utils/SoundUtils';
import type { Point3 } from '#engine/three';
import { BattleSide, BattleSkillMoveType as Move } from '#enums/battle';
import type { FrameQueue } from './FrameQueue';

/** One attack of the idle fight. */
export interface Strike {
  actor: BattleComUnit;
  target: BattleComUnit;
  /** Where they stand when they do nothing. */
  homes: { actor: Point3; target: Point3 };
  queue: FrameQueue;
  effects: FieldEffects;
  isLoud: boolean;
}

/** Milliseconds until somebody who has to go there has arrived; also of what follows a hit, and of the way back. */
const LEAD = 200;
const AFTER = 200;
const RETURN = 100;
const VOLUME = 0.6;

/** These go to their target; only some of them return at once. */
const COMES: readonly number[] = [
  Move.MoveCenterSc,
  Move.MoveFront,
  Move.TTDive,
  Move.SideCenter,
  Move.ShadowVir,
  Move.MoveCenter,
  Move.Reverse,
  Move.Flash,
];
const RETURNS: readonly number[] = [Move.MoveCenterSc, Move.TTDive, Move.MoveFront, Move.Reverse, Move.Flash];

const eventOf = ({ cardCfgId }: BattleComUnit) =>
  C.SkilleventCfg[C.SkillCfg[C.HeroCfg[cardCfgId]?.norSkill ?? 0]?.skilleventid ?? 0];

const before = ({ x, y, z }: Point3, actor: BattleComUnit): Point3 => {
  const reach = 1 + (actor.model.modelWidth || 1);
  return { x, y, z: actor.side === BattleSide.SideDown ? z - reach : z + reach };
};

/** Queues a normal attack, and returns its duration in milliseconds. */
export function strike({ actor, target, homes, queue, effects, isLoud }: Strike): number {
  const event = eventOf(actor);
  if (!event) return LEAD;
  const cause = { attacker: actor, target };
  const play = (id: number) => effects.play(id, cause, { isClear: true, isSilent: !isLoud });
  const sound = (id: number) => id > 0 && isLoud && SoundUtils.play(id, VOLUME);
  const heldBy = (id: number) => C.SkilleffectCfg[id]?.actionkey ?? 0;
  const { hiteffectid: hit, explosioneffectid: blast, ballisticeffect: bolt, position } = event;
  let time = 0;
  if (COMES.includes(position)) {
    actor.doMove(before(homes.target, actor));
    time = LEAD;
  }
  const flight = C.SkilleffectCfg[bolt]?.flytime ?? 0;
  if (event.ackaction > 0) queue.at(time, () => actor.doAttack());
  queue.at(event.musickey + LEAD, () => sound(event.music));

  time += event.actactionkey;
  const [swing] = event.acteffectid;
  if (swing) {
    queue.at(time, () => play(swing));
    time += heldBy(swing);
  }
  if (bolt > 0) {
    time = event.ballistickey + LEAD;
    queue.at(time, () => play(bolt));
    time += flight;
  }
  if (hit > 0) {
    time = (event.hitkey[0] ?? 0) + LEAD;
    queue.at(time, () => {
      play(hit);
      sound(event.hit_music);
    });
    time += heldBy(hit);
  }
  if (hit > 0 || blast > 0) queue.at(time, () => target.changeColor());
  if (blast > 0) queue.at(event.ballistickey + LEAD + flight, () => play(blast));

  time += Math.max(0, event.hutactionkey);
  queue.at(time, () => target.doHit());
  time += AFTER;
  if (!RETURNS.includes(position)) return time;
  queue.at(time, () => actor.backPos(homes.actor));
  return time + RETURN;
}
