import { AUtils } from '#app/utils/AUtils';
import { ModelUtils } from '#app/utils/ModelUtils';
import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ports } from '#core/ports';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { SoundUtils } from '#core/utils/SoundUtils';
import { TimeUtils } from '#core/utils/TimeUtils';
import { type Method, type Point, Pool, timers } from '#engine';
import type { Camera3D, ModelTemplate, Point3 } from '#engine/three';
import { HangPointName, ModelAniName } from '#enums/model';
import { Base3dModel } from './Base3dModel';

/** The animation speed on hero screens. */
const SHOW_SPEED = 0.5;
/** Least seconds between two voice lines. */
const VOICE_REST = 5;
const GRAY = { r: 82 / 255, g: 87 / 255, b: 90 / 255, a: 1 };
const WHITE = { r: 1, g: 1, b: 1, a: 1 };

/** A hero or monster by its row in the table of models, with the effects that belong to it. */
export class Model3D extends Base3dModel {
  static override readonly IDKEY = 'Model3D';

  m_pModelId = 0;
  /** The size that its row's zoom is measured by. */
  orgScale = 1;
  modelWidth = 0;
  isPlayVoice = true;
  /** Milliseconds between two actions of its show. */
  loopTime = 5000;

  private isPlaySkill = false;
  private playIndex = 0;
  /** The time of its last voice line, in seconds. */
  private voiceCDTime = 0;
  private m_pIsAutoLoadEff = true;
  private readonly m_p3dEffMap = new Map<number, Base3dModel>();
  private _head3dPos: Point3 | null = null;

  /** Takes a holder from the pool; with `autoRelease` it releases its file after use. */
  static createPool(autoRelease = false): Model3D {
    const model = Pool.take(Model3D.IDKEY, () => new Model3D());
    model.autoRelease = autoRelease;
    return model;
  }

  load(id: number, caller: unknown = null, callback: Method | null = null, zoom = true, effects = true): void {
    const row = C.ModeCfg[id];
    this.m_pModelId = id;
    this.m_pIsAutoLoadEff = effects;
    this.setLoadCall(callback, caller);
    this.modelWidth = (row?.wide ?? 0) / 10_000;
    if (zoom) this.setScale(((row?.zoom ?? 10_000) / 10_000) * this.orgScale);
    this.setSpeed(SHOW_SPEED);
    this.create(PathMgr.get3DHero((GameConst.IsTrial ? row?.trialRes : row?.res) ?? ''));
  }

  override loadToComplete(template: ModelTemplate): void {
    this.dropEffects();
    super.loadToComplete(template);
  }

  protected override onResComplete(): void {
    this._head3dPos = null;
    if (this.m_pIsAutoLoadEff) this.loadEff();
  }

  // --- Effects -----------------------------------------------------------------------------

  /** Hangs the effects of its row on their bones. */
  loadEff(): void {
    const row = C.ModeCfg[this.m_pModelId];
    this.dropEffects();
    if (!row || !this.sprite) return;
    const effects = [
      [row.effect1ID, row.effect1point],
      [row.effect2ID, row.effect2point],
      [row.effect3ID, row.effect3point],
    ] as const;
    for (const [id, bone] of effects) {
      if (id <= 0) continue;
      const effect = C.SkilleffectCfg[id];
      if (!effect) {
        sayError('英雄身上绑定的特效错误', this.m_pModelId, id);
        return;
      }
      const holder = Base3dModel.createByPool(PathMgr.get3DBattleEff(effect.source));
      this.m_p3dEffMap.set(id, this.sprite.hang(holder, bone));
    }
  }

  isShow3dEff(shown: boolean): void {
    for (const effect of this.m_p3dEffMap.values()) effect.active = shown;
  }

  private dropEffects(): void {
    for (const effect of this.m_p3dEffMap.values()) effect.recoverToPool();
    this.m_p3dEffMap.clear();
  }

  // --- Showing itself ----------------------------------------------------------------------

  /** Skill, rest, attack, rest, attack, rest, and so on. */
  playShow(): void {
    this.isPlaySkill = false;
    this.playAni(ModelAniName.Idle);
    timers.once(this.loopTime, this, this.playIndex === 2 ? this.playSkill : this.playAttack);
    this.playIndex = (this.playIndex + 1) % 3;
  }

  private playAttack(): void {
    this.playAni(ModelAniName.Attack);
    timers.once(ModelUtils.aniDuration(this.anima, ModelAniName.Attack), this, this.playShow);
  }

  /** False while one is under way. */
  playSkill(): boolean {
    if (this.isPlaySkill) return false;
    this.stopShow();
    this.isPlaySkill = true;
    this.playIndex = 0;
    this.playAni(ModelAniName.Skill);
    timers.once(ModelUtils.aniDuration(this.anima, ModelAniName.Skill), this, this.playShow);
    this.speak();
    return true;
  }

  /** Restarts its skill clip, and plays a voice line. */
  rePlaySkill(): void {
    this.playAni(ModelAniName.Idle);
    this.isPlaySkill = false;
    this.voiceCDTime = 0;
    this.playSkill();
  }

  playDie(): void {
    this.stopShow();
    this.playAni(ModelAniName.Die);
  }

  private stopShow(): void {
    for (const next of [this.playShow, this.playAttack, this.playSkill]) timers.clear(this, next);
  }

  private speak(): void {
    const row = C.ModeCfg[this.m_pModelId];
    const voice = row && [row.voice, row.voice1, row.voice2][AUtils.random(0, 2)];
    if (!voice || !this.isPlayVoice || ports.guide.asks('silentHeroes')) return;
    if (TimeUtils.getServerTime() - this.voiceCDTime <= VOICE_REST) return;
    this.resetVoiceCD();
    SoundUtils.play(voice, -1, ATools.handler(this, this.resetVoiceCD));
  }

  /** Restarts the pause between voice lines. */
  private resetVoiceCD(): void {
    this.voiceCDTime = TimeUtils.getServerTime();
  }

  // --- Look and place ----------------------------------------------------------------------

  setGray(gray = true): void {
    if (this.material) this.material.colour = gray ? GRAY : WHITE;
  }

  /** Above the middle of the place, as high as the head was when it was first requested. */
  get head3dPos(): Point3 {
    if (!this._head3dPos) {
      const { y, z } = (this.sprite?.find(HangPointName.Head) ?? this).worldPosition;
      this._head3dPos = { x: this.position.x, y, z };
    }
    return this._head3dPos;
  }

  /** Half as high as the head. */
  get chest3dPos(): Point3 {
    const { x, y, z } = this.head3dPos;
    return { x, y: y / 2, z };
  }

  /** Where the head stands on the stage. */
  getHead2dPos(camera: Camera3D): Point {
    return camera.toStage(this.head3dPos);
  }

  protected override clearData(): void {
    this.dropEffects();
    timers.clearAll(this);
    super.clearData();
    this._head3dPos = null;
    this.isPlayVoice = true;
    this.isPlaySkill = false;
    this.orgScale = 1;
    this.playIndex = this.voiceCDTime = 0;
  }
}
