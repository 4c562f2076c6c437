import { BattleConf } from '#app/data/BattleConf';
import { getModelByCardId } from '#app/data/hero/cards';
import { C } from '#core/config/C';
import { SoundUtils } from '#core/utils/SoundUtils';
import { tweens } from '#engine';
import type { Point3 } from '#engine/three';
import { BattleSide, BattleSkillMoveType, BtStateType, HitAcionType } from '#enums/battle';
import { ModelAniName } from '#enums/model';
import { BattleTime } from '../play/BattleTime';
import type { BattleAffect } from '../rounds/BattleAffect';
import type { BattleUnit, BuffOptions, HitOptions, MoveOptions } from './BattleUnit';
import { SpellboundUnit } from './SpellboundUnit';

const { Attack, Die, ExHurt, Hit, Idle, Move } = BtStateType;
const { None, AnimaBack, AnimaFly } = HitAcionType;
const { getTweenTime } = BattleTime;

/** A jump lands this far before the target. */
const LANDING_GAP = 0.3;
const KNOCK_UP_MS = 230;
const KNOCK_DOWN_MS = 200;
const KNOCK_UP_HEIGHT = 1.5;
const PUSH_MS = 70;
const PUSH_HOLD_MS = 100;
const PUSH_RETURN_MS = 35;
const TURN_MS = 80;
/** How far an attacker turns to its target: not wholly, so that its face stays in view. */
const TURN_SHARE = 0.5;
/** Milliseconds that the bar takes for each pixel. */
const BAR_PACE = 0.5;
/** Clip durations to assume until the model is loaded. */
const ASSUMED_MS = { attack: 1000, hit: 600, dead: 700 };

/** A hero or monster; any unit but a totem. */
export class BattleHeroUnit extends SpellboundUnit {
  override doIdle(): void {
    super.doIdle();
    this.playAni(ModelAniName.Idle);
  }

  // --- Acting ------------------------------------------------------------------------------

  /** Whom its next attack touches. */
  private target: BattleUnit | null = null;

  /** Without more to come it stays busy: its attack follows at once. */
  override doMove(
    target: Point3,
    { isBig = false, scale = -1, way = BattleSkillMoveType.MoveFront, target: foe }: MoveOptions = {},
  ): void {
    this.stateType = Move;
    this.target = foe ?? null;
    if (foe && way !== BattleSkillMoveType.Reverse) this.turnTo(foe.pos, target);
    const landed = () => {
      if (isBig || way === BattleSkillMoveType.Reverse) this.moveCallback(way);
    };
    if (scale > 1) this.resize(scale);
    if (way === BattleSkillMoveType.Flash) {
      this.slide(target, 0, landed);
      this.moveBar(target, () => 0);
    } else {
      this.hop(target, LANDING_GAP, landed);
      this.moveBar(target, distance => getTweenTime(distance * BAR_PACE));
    }
  }

  private moveCallback(way: BattleSkillMoveType): void {
    this.doIdle();
    if (way === BattleSkillMoveType.Reverse) this.owner.rotation = BattleConf.getReverseRotation(this.side);
  }

  private turnTo({ x, z }: Point3, from: Point3): void {
    const { rotation } = this.owner;
    const angle = (Math.atan2(x - from.x, z - from.z) * 180) / Math.PI;
    // The short way round.
    const turn = ((((angle - rotation.y) % 360) + 540) % 360) - 180;
    tweens.clearAll(rotation);
    tweens.to(rotation, { y: rotation.y + turn * TURN_SHARE }, getTweenTime(TURN_MS));
  }

  override lunge(ms: number): void {
    const { target, pos } = this;
    if (!target || target.destroyed || !this.isliving) return;
    this.slide(BattleConf.getTouchPos(target.pos, target.model.modelWidth * target.sceneScale, pos), ms);
  }

  override doBack(): number {
    this.target = null;
    tweens.clearAll(this.owner.rotation);
    this.owner.rotation = BattleConf.getRotation(this.side, this.grid, this.formatType, this.bType);
    return super.doBack();
  }

  override doAttack(clip: string = ModelAniName.Attack, more = 0): number {
    this.stateType = Attack;
    this.playAni(clip);
    const ms = this.getAnimTime(clip, ASSUMED_MS.attack) + more;
    this.after(ms, this.doIdle);
    return ms;
  }

  doWin(): void {
    this.playAni(ModelAniName.Win);
    this.after(this.getAnimTime(ModelAniName.Win), this.doIdle);
  }

  // --- Being hit ---------------------------------------------------------------------------

  override doHit(
    affect: BattleAffect,
    how = None,
    finStateT = Idle,
    { voice = true, isSaved = false }: HitOptions = {},
  ): number {
    this.stateType = Hit;
    this.m_pIsUnDie = isSaved;
    this.changeHp(affect.hurt);
    const ms = this.isliving ? this.react(how) : 0;
    if (!this.isliving) this.after(ms, this.doDie, voice);
    else if (finStateT === Idle) this.after(ms, this.doIdle);
    else {
      this.after(ms, this.playAni, ModelAniName.Idle);
      this.after(ms, this.setStateType, finStateT);
    }
    return ms;
  }

