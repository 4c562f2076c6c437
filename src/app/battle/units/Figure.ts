import type { Model3D } from '#app/components/model/Model3D';
import { getModelByCardId } from '#app/data/hero/cards';
import { ModelUtils } from '#app/utils/ModelUtils';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { ATools } from '#core/utils/ATools';
import { Script, timers } from '#engine';
import { type Colour4, Material, type Node3D, type Point3 } from '#engine/three';
import { BattleEffHangPoint as Hang } from '#enums/battle';
import { HangPointName, ModelAniName } from '#enums/model';
import type { BattleEffect } from '../effects/BattleEffect';

const WHITE: Colour4 = { r: 1, g: 1, b: 1, a: 1 };
/** The colour of the hit flash. */
const HIT_FLASH = [255, 148, 148, 255] as const;
/** The colour of shadow copies. */
const SHADOW_COLOUR: Colour4 = { r: 19 / 255, g: 88 / 255, b: 152 / 255, a: 1 };
const SHADOW_ALPHA = 0.45;

/** The head height of a model without a head bone. */
const HEAD_HEIGHT = 1;
const CHEST_SHARE = 0.7;

/** A fighter's visuals: its model, animation, tint and attached effects. */
export abstract class Figure extends Script<Model3D> {
  /** The card, or the totem. */
  cardCfgId = 0;
  /** The clip that was started last. */
  currAniN: string = '';
  /** The size in which it stands in its place. */
  defaultScale = 1;

  /** Effects by their own names. */
  private readonly effMap = new Map<string, BattleEffect>();
  private headNode: Node3D | null = null;
  private weaponNode: Node3D | null = null;

  /** Whether it is alive; a dead figure plays only its death clip. */
  abstract get isliving(): boolean;

  get model(): Model3D {
    return this.owner;
  }
  get pos(): Point3 {
    return this.owner.worldPosition;
  }

  /** The model has loaded: finds its hand and head bones, and applies the state that was set meanwhile. */
  initModelData(): void {
    const { sprite } = this.owner;
    this.headNode = sprite?.find(HangPointName.Head) ?? null;
    this.weaponNode = sprite?.find(HangPointName.Weapon) ?? null;
    this.defMaterial = sprite?.material ?? null;
    this.defaultScale = this.owner.scale.x;
    this.resetSpeed();
    this.showParts();
  }

  override onDestroy(): void {
    this.clearEffs();
    this.soul?.dispose();
  }

  // --- Being there -------------------------------------------------------------------------

  private isThere = true;
  private isBodySeen = true;
  /** Another model stands in for its own. */
  protected isReplaced = false;

  /** Shows or hides the whole figure, or only its body without the attached effects. */
  setVisible(visible: boolean, whole = true): void {
    if (whole) this.isThere = visible;
    else this.isBodySeen = visible;
    this.showParts();
    if (visible) this.resetSpeed();
  }

  get isSeen(): boolean {
    return this.isThere && this.isBodySeen;
  }

  /** Removes it from the field, until it revives. */
  protected leaveField(): void {
    this.clearEffs();
    this.isThere = false;
    this.showParts();
  }

  protected showParts(): void {
    const { owner } = this;
    owner.active = this.isThere;
    if (owner.sprite) owner.sprite.active = this.isBodySeen && !this.isReplaced;
  }

  // --- Moving ------------------------------------------------------------------------------

  private m_pDefaultSpeed = 1;
  private m_pSpeed = 1;

  /** The speed at which the battle is played. */
  setSpeed(speed: number): void {
    this.m_pSpeed = speed * this.m_pDefaultSpeed;
    this.resetSpeed();
  }
  /** Its base animation speed. */
  setDefaultSpeed(speed: number): void {
    this.m_pDefaultSpeed = this.m_pSpeed = speed;
    this.resetSpeed();
  }
  resetSpeed(): void {
    this.owner.setSpeed(this.getModelSpeed());
  }
  getModelSpeed(): number {
    return this.m_pSpeed;
  }
  /** Pauses or resumes its clip. */
  hold(still: boolean): void {
    if (still) this.owner.setSpeed(0);
    else this.resetSpeed();
  }

  playAni(name: string): void {
    if (this.getModelSpeed() === 0 || (!this.isliving && name !== ModelAniName.Die)) return;
    const { anima } = this.owner;
    const isMissing = name === ModelAniName.Skill && anima !== null && !anima.has(name);
    if (isMissing) sayError('a model has no clip', this.owner.urlPath, name);
    this.currAniN = isMissing ? ModelAniName.Attack : name;
    this.startAni();
  }
  protected startAni(): void {
    this.owner.playAni(this.currAniN);
  }

  /** Milliseconds that a clip takes; a guess until the model has come. */
  getAnimTime(name: string, guess = 80, speed?: number): number {
    const { anima } = this.owner;
    return anima ? ModelUtils.aniDuration(anima, name, speed) : guess;
  }

