import { type Base3dModel, clearChild } from '#app/components/model/Base3dModel';
import { ModelUtils } from '#app/utils/ModelUtils';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { cancelAll, Pool, timers } from '#engine';
import { type Animator, Node3D } from '#engine/three';
import { BattleEffectType, EffType } from '#enums/battle';
import type { Cfg } from '#formats/records';
import { BattleResLoad } from '../load/BattleResLoad';
import type { BattleUnit } from '../units/BattleUnit';
import { createSptEff } from './createSptEff';
import { playbackOf, playbackTime } from './playback';

/** The caster and targets of an effect. */
export interface Cast {
  attack?: BattleUnit;
  /** The first one is the main target. */
  beHiter: readonly BattleUnit[];
  /** Flight time in milliseconds. */
  effTime: number;
  /** Milliseconds between targets, for an effect that chains through them. */
  bouTimes?: readonly number[] | null;
}

declare module '#engine/base/Events' {
  interface EventArguments {
    gone: [];
  }
}

const POOL = 'BattleEffect';

/**
 * An effect from its table row: it plays in place or flies to its targets, and reports its end. Its creator removes it.
 * Event: `gone` when it returns to its pool.
 */
export class BattleEffect extends Node3D {
  effId = 0;
  private row: Cfg<'SkilleffectCfg'> | null = null;
  private speed = 1;
  private isPlaySound = true;
  private m_pAnimator: Animator | null = null;
  private isLooping = false;
  private completeEvents: (() => void)[] = [];
  /** It ended before a listener was set. */
  private isCallComplete = false;

  static createByPool(): BattleEffect {
    return Pool.take(POOL, () => new BattleEffect());
  }

  /** Milliseconds that an effect plays; 0 while its model is not in memory. */
  static effTime(id: number): number {
    const row = C.SkilleffectCfg[id];
    return row ? playbackTime(PathMgr.get3DBattleEff(row.source), row) : 0;
  }

  // --- Beginning ---------------------------------------------------------------------------

  /** An effect whose model is not in memory ends at once, unseen: a battle waits for no file. */
  initEff(id: number, cast: Cast, withSound = true): void {
    const row = C.SkilleffectCfg[id] ?? null;
    this.effId = id;
    this.row = row;
    this.isPlaySound = withSound;
    if (!row || !this.isCanLoad()) {
      this.onEffComplete();
      return;
    }
    this.setScale(row.scale / 100);
    // Before the first shot of a chain, whose own sound is louder and replaces this one.
    this.playSound();
    if (row.scripttype > 0) createSptEff(this, row, cast);
    else this.createNormalEff();
  }

  private createNormalEff(): void {
    this.addChild(this.createBody());
  }

  /** The address of its model. */
  get file(): string {
    return PathMgr.get3DBattleEff(this.row?.source ?? '');
  }

  private isCanLoad(): boolean {
    if (BattleResLoad.getSprite(this.file)) return true;
    BattleResLoad.loadSpite(this.file);
    return false;
  }

  /** Creates its model. If `isDecisive`, the effect ends when the model has played. */
  createBody(isDecisive = true): Base3dModel {
    return BattleResLoad.create3dSprite(this.file, this, isDecisive ? this.initEffAction : null);
  }

  /** A model without the clip or particles of the row plays nothing, and never ends. */
  private initEffAction(body: Base3dModel): void {
    const row = this.row!;
    const action = playbackOf(body, row);
    if (!action) return;
    this.isLooping = action.isLoop;
    if (row.effectsubtype === EffType.Particle) this.play(row.animatortime || action.animTime);
    else {
      this.m_pAnimator = ModelUtils.findAnimator(body);
      this.play(action.animTime / (this.speed || 1));
    }
  }

  /** Particles need no start. */
  private play(ms: number): void {
    this.setSpeed(this.speed);
    this.m_pAnimator?.play(this.row!.animator);
    timers.once(ms, this, this.onEffComplete);
  }

  /** Only clips follow the speed of the battle. */
  setSpeed(speed: number): void {
    this.speed = speed;
    if (this.m_pAnimator) this.m_pAnimator.speed = speed;
  }

  /** The sound of its row, if it may be heard; else 0. */
  getSoundId(): number {
    return (this.isPlaySound && this.row?.music) || 0;
  }
  private playSound(): void {
    const sound = this.getSoundId();
    if (sound > 0) SoundUtils.play(sound);
  }

  // --- The end -----------------------------------------------------------------------------

  /** Whether it plays until it is removed. */
  isLoop(): boolean {
    return this.row?.effecttype === BattleEffectType.LoopBuff || this.isLooping;
  }

  registerCompleteEvent(callback: () => void): void {
    this.completeEvents.push(callback);
    if (this.isCallComplete) this.onEffComplete();
  }

  onEffComplete(): void {
    this.isCallComplete = !this.completeEvents.length;
    for (const callback of [...this.completeEvents]) callback();
  }

  recoverToPool(): void {
    if (this.destroyed) {
      sayError('an effect was given back after its end', this.hashCode);
      return;
    }
    this.emit('gone');
    this.offAll();
    cancelAll(this);
    clearChild(this);
    ModelUtils.resetTransform(this);
    this.active = true;
    this.row = this.m_pAnimator = null;
    this.completeEvents = [];
    this.isCallComplete = this.isLooping = false;
    this.speed = 1;
    Pool.give(POOL, this);
  }
}
