import { BattleResLoad } from '#app/battle/load/BattleResLoad';
import { FieldEffects } from '#app/battle/scene/FieldEffects';
import { BattleComUnit } from '#app/battle/units/BattleComUnit';
import { showFace } from '#app/battle/units/showFace';
import { Model3D } from '#app/components/model/Model3D';
import { SBattleSceneBase } from '#app/components/model/SBattleSceneBase';
import { FunTipsData } from '#app/data/FunTipsData';
import { HangUpData } from '#app/data/HangUpData';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { R } from '#core/R';
import type { Node } from '#engine';
import type { Node3D, Point3 } from '#engine/three';
import { BattleSide } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { ModelAniName } from '#enums/model';
import { CoinBurst } from './CoinBurst';
import { FrameQueue } from './FrameQueue';
import { idleHeroes, type Part, stageMonsters } from './fighters';
import { HeroSpeakView } from './HeroSpeakView';
import { strike } from './strike';

const STRIKES_TO_FALL = 12;
const STRIKE_PAUSE_MS = 700;
const FALL_DELAY_MS = 10;
const NEXT_BOSS_MS = 2000;
const START_DELAY_MS = 200;
/** Clips play slower than in battles of the player's choice. */
const CLIP_SPEED = 0.7;
/** The speakers by their number in the table of lines. */
const BOSS = 0;
const HERO = 1;

/** The fight hangs on the lower edge of the stage: so high above it lies its middle. */
const MIDDLE = 442;
/** The height of a bubble's tip over a fighter of scale 1. */
const ABOVE_HEAD = 1.9;
const DESIGN_HEIGHT = 1334;
const DEGREE = Math.PI / 180;

interface Fighter {
  unit: BattleComUnit;
  home: Point3;
}

/** The idle fight: three heroes and a monster, for show only. It runs while it is visible. */
export class HangUpScene extends SBattleSceneBase {
  isPlaySound = true;
  private readonly queue = new FrameQueue();
  private effects!: FieldEffects;
  private heroes: Fighter[] = [];
  private boss: Fighter | null = null;
  private bosses: Part[] = [];
  private bossIndex = 0;
  /** The number of models still loading. */
  private waiting = 0;
  /** Whose turn it is: the monster's, then that of each hero. */
  private turn = 0;
  private strikes = 0;
  /** Nobody strikes while the monster speaks, or falls. */
  private isHeld = true;
  private coins: CoinBurst | null = null;
  private speakNode: Node | null = null;
  private bubble: HeroSpeakView | null = null;

  // --- Set by the screen -------------------------------------------------------------------

  setTweenNodePos(layer: Node, chest: Node, speakNode: Node): void {
    this.coins = new CoinBurst(layer, chest);
    this.speakNode = speakNode;
    this.bubble = this.createSpeak(speakNode);
  }

  /** The camera as the scene has it, for a stage of the designed height. */
  private camera: { tilt: number; view: number } | null = null;

  /** Keeps the fight in its place on stages of every height. */
  override fitCamera(): void {
    const { height } = R.app.stage;
    const { myCamera } = this;
    this.camera ??= { tilt: myCamera.rotation.x, view: myCamera.fieldOfView };
    const { tilt, view } = this.camera;
    const half = Math.tan((view / 2) * DEGREE);
    const below = (stage: number) => Math.atan(((stage / 2 - MIDDLE) / (DESIGN_HEIGHT / 2)) * half) / DEGREE;
    myCamera.rotation.x = tilt + below(height) - below(DESIGN_HEIGHT);
    myCamera.fieldOfView = (2 * Math.atan((half * height) / DESIGN_HEIGHT)) / DEGREE;
  }

  // --- Life --------------------------------------------------------------------------------

  override onStart(): void {
    this.effects = new FieldEffects(this.myScene);
    this.updateHero();
  }

  override onDestroy(): void {
    this.clear();
    this.coins?.destroy();
    this.bubble?.destroy();
  }

  private clear(): void {
    this.queue.clear();
    this.effects?.clear();
    for (const fighter of this.heroes) this.remove(fighter);
    if (this.boss) this.remove(this.boss);
    this.heroes = [];
    this.boss = null;
    this.coins?.stop();
    this.isHeld = true;
  }

  private remove({ unit }: Fighter): void {
    const { owner } = unit;
    BattleResLoad.removeCacheBase(owner.urlPath);
    owner.removeScript(unit);
    owner.recoverToPool();
  }

  // --- The fighters ------------------------------------------------------------------------

  /** Restarts with the current heroes and monsters. */
  updateHero(): void {
    // No units exist until the scene has been shown.
    if (!this.effects) return;
    this.clear();
    const spots = this.spots('guajihero_1_');
    const heroes = idleHeroes().slice(0, spots.length);
    this.bosses = stageMonsters(HangUpData.maxMainLine.mons);
    this.bossIndex = 0;
    if (!heroes.length || !this.bosses.length) return;
    this.waiting = heroes.length + 1;
    const arrived = () => {
      if (--this.waiting === 0) this.startCycle();
    };
    this.heroes = heroes.map((hero, i) => this.place(hero, spots[i], BattleSide.SideDown, arrived));
    this.boss = this.placeBoss(arrived);
  }