  /** Plays a clip to be paused partway, and returns the milliseconds until then. */
  toStopAniFrame(name: string, part = 2): number {
    this.owner.setSpeed(5);
    const time = this.getAnimTime(name);
    this.playAni(name);
    return time / part;
  }

  // --- Colour ------------------------------------------------------------------------------

  /** What colours act on. */
  protected defMaterial: Material | null = null;
  /** The colour to which it returns. */
  private m_pColorMat = WHITE;

  /** Tints the figure (components up to 255) for a number of milliseconds, or permanently for 0. */
  changeColor(
    red: number = HIT_FLASH[0],
    green: number = HIT_FLASH[1],
    blue: number = HIT_FLASH[2],
    alpha: number = HIT_FLASH[3],
    hold = 200,
  ): void {
    const colour = { r: red / 255, g: green / 255, b: blue / 255, a: alpha / 255 };
    this.toColor(colour);
    if (hold > 0) timers.once(hold, this, this.restoreColor);
    else {
      timers.clear(this, this.restoreColor);
      this.m_pColorMat = colour;
    }
  }
  private restoreColor(): void {
    this.toColor(this.m_pColorMat);
  }
  private toColor(colour: Colour4): void {
    if (this.defMaterial) this.defMaterial.colour = colour;
  }

  private soul: Material | null = null;

  /** Makes it glow and translucent. */
  setSoulEff(): void {
    this.soul ??= Object.assign(new Material(), { colour: SHADOW_COLOUR, alpha: SHADOW_ALPHA, additive: true });
    this.defMaterial = this.soul;
    this.wear(null);
  }

  /** Overrides its material; null restores its own. */
  protected wear(look: Material | null): void {
    const { sprite } = this.owner;
    if (sprite) sprite.material = look ?? this.soul;
  }

  // --- Points ------------------------------------------------------------------------------

  private pointOf(node: Node3D | null): Point3 {
    const { x, z } = this.pos;
    return node?.worldPosition ?? { x, y: HEAD_HEIGHT, z };
  }
  get headWorldPos(): Point3 {
    return this.pointOf(this.headNode);
  }
  get weaponWorldPos(): Point3 {
    return this.pointOf(this.weaponNode);
  }
  get chestWorldPos(): Point3 {
    const { x, y, z } = this.headWorldPos;
    return { x, y: y * CHEST_SHARE, z };
  }
  get waisttWorldPos(): Point3 {
    const { x, y, z } = this.headWorldPos;
    return { x, y: y * this.waistRate, z };
  }
  /** The waist's part of the head's height. */
  get waistRate(): number {
    return (C.ModeCfg[getModelByCardId(this.cardCfgId)]?.waist ?? 0) / 10_000;
  }

  get headLocalPos(): Point3 {
    return this.aboveFeet(this.headWorldPos);
  }
  get chestLocalPos(): Point3 {
    return this.aboveFeet(this.chestWorldPos);
  }
  get waistLocalPos(): Point3 {
    return this.aboveFeet(this.waisttWorldPos);
  }
  get footLocalPos(): Point3 {
    return ATools.getZero();
  }

  /** Converts a world height to the figure's local space. */
  private aboveFeet({ y }: Point3): Point3 {
    return { x: 0, y: (y - this.pos.y) / this.owner.scale.y, z: 0 };
  }

  // --- Effects -----------------------------------------------------------------------------

  /** Attaches an effect to a part of the figure, replacing the same looping effect. */
  bindEffNode(effect: BattleEffect, hang: number): void {
    this.hang(effect, hang);
    this.clearLoop(effect.effId);
    this.effMap.set(effect.name, effect);
  }

  private hang(effect: BattleEffect, hang: number): void {
    const { owner } = this;
    const body = owner.sprite ?? owner;
    if (hang === Hang.Weapon) this.weaponNode?.addChild(effect);
    else if (hang === Hang.Head) (this.headNode ?? owner).addChild(effect);
    else if (hang === Hang.WorldFoot) {
      effect.position = owner.position;
      effect.quaternion = owner.quaternion;
      owner.parent?.addChild(effect);
    } else {
      const isOnPlace = hang === Hang.Origin || hang === Hang.OriginHead;
      effect.position = this.localPosOf(hang);
      (isOnPlace ? owner : body).addChild(effect);
    }
  }

  private localPosOf(hang: number): Point3 {
    if (hang === Hang.OriginHead) return this.headLocalPos;
    if (hang === Hang.Chest) return this.chestLocalPos;
    return hang === Hang.Waist ? this.waistLocalPos : this.footLocalPos;
  }

  getEffect(effId: number): BattleEffect | undefined {
    return [...this.effMap.values()].find(effect => effect.effId === effId);
  }

  private clearLoop(effId: number): void {
    for (const [name, effect] of this.effMap) if (effect.effId === effId && effect.isLoop()) this.clearEff(name);
  }
  clearEff(name: string): void {
    const effect = this.effMap.get(name);
    this.effMap.delete(name);
    if (effect?.parent) effect.recoverToPool();
  }
  private clearEffs(): void {
    for (const name of [...this.effMap.keys()]) this.clearEff(name);
  }
}
