import { BattleConf } from '#app/data/BattleConf';
import { getHeroTeamByCardId } from '#app/data/hero/cards';
import type { BattleBloodBar } from '#app/view/battle/blood/BattleBloodBar';
import { sayError } from '#core/common/log';
import { clamp, type Point, tweens } from '#engine';
import type { Point3 } from '#engine/three';
import {
  BattleAttrType,
  BattleHurtType,
  BattleSide,
  type BattleSkillMoveType,
  BattleType,
  BattleUnitType,
  BtStateType,
  FormatType,
  type HitAcionType,
} from '#enums/battle';
import { BallisticScript } from '../effects/motion/BallisticScript';
import { BattleTime } from '../play/BattleTime';
import type { BattleFighter } from '../report/BattleFighter';
import type { BattleAffect } from '../rounds/BattleAffect';
import { Battle3DMgr } from '../scene/Battle3DMgr';
import { Buffs } from './Buffs';
import { Figure } from './Figure';

/** Above the feet of a figure in its own size. */
const BAR_HEIGHT = 1.8;
/** Those who stand further away have smaller bars. */
const FOE_BAR_SCALE = 0.88;
const RESIZE_MS = 80;

export interface MoveOptions {
  /** For a great skill: the unit is idle once it has landed. */
  isBig?: boolean;
  /** The size to grow to; up to 1 it stays. */
  scale?: number;
  way?: BattleSkillMoveType;
  /** Whom it goes to strike with its weapon. */
  target?: BattleUnit;
}

export interface HitOptions {
  /** Whether its death is heard. */
  voice?: boolean;
  /** An effect keeps it alive at 0 health. */
  isSaved?: boolean;
}

export interface BuffOptions {
  /** How long it stays busy. */
  ms?: number;
  /** Plays the hit clip for a loss of health. */
  isHit?: boolean;
  /** Whether its death is heard. */
  voice?: boolean;
}

/**
 * One fighter on the field. The battle's next steps wait until no unit is busy, so whatever makes a unit busy must also
 * end that state.
 */
export class BattleUnit extends Figure {
  unitId = 0;
  side = BattleSide.SideDown;
  /** Its place in the formation; -1 for a totem. */
  grid = 0;
  type: number = BattleUnitType.Monster;
  lv = 0;
  formatType = FormatType.common;
  bType: number = BattleType.Main;
  /** Which shadow of another unit it is, from 1; 0 for a unit itself. */
  shadowId = 0;
  /** True for a reserve, which enters later. */
  isSubstitute = false;
  /** The size of its place. */
  sceneScale = 1;
  stateType: BtStateType = BtStateType.Idle;

  /** Its own copy: the report stays as it is. */
  private attrs = new Map<number, { id: number; value: number }>();
  /** It survives at zero health. */
  protected m_pIsUnDie = false;
  protected readonly buffs = new Buffs();

  init(fighter: BattleFighter, format = FormatType.common, bType: number = BattleType.Main): void {
    this.unitId = fighter.id;
    this.attrs = structuredClone(fighter.properties) as typeof this.attrs;
    this.lv = fighter.lv;
    this.side = fighter.side;
    this.grid = fighter.grid;
    this.cardCfgId = fighter.templateId;
    this.type = fighter.type;
    this.formatType = format;
    this.bType = bType;
    this.defaultScale = this.owner.scale.x;
    this.doIdle();
  }

  override onDestroy(): void {
    super.onDestroy();
    if (this.bar) tweens.clearAll(this.bar);
    this.bar = null;
  }

  // --- Attributes --------------------------------------------------------------------------

  getAttrById(key: BattleAttrType): { id: number; value: number } | undefined {
    return this.attrs.get(key);
  }
  getAttrValue(key: BattleAttrType): number | null {
    return this.getAttrById(key)?.value ?? null;
  }
  /** Ignores attributes that the report did not include. */
  private setAttrValue(key: BattleAttrType, value: number): void {
    const attribute = this.getAttrById(key);
    if (attribute) attribute.value = value;
  }

