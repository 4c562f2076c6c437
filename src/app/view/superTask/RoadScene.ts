import { Model3D } from '#app/components/model/Model3D';
import type { HeroInfo } from '#app/data/HeroData';
import { getModelByCardId } from '#app/data/hero/cards';
import { getHeros2Job } from '#app/data/hero/lists';
import { monstersOf } from '#app/data/monsters';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { ComScene } from '#app/scene/ComScene';
import { GameConst } from '#client/GameConst';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { type Node, timers, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ModelAniName } from '#enums/model';
import { SoundIds } from '#enums/sound';
import type { Cfg } from '#formats/records';

/** Places along the road, in units of the 3D scene. A narrow stage takes the figures closer together. */
const HERO_X = -6;
const MONSTER_X = 0;
const NARROW_INSET = 0.5;
const WALK_DISTANCE = 5;

const WALK_MS = 700;
const PAUSE_MS = 100;
const FRAMES_BEFORE_ENTRY = 5;
const FACING_LEFT = { x: 0, y: 0.38, z: 0, w: -0.92 };

/** The strongest hero of a check's jobs; of equals, the one of the second job. */
function challengerOf({ lockType }: Cfg<'TrialOneCfg'>): HeroInfo | null {
  const jobs = C.FormationCfg[lockType]?.job.slice(0, 2) ?? [];
  return SuperTaskData.getBestHero(jobs.reverse().flatMap(job => getHeros2Job(job)));
}

/** What moves on one road: the scrolling floor, its guard, and the player's hero. */
export class RoadScene {
  private readonly monster: Model3D;
  private readonly hero: Model3D;
  /** The models that have stood on the road. */
  private readonly placed = new Set<Model3D>();

  /** `feet` gives the height at which the figures stand. The two floors are anchored at their middles. */
  constructor(
    private readonly sceneKey: string,
    private readonly slot: number,
    private readonly feet: Node,
    private readonly floor: Node,
    private readonly floorCopy: Node,
  ) {
    this.monster = makeModel(sceneKey);
    this.hero = makeModel(sceneKey);
    this.hero.rotate(0, 90, 0);
  }

  show(check: Cfg<'TrialOneCfg'> | null): void {
    const guard = check && monstersOf(check.monsterId)[0];
    const challenger = check && challengerOf(check);
    if (guard) this.monster.load(getModelByCardId(guard.cardId), this, this.onLoaded);
    if (challenger) this.hero.load(getModelByCardId(challenger.cardId), this, this.onLoaded);
    else this.hero.active = false;
  }

  /** The floor scrolls while the guard comes in from the right; then the hero comes from the left. */
  walkIn(isFirst: boolean): void {
    const { floor, floorCopy, hero, monster } = this;
    this.stop();
    if (isFirst) this.putFloors(-0.3);
    this.put(hero, -WALK_DISTANCE);
    this.put(monster, WALK_DISTANCE);
    this.walk(monster);
    tweens.to(floor, { x: -0.5 * floor.width }, WALK_MS);
    tweens.to(floorCopy, { x: 0.5 * floor.width }, WALK_MS);
    timers.once(WALK_MS + PAUSE_MS, this, () => {
      this.putFloors(0.5);
      this.walk(hero);
    });
  }

  /** After the stage has changed its size. */
  place(): void {
    for (const model of this.placed) this.put(model, 0);
  }

  destroy(): void {
    this.stop();
    this.monster.recoverToPool();
    this.hero.recoverToPool();
  }

  private onLoaded(model: Model3D): void {
    model.playAni(ModelAniName.Idle);
    if (this.placed.has(model)) return;
    this.placed.add(model);
    // Without a hero no entry follows, and the guard stands in its place at once.
    if (model === this.hero) this.put(model, -WALK_DISTANCE);
    else this.put(model, this.isHeroComing ? WALK_DISTANCE : 0);
    if (this.placed.size === 2) timers.frameOnce(FRAMES_BEFORE_ENTRY, this, this.announceEntry);
  }

  private get isHeroComing(): boolean {
    return this.hero.m_pModelId !== 0;
  }

  private announceEntry(): void {
    R.notifyView(EEvent.SuperAnimPass, { idx: this.slot, isFirst: true });
  }

  private targetOf(model: Model3D) {
    const inset = GameConst.isTall ? NARROW_INSET : 0;
    const { x, y } = this.feet.toStage(0, 0);
    const point = ComScene.cameraByKey(this.sceneKey).fromStage(x, y);
    return { ...point, x: model === this.hero ? HERO_X + inset : MONSTER_X - inset };
  }

  private put(model: Model3D, offset: number): void {
    const target = this.targetOf(model);
    model.stopMove();
    model.position = { ...target, x: target.x + offset };
  }

  private walk(model: Model3D): void {
    SoundUtils.play(SoundIds.Sound_2011);
    model.moveTo(this.targetOf(model), WALK_MS);
  }

  /** In stage widths; the copy follows on the right. */
  private putFloors(x: number): void {
    this.floor.x = x * this.floor.width;
    this.floorCopy.x = (x + 1) * this.floor.width;
  }

  private stop(): void {
    timers.clearAll(this);
    tweens.clearAll(this.floor);
    tweens.clearAll(this.floorCopy);
  }
}

function makeModel(sceneKey: string): Model3D {
  const model = Model3D.createPool(true);
  model.m_pModelId = 0;
  model.setRotation(FACING_LEFT);
  return ComScene.sceneByKey(sceneKey).root.addChild(model);
}
