import { tweens } from '#engine';
import type { Point3 } from '#engine/three';
import { BtStateType } from '#enums/battle';
import { ModelAniName } from '#enums/model';
import { BattleTime } from '../play/BattleTime';
import type { BattleFighter } from '../report/BattleFighter';
import { BattleUnit, type MoveOptions } from './BattleUnit';

const { TT_Idle02: SIT, TT_SitIdle: RISE, Idle: STAND, Skill: SKILL } = ModelAniName;
/** Clip durations to assume until the model is loaded. */
const ASSUMED_MS = { attack: 2000, rise: 500 };
const LANDING_GAP = 0.3;
/** How high a charged totem floats above its place, and how long it takes to come down. */
const FLOAT_HEIGHT = 1;
const SET_DOWN_MS = 100;
/** How long its colours fade when its energy is spent. */
const FADE_MS = 600;

/** A totem. It fills with energy from the feet up, sits until it is half full, and then stands ready. */
export class BattleTTUnit extends BattleUnit {
  private warEnergy = 0;

  override init(fighter: BattleFighter, format?: BattleUnit['formatType'], type?: number): void {
    super.init(fighter, format, type);
    this.warEnergy = this.power;
  }
  override initModelData(): void {
    super.initModelData();
    this.setTTPower(0, true);
  }

  // --- Energy ------------------------------------------------------------------------------

  setTTPower(amount: number, atOnce = false): void {
    this.warEnergy = Math.max(0, this.warEnergy + amount);
    this.power = this.warEnergy;
    // While it attacks it keeps its colours: they fade when it is done.
    if (amount >= 0 || !this.isActing) this.colourUp();
    if (this.isReady && ![SKILL, STAND, RISE].includes(this.currAniN as ModelAniName)) this.chagePowerAct(atOnce);
  }

  private get isActing(): boolean {
    return [BtStateType.Move, BtStateType.Attack].includes(this.stateType);
  }

  /** Its energy shows as colour, from the feet up. */
  private colourUp(ms = 0): void {
    const { defMaterial } = this;
    if (!defMaterial) return;
    tweens.clearAll(defMaterial);
    tweens.to(defMaterial, { fill: this.warEnergy / (this.maxPower || 1) }, BattleTime.getTweenTime(ms));
  }

  private get isReady(): boolean {
    return this.warEnergy > this.maxPower / 2;
  }

  /** It rises, or already stands. */
  private chagePowerAct(atOnce: boolean): void {
    const ms = atOnce ? 0 : this.getAnimTime(RISE, ASSUMED_MS.rise);
    this.floatTo(FLOAT_HEIGHT, ms);
    if (atOnce) {
      this.doStand();
      return;
    }
    this.playAni(RISE);
    this.after(ms, this.doStand);
  }
  private doStand(): void {
    if (this.currAniN !== SKILL) this.playAni(STAND);
  }

  /** Lifts the body; its place stays. */
  private floatTo(height: number, ms: number): void {
    const body = this.owner.sprite?.position;
    if (!body) return;
    tweens.clearAll(body);
    tweens.to(body, { y: height }, ms);
  }

  // --- Acting ------------------------------------------------------------------------------

  override doIdle(): void {
    super.doIdle();
    this.resetSpeed();
    this.playAni(SIT);
    this.floatTo(0, SET_DOWN_MS);
    this.colourUp(FADE_MS);
  }

  /** In the air it holds its pose. */
  override doMove(target: Point3, { isBig = false, scale = -1 }: MoveOptions = {}): void {
    this.setStateType(BtStateType.Move);
    this.playAni(STAND);
    this.owner.setSpeed(0);
    this.hop(target, LANDING_GAP, () => {
      if (isBig) this.doIdle();
    });
    if (scale > 1) this.resize(scale);
  }

  override doAttack(clip: string = ModelAniName.Attack, more = 0): number {
    this.setStateType(BtStateType.Attack);
    this.resetSpeed();
    this.playAni(clip);
    this.floatTo(0, SET_DOWN_MS);
    const ms = this.getAnimTime(clip, ASSUMED_MS.attack) + more;
    this.after(ms, this.doIdle);
    return ms;
  }
}