  private spots(name: string): Node3D[] {
    return this.myScene.children.filter(child => child.name.includes(name));
  }

  private placeBoss(arrived: () => void): Fighter {
    return this.place(this.bosses[this.bossIndex], this.spots('guajiboss')[0], BattleSide.SideUp, arrived);
  }

  private place({ cardId, model }: Part, spot: Node3D, side: BattleSide, arrived: () => void): Fighter {
    const holder = this.myScene.addChild(Model3D.createPool());
    holder.addShadow();
    holder.position = spot.position;
    holder.rotation = spot.rotation;
    holder.orgScale = spot.scale.x;
    const unit = holder.addScript(BattleComUnit);
    unit.initHero(cardId, side);
    unit.setDefaultSpeed(CLIP_SPEED);
    holder.load(model, null, () => {
      unit.initModelData();
      showFace(holder, this.myCamera.worldPosition);
      unit.doIdle();
      arrived();
    });
    // Pinned, so that a battle's clean-up does not release it.
    BattleResLoad.addCacheBase(holder.urlPath);
    const { x, y, z } = spot.position;
    return { unit, home: { x, y, z } };
  }

  // --- The fight ---------------------------------------------------------------------------

  override onUpdate(): void {
    if (this.waiting || !this.boss) return;
    this.queue.tick();
    if (this.queue.isEmpty && !this.isHeld) this.act();
  }

  private startCycle(): void {
    this.queue.clear();
    this.effects.clear();
    this.turn = this.strikes = 0;
    this.isHeld = false;
    this.speak();
  }

  private act(): void {
    const { boss, heroes } = this;
    const isBoss = this.turn === 0;
    const actor = isBoss ? boss! : heroes[this.turn - 1];
    // Those who had nothing to do at the beginning may have spoken.
    const victim = this.strikes ? AUtils.random(0, heroes.length - 1) : 0;
    const target = isBoss ? heroes[victim] : boss!;
    const time = strike({
      actor: actor.unit,
      target: target.unit,
      homes: { actor: actor.home, target: target.home },
      queue: this.queue,
      effects: this.effects,
      isLoud: this.isPlaySound,
    });
    this.turn = (this.turn + 1) % (heroes.length + 1);
    if (++this.strikes < STRIKES_TO_FALL) this.queue.at(time + STRIKE_PAUSE_MS, () => {});
    else this.fall(time + FALL_DELAY_MS);
  }

  private fall(time: number): void {
    const { unit } = this.boss!;
    this.queue.at(time, () => unit.doHitAndDie());
    const fallen = time + unit.getAnimTime(ModelAniName.Hit) + unit.getAnimTime(ModelAniName.Die);
    this.queue.at(fallen, () => this.coins?.play(this.pointOf(unit), this.isPlaySound));
    this.queue.at(fallen + NEXT_BOSS_MS, () => this.changeBoss());
  }

  private changeBoss(): void {
    this.isHeld = true;
    this.remove(this.boss!);
    this.bossIndex = (this.bossIndex + 1) % this.bosses.length;
    this.waiting = 1;
    this.boss = this.placeBoss(() => {
      this.waiting = 0;
      this.queue.at(START_DELAY_MS, () => this.startCycle());
    });
  }

  /** Where a fighter is seen on the stage, a little above the ground. */
  private pointOf({ model }: BattleComUnit): { x: number; y: number } {
    const { x, z } = model.position;
    return this.myCamera.toStage({ x, y: 1, z });
  }

  // --- What they say -----------------------------------------------------------------------

  private createSpeak(speakNode: Node): HeroSpeakView {
    const bubble = speakNode.addChild(new HeroSpeakView());
    bubble.visible = false;
    bubble.hideCall(() => this.speakHide());
    return bubble;
  }

  /** Sometimes shows a speech bubble over an idle fighter. The others wait for the monster's. */
  private speak(): void {
    const { bubble, speakNode } = this;
    if (!bubble || !speakNode || !FuncUtils.FuncOpen(EFuncType.HeroSpeak)) return;
    const speakers = [this.boss!, ...this.heroes.slice(1)];
    const speaker = speakers[AUtils.random(0, speakers.length - 1)];
    const isBoss = speaker === this.boss;
    const heroId = C.HeroCfg[speaker.unit.cardCfgId]?.heroId ?? 0;
    if (!FunTipsData.getNextSpeak(isBoss ? BOSS : HERO, heroId)) return;
    this.isHeld = isBoss;
    bubble.updateTipsCon();
    const { position, scale } = speaker.unit.model;
    const { x, y } = this.myCamera.toStage({ x: position.x, y: ABOVE_HEAD * scale.y, z: position.z });
    bubble.standOn(speakNode.fromStage(x, y), isBoss);
  }

  private speakHide(): void {
    if (!this.waiting && this.boss) this.isHeld = false;
  }
}
