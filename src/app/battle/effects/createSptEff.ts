import { BattleConf } from '#app/data/BattleConf';
import { Node3D, type Point3 } from '#engine/three';
import { BattleSide, BattleEffHangPoint as Hang, otherSide, BattleScriptType as Script } from '#enums/battle';
import type { Cfg } from '#formats/records';
import type { BattleUnit } from '../units/BattleUnit';
import type { BattleEffect, Cast } from './BattleEffect';
import { AoeScript } from './motion/AoeScript';
import { BallisticScript } from './motion/BallisticScript';
import { SeriesBallisticScript, SeriesLineScript } from './motion/flights';
import { LaserScript } from './motion/LaserScript';
import type { Leaps } from './motion/SeriesScript';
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
    aoeSptEff(effect, beHiter[0]?.side ?? otherSide(side));
    return;
  }
  const start = getHangPos(row.effecthang, attack, side);
  const ends = (beHiter.length ? beHiter : [undefined]).map(unit => getHangPos(row.effecfinish, unit, side));
  const leaps = { file: effect.file, start, ends, intervals: bouTimes ?? [], sound: effect.getSoundId() };
  const isSeries = leaps.intervals.length > 0;
  if (row.scripttype === Script.Laser) laserSptEff(effect, leaps, playbackTime(effect.file, row));
  else if (row.scripttype === Script.Ballistic) {
    if (isSeries) seriesBallisticSptEff(effect, leaps, effTime);
    else ballisticSptEff(effect, start, ends[0]);
  } else if (isSeries) seriesLineSptEff(effect, leaps);
  else trajectorySptEff(effect, start, ends[0], effTime);
}

function trajectorySptEff(effect: BattleEffect, start: Point3, end: Point3, ms: number): void {
  effect.addChild(effect.createBody(false));
  effect.addScript(new TrajectoryScript(start, end, ms, () => effect.onEffComplete()));
}

function ballisticSptEff(effect: BattleEffect, start: Point3, end: Point3): void {
  effect.position = start;
  effect.addChild(effect.createBody(false));
  effect.addScript(new BallisticScript(end, () => effect.onEffComplete()));
}

function seriesLineSptEff(effect: BattleEffect, leaps: Leaps): void {
  effect.addScript(new SeriesLineScript(leaps, () => effect.onEffComplete()));
}

function seriesBallisticSptEff(effect: BattleEffect, leaps: Leaps, ms: number): void {
  effect.addScript(new SeriesBallisticScript(leaps, ms, () => effect.onEffComplete()));
}

function laserSptEff(effect: BattleEffect, leaps: Leaps, ms: number): void {
  effect.addScript(new LaserScript(leaps, ms, () => effect.onEffComplete()));
}

/** Scatters pieces over a side. The first one decides when the effect ends. */
function aoeSptEff(effect: BattleEffect, side: BattleSide): void {
  const group = effect.addChild(new Node3D());
  for (let piece = 0; piece < PIECES; piece++) group.addChild(effect.createBody(piece === 0));
  group.addScript(new AoeScript(side));
}