  get hp(): number {
    return this.getAttrValue(BattleAttrType.BatPreHp) ?? 0;
  }
  get maxHp(): number {
    return this.getAttrValue(BattleAttrType.MaxHp) ?? 0;
  }
  /** Its energy, which may be more than the most that it needs. */
  get power(): number {
    return this.getAttrValue(BattleAttrType.BatPreEnergy) ?? 0;
  }
  set power(power: number) {
    this.setAttrValue(BattleAttrType.BatPreEnergy, power);
  }
  get maxPower(): number {
    return this.getAttrValue(BattleAttrType.MaxEnergy) ?? 0;
  }

  get isliving(): boolean {
    if (this.destroyed) return false;
    return this.type === BattleUnitType.Warcraft || !this.attrs.size || this.hp > 0 || this.m_pIsUnDie;
  }

  /** Whether a change would leave it no health. */
  isToDie({ hurt }: BattleAffect): boolean {
    return this.hp + hurt <= 0;
  }

  changeHp(amount: number): void {
    if (!this.isliving) sayError('a fallen unit is hit', this.unitId);
    this.setAttrValue(BattleAttrType.BatPreHp, clamp(0, this.maxHp, this.hp + amount));
    this.bar?.setHpChange(amount);
  }
  changePower(amount: number): void {
    this.power = Math.max(0, this.power + amount);
    this.bar?.setPowerChange(amount);
  }
  changeHpMax(amount: number): void {
    this.setAttrValue(BattleAttrType.MaxHp, Math.max(0, this.maxHp + amount));
    this.fillBar();
  }

  // --- What it does ------------------------------------------------------------------------

  get doingThing(): boolean {
    return this.stateType !== BtStateType.Idle;
  }
  setStateType(state: BtStateType): void {
    this.stateType = state;
  }
  doIdle(): void {
    this.stateType = BtStateType.Idle;
  }
  /** It is about to be hit. */
  doWaitHit(): void {
    this.stateType = BtStateType.WaitHit;
  }

  /** Calls back after a time of the battle. */
  protected after(ms: number, method: (...args: never[]) => unknown, ...args: readonly unknown[]): void {
    BattleTime.regTrigger(BattleTime.timeToBase(ms), method, this, ...args);
  }

  private hopping: BallisticScript | null = null;

  /** Hops to a point, to end a little before it. */
  protected hop({ x, y, z }: Point3, short: number, landed: () => void = () => {}): void {
    this.stopHop();
    const end = { x, y, z: this.side === BattleSide.SideDown ? z - short : z + short };
    const done = () => {
      this.stopHop();
      landed();
    };
    this.hopping = this.owner.addScript(new BallisticScript(end, done));
  }
  protected stopHop(): void {
    if (this.hopping) this.owner.removeScript(this.hopping);
    this.hopping = null;
  }

  /** Tweens the figure to a point, cancelling other movement. */
  protected slide(to: Point3, ms: number, done?: () => void): void {
    this.stopHop();
    this.owner.moveTo(to, ms, done);
  }

  /** Grows or shrinks to a size. */
  protected resize(size: number): void {
    const { scale } = this.owner;
    tweens.clearAll(scale);
    tweens.to(scale, { x: size, y: size, z: size }, BattleTime.getTweenTime(RESIZE_MS));
  }

  /** Its place on the field. */
  protected get home(): Point3 {
    return BattleConf.getPosition(this.side, this.grid, this.formatType, this.bType);
  }

  /** Goes to a point. */
  doMove(_target: Point3, _options?: MoveOptions): void {}
  /** Returns to its slot. This and the following methods return their duration in milliseconds. */
  doBack(): number {
    const ms = this.getBackTime();
    this.stateType = BtStateType.Back;
    this.slide(this.home, ms, () => this.doIdle());
    this.resize(this.defaultScale);
    this.moveBar(this.home, () => ms);
    return ms;
  }
  doAttack(_clip?: string, _more = 0): number {
    return 0;
  }
  /** Closes in until its weapon touches whom it went to strike. */
  lunge(_ms: number): void {}
  getBackTime(): number {
    return BattleTime.getTweenTime(RESIZE_MS);
  }

