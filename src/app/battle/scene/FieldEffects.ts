import { BattleConf } from '#app/data/BattleConf';
import { C } from '#core/config/C';
import type { Node3D, Point3 } from '#engine/three';
import { BattleSide, BattleEffHangPoint as Hang, BattleEffectType as Type } from '#enums/battle';
import type { Cfg } from '#formats/records';
import { BattleEffect } from '../effects/BattleEffect';
import { BattleTime } from '../play/BattleTime';
import type { BattleUnit } from '../units/BattleUnit';

/** The source and targets of an effect. */
export interface Cause {
  attacker?: BattleUnit;
  target?: BattleUnit;
}

export interface EffectOptions {
  /** The units that it chains through, and the milliseconds between them. */
  leaps?: { through: readonly BattleUnit[]; intervals: readonly number[] };
  /** Removes it after one pass, even if it loops. */
  isClear?: boolean;
  isSilent?: boolean;
}

const MIDDLES: readonly number[] = [Hang.Center, Hang.AttackCenter, Hang.BeAttackCenter];

/** The effects on the field, from their beginning to their end. */
export class FieldEffects {
  private readonly living = new Set<BattleEffect>();

  constructor(private readonly field: Node3D) {}

  play(
    id: number,
    { attacker, target }: Cause,
    { leaps, isClear = false, isSilent = false }: EffectOptions = {},
  ): void {
    const row = C.SkilleffectCfg[id];
    if (!row) return;
    const effect = BattleEffect.createByPool();
    effect.name = `${id}_${effect.hashCode}`;
    this.living.add(effect);
    effect.on('gone', this.living, this.living.delete, [effect]);
    effect.setSpeed(BattleTime.speed);
    const intervals = leaps?.intervals.map(BattleTime.getTweenTime);
    const beHiter = leaps?.through ?? (target ? [target] : []);
    effect.initEff(
      id,
      { attack: attacker, beHiter, effTime: BattleTime.getTweenTime(row.flytime), bouTimes: intervals },
      !isSilent,
    );
    const carrier = this.put(effect, row, { attacker, target });
    effect.registerCompleteEvent(() => this.effectPlayComplete(effect, carrier, isClear));
  }

  private effectPlayComplete(effect: BattleEffect, carrier: BattleUnit | undefined, isClear: boolean): void {
    if (effect.isLoop() && !isClear) return;
    if (carrier) carrier.clearEff(effect.name);
    else effect.recoverToPool();
  }

  /** Returns the unit that the effect is attached to, if any. Without its unit it stays unseen. */
  private put(
    effect: BattleEffect,
    { scripttype, effecthang, effecttype }: Cfg<'SkilleffectCfg'>,
    cause: Cause,
  ): BattleUnit | undefined {
    if (scripttype <= 0 && !MIDDLES.includes(effecthang)) {
      const onAttacker = effecttype === Type.Attack || effecttype === Type.Buff || effecttype === Type.LoopBuff;
      const carrier = onAttacker ? cause.attacker : cause.target;
      carrier?.bindEffNode(effect, effecthang);
      return carrier;
    }
    if (scripttype <= 0) effect.position = middle(effecthang, cause.attacker?.side);
    this.field.addChild(effect);
    return undefined;
  }

  setSpeed(speed: number): void {
    for (const effect of this.living) effect.setSpeed(speed);
  }

  clear(): void {
    for (const effect of [...this.living]) effect.recoverToPool();
  }
}

function middle(hang: number, side = BattleSide.SideDown): Point3 {
  if (hang === Hang.Center) return BattleConf.getCenter();
  const isOwn = hang === Hang.AttackCenter;
  return BattleConf.sideCenter((side === BattleSide.SideDown) === isOwn ? BattleSide.SideDown : BattleSide.SideUp);
}
