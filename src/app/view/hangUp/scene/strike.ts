import type { FieldEffects } from '#app/battle/scene/FieldEffects';
import type { BattleComUnit } from '#app/battle/units/BattleComUnit';
import { C } from '#core/config/C';
import { SoundUtils } from '#core/utils/SoundUtils';
import type { Point3 } from '#engine/three';
import { BattleSide, BattleSkillMoveType as Move } from '#enums/battle';
import type { FrameQueue } from './FrameQueue';

/** One attack of the idle fight. */
export interface Strike {
  actor: BattleComUnit;
  target: BattleComUnit;
  /** Their places while idle. */
  homes: { actor: Point3; target: Point3 };
  queue: FrameQueue;
  effects: FieldEffects;
  isLoud: boolean;
}

const APPROACH_MS = 200;
const HIT_MS = 200;
const BLAST_MS = 200;
const RETURN_MS = 100;
const VOLUME = 0.6;

/** The ways to move in which the attacker approaches its target. */
const APPROACHING: readonly number[] = [
  Move.MoveCenterSc,
  Move.MoveFront,
  Move.TTDive,
  Move.SideCenter,
  Move.ShadowVir,
  Move.MoveCenter,
  Move.Reverse,
  Move.Flash,
];
/** Those after which it returns to its place at once. */
const RETURNING: readonly number[] = [Move.MoveCenterSc, Move.TTDive, Move.MoveFront, Move.Reverse, Move.Flash];

const eventOf = ({ cardCfgId }: BattleComUnit) =>
  C.SkilleventCfg[C.SkillCfg[C.HeroCfg[cardCfgId]?.norSkill ?? 0]?.skilleventid ?? 0];

const before = ({ x, y, z }: Point3, actor: BattleComUnit): Point3 => {
  const reach = 1 + (actor.model.modelWidth || 1);
  return { x, y, z: actor.side === BattleSide.SideDown ? z - reach : z + reach };
};

/** Queues a normal attack, and returns its duration in milliseconds. */
export function strike({ actor, target, homes, queue, effects, isLoud }: Strike): number {
  const event = eventOf(actor);
  if (!event) return APPROACH_MS;
  const cause = { attacker: actor, target };
  const play = (id: number, intervals: readonly number[] = []) =>
    effects.play(id, cause, { leaps: { through: [target], intervals }, isClear: true, isSilent: !isLoud });
  const sound = (id: number) => id > 0 && isLoud && SoundUtils.play(id, VOLUME);
  const heldBy = (id: number) => C.SkilleffectCfg[id]?.actionkey ?? 0;
  const { hiteffectid: hit, explosioneffectid: blast, ballisticeffect: bolt, position } = event;
  let time = 0;
  if (APPROACHING.includes(position)) {
    actor.doMove(before(homes.target, actor));
    time = APPROACH_MS;
  }
  const flight = C.SkilleffectCfg[bolt]?.flytime ?? 0;
  if (event.ackaction > 0) queue.at(time, () => actor.doAttack());
  queue.at(event.musickey + APPROACH_MS, () => sound(event.music));

  time += event.actactionkey;
  const [swing] = event.acteffectid;
  if (swing) {
    queue.at(time, () => play(swing));
    time += heldBy(swing);
  }
  if (bolt > 0) {
    time = event.ballistickey + APPROACH_MS;
    queue.at(time, () => play(bolt, event.bounce));
    time += flight;
  }
  if (hit > 0) {
    time = (event.hitkey[0] ?? 0) + APPROACH_MS;
    queue.at(time, () => {
      play(hit);
      sound(event.hit_music);
    });
    time += heldBy(hit);
  }
  if (hit > 0 || blast > 0) queue.at(time, () => target.changeColor());
  if (blast > 0) queue.at(event.ballistickey + APPROACH_MS + flight + BLAST_MS, () => play(blast));

  time += Math.max(0, event.hutactionkey);
  queue.at(time, () => target.doHit());
  time += HIT_MS;
  if (!RETURNING.includes(position)) return time;
  queue.at(time, () => actor.backPos(homes.actor));
  return time + RETURN_MS;
}