  private react(how: HitAcionType): number {
    if (how === None) return 0;
    const ms = this.hitTime(how);
    if (how === AnimaFly) this.doHitFly();
    else this.playAni(ModelAniName.Hit);
    if (how === AnimaBack && !this.isSpellbound) this.doHitBack();
    return ms;
  }

  /** A frozen unit is not knocked back. */
  private hitTime(how: HitAcionType): number {
    const clip = this.getAnimTime(ModelAniName.Hit, ASSUMED_MS.hit);
    if (how === AnimaFly) return Math.max(clip, this.doHitFlyTime());
    return how === AnimaBack && !this.isSpellbound ? Math.max(clip, this.doHitBackTime()) : clip;
  }

  /** Predicts the duration of a hit reaction. */
  override getHitTime(affect: BattleAffect, how = None): number {
    // Death breaks ice and stone, so its clip always plays.
    if (this.isToDie(affect)) return this.getAnimTime(ModelAniName.Die, ASSUMED_MS.dead, this.unboundSpeed);
    return how === None ? 0 : this.hitTime(how);
  }

  /** The body is thrown up; its place stays. A giant rises no higher than others. */
  private doHitFly(): void {
    const body = this.owner.sprite?.position;
    if (!body) return;
    tweens.clearAll(body);
    tweens.to(body, { y: KNOCK_UP_HEIGHT / this.owner.scale.y }, getTweenTime(KNOCK_UP_MS));
    tweens.to(body, { y: 0 }, getTweenTime(KNOCK_DOWN_MS), { delay: getTweenTime(KNOCK_UP_MS) });
  }
  doHitFlyTime(): number {
    return getTweenTime(KNOCK_UP_MS + KNOCK_DOWN_MS);
  }

  private doHitBack(): void {
    const { home } = this;
    const { position } = this.owner;
    const away = this.side === BattleSide.SideUp ? 1 : -1;
    this.slide({ ...home, z: home.z + away }, getTweenTime(PUSH_MS));
    tweens.to(position, { ...home }, getTweenTime(PUSH_RETURN_MS), { delay: getTweenTime(PUSH_MS + PUSH_HOLD_MS) });
  }
  doHitBackTime(): number {
    return getTweenTime(PUSH_MS + PUSH_HOLD_MS + PUSH_RETURN_MS);
  }

  override doBuff(
    affect: BattleAffect,
    finStateT = Idle,
    { ms = 200, isHit = false, voice = true }: BuffOptions = {},
  ): void {
    this.stateType = ExHurt;
    // Surviving a fatal hit does not protect from later buff damage.
    if (affect.isHealth && affect.hurt < 0) this.m_pIsUnDie = false;
    this.take(affect);
    let busy = ms;
    if (isHit && affect.hurt < 0) {
      const clip = this.getAnimTime(ModelAniName.Hit, ASSUMED_MS.hit);
      this.playAni(ModelAniName.Hit);
      this.after(clip, this.playAni, ModelAniName.Idle);
      busy += clip;
    }
    if (this.isliving) this.after(busy, this.setStateType, finStateT);
    else this.after(busy, this.doDie, voice);
  }

  override getDoBuffTime(ms = 200, isHit = false): number {
    return ms + (isHit ? this.getAnimTime(ModelAniName.Hit, ASSUMED_MS.hit) : 0);
  }

  // --- Death -------------------------------------------------------------------------------

  doDie(voice = true): void {
    this.stateType = Die;
    this.breakSpells();
    this.playAni(ModelAniName.Die);
    this.bar?.hideCon();
    this.after(this.getAnimTime(ModelAniName.Die, ASSUMED_MS.dead), this.doDieAction);
    if (voice) this.playDieSound();
  }

  private doDieAction(): void {
    this.stateType = Idle;
    if (this.isliving) return;
    // Its buffs go without their own steps, so their looks end here: it may be reborn.
    this.changeModel(0);
    this.changeColor(255, 255, 255, 255, 0);
    this.leaveField();
    this.buffs.clear();
    this.bar?.resetBar();
    this.power = 0;
    this.fillBar();
  }

  /** It counts as living before its health arrives, or a change of its maximum would kill it again. */
  rebirth(): void {
    this.m_pIsUnDie = true;
    this.setVisible(true);
    this.bar?.showCon();
  }

  private get voices() {
    return C.ModeCfg[getModelByCardId(this.cardCfgId)];
  }
  override get dieSound(): number {
    return this.voices?.voicedead ?? 0;
  }
  playDieSound(): void {
    this.speak(this.dieSound);
  }
  override playHitSound(): void {
    this.speak(this.voices?.voicehit ?? 0);
  }
  private speak(sound: number): void {
    if (sound > 0) SoundUtils.play(sound);
  }
}
