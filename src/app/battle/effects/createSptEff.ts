import { BattleConf } from '#app/data/BattleConf';
import { Node3D, type Point3 } from '#engine/three';
import { BattleSide, BattleEffHangPoint as Hang, otherSide, BattleScriptType as Script } from '#enums/battle';
import type { Cfg } from '#formats/records';
import type { BattleUnit } from '../units/BattleUnit';
import type { BattleEffect, Cast } from './BattleEffect';
import { AoeScript } from './motion/AoeScript';
import { BallisticScript } from './motion/BallisticScript';
import type { EffectBaseScript } from './motion/EffectBaseScript';
import { SeriesBallisticScript, SeriesLineScript } from './motion/flights';
import { LaserScript } from './motion/LaserScript';
import { TrajectoryScript } from './motion/TrajectoryScript';
import { playbackTime } from './playback';

type Row = Cfg<'SkilleffectCfg'>;

/** The number of pieces that fall on a side. */
const PIECES = 11;

/** Where an effect begins or ends: at a part of a unit, or at a middle as seen from the attacker. */
function getHangPos(hang: number, unit: BattleUnit | undefined, side: BattleSide): Point3 {
  if (hang === Hang.AttackCenter) return BattleConf.sideCenter(side);
  if (hang === Hang.BeAttackCenter) return BattleConf.sideCenter(otherSide(side));
  if (hang === Hang.Center || !unit) return BattleConf.getCenter();
  if (hang === Hang.Weapon) return unit.weaponWorldPos;
  if (hang === Hang.Head || hang === Hang.OriginHead) return unit.headWorldPos;
  if (hang === Hang.Waist) return unit.waisttWorldPos;
  return hang === Hang.Chest ? unit.chestWorldPos : unit.pos;
}

/** Sends an effect from its attacker to its targets, in the motion that its row names. It ends on arrival. */
export function createSptEff(effect: BattleEffect, row: Row, { attack, beHiter, effTime, bouTimes }: Cast): void {
  const side = attack?.side ?? BattleSide.SideDown;
  if (row.scripttype === Script.Aoe) {
    scatter(effect, beHiter[0]?.side ?? otherSide(side));
    return;
  }
  const start = getHangPos(row.effecthang, attack, side);
  const ends = (beHiter.length ? beHiter : [undefined]).map(unit => getHangPos(row.effecfinish, unit, side));
  const done = () => effect.onEffComplete();
  const leaps = { file: effect.file, start, ends, intervals: bouTimes ?? [], sound: effect.getSoundId() };
  const isSeries = Boolean(bouTimes?.length);
  let script: EffectBaseScript;
  if (row.scripttype === Script.Laser) script = new LaserScript(leaps, playbackTime(effect.file, row), done);
  else if (row.scripttype === Script.Ballistic) {
    if (!isSeries) effect.position = start;
    script = isSeries ? new SeriesBallisticScript(leaps, effTime, done) : new BallisticScript(ends[0], done);
  } else script = isSeries ? new SeriesLineScript(leaps, done) : new TrajectoryScript(start, ends[0], effTime, done);
  if (!isSeries && row.scripttype !== Script.Laser) effect.addChild(effect.createBody(false));
  effect.addScript(script);
}

/** The first piece decides when the effect ends. */
function scatter(effect: BattleEffect, side: BattleSide): void {
  const group = effect.addChild(new Node3D());
  for (let piece = 0; piece < PIECES; piece++) group.addChild(effect.createBody(piece === 0));
  group.addScript(new AoeScript(side));
}