  /** Plays a hit reaction, and ends in the state `finStateT`. */
  doHit(affect: BattleAffect, _how?: HitAcionType, finStateT = BtStateType.Idle, _options?: HitOptions): number {
    this.doBuff(affect, finStateT);
    return 0;
  }
  getHitTime(_affect: BattleAffect, _how?: HitAcionType): number {
    return 0;
  }

  /** Applies a change without a hit reaction. */
  doBuff(affect: BattleAffect, finStateT = BtStateType.Idle, _options?: BuffOptions): void {
    this.take(affect);
    this.stateType = finStateT;
  }
  getDoBuffTime(_ms = 200, _isHit = false): number {
    return 0;
  }

  protected take({ flag, hurt }: BattleAffect): void {
    if (flag === BattleHurtType.Energy) this.changePower(hurt);
    else if (flag === BattleHurtType.MaxHp) this.changeHpMax(hurt);
    else if (hurt) this.changeHp(hurt);
  }

  /** The sound of its death; 0 for none. */
  get dieSound(): number {
    return 0;
  }
  playHitSound(): void {}

  // --- Buffs -------------------------------------------------------------------------------

  /** True if the unit did not have this buff yet. */
  addBuff(buff: number): boolean {
    const isNew = this.buffs.add(buff);
    this.bar?.updateBuff(buff, this.buffs.countOf(buff));
    return isNew;
  }
  /** True when that was the last one of its kind. */
  delBuff(buff: number): boolean {
    if (!this.buffs.countOf(buff)) return false;
    const isLast = this.buffs.remove(buff);
    // Several buffs may share an icon.
    if (!isLast || !this.buffs.isHaveSameBuff(buff)) this.bar?.updateBuff(buff, this.buffs.countOf(buff));
    return isLast;
  }
  hasBuff(buff: number): boolean {
    return this.buffs.countOf(buff) > 0;
  }
  getColorBuff(): Buffs['colour'] {
    return this.buffs.colour;
  }

  // --- The bar above its head --------------------------------------------------------------

  bar: BattleBloodBar | null = null;

  initHeadBar(bar: BattleBloodBar): void {
    this.bar = bar;
    this.fillBar();
    bar.setLv(this.lv);
    bar.setTeamType(getHeroTeamByCardId(this.cardCfgId));
    const isFoe = this.side === BattleSide.SideUp;
    bar.isFoe = isFoe;
    bar.setScale(isFoe ? FOE_BAR_SCALE : 1);
    bar.visible = this.isSeen;
    this.placeBar();
  }

  /** Puts the bar above the unit at once. */
  placeBar(): void {
    const { bar } = this;
    if (!bar) return;
    const { x, y } = this.headBarPos;
    tweens.clearAll(bar);
    bar.moveTo(x, y);
  }

  protected fillBar(): void {
    this.bar?.setHpPower(this.maxHp, this.hp, this.maxPower, this.power);
  }

  override setVisible(visible: boolean, whole = true): void {
    super.setVisible(visible, whole);
    this.bloodBarShow(visible);
    if (visible) this.doIdle();
  }
  bloodBarShow(shown: boolean): void {
    if (this.bar) this.bar.visible = shown;
  }

  get headBarheight(): number {
    return BAR_HEIGHT * this.sceneScale;
  }
  get headBarPos(): Point {
    return this.barPoint(this.pos);
  }

  /** Where the bar stands while the unit stands at a point of the field. */
  protected barPoint({ x, z }: Point3): Point {
    const point = Battle3DMgr.getIns().to2dPos({ x, y: this.headBarheight, z });
    return this.bar?.parent?.fromStage(point.x, point.y) ?? point;
  }

  /** The bar follows to a point of the field. */
  protected moveBar(to: Point3, timeFor: (distance: number) => number): void {
    const { bar } = this;
    if (!bar) return;
    const { x, y } = this.barPoint(to);
    tweens.clearAll(bar);
    tweens.to(bar, { x, y }, timeFor(Math.hypot(x - bar.x, y - bar.y)));
  }
}
