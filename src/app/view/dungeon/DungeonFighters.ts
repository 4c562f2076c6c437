import { Model3D } from '#app/components/model/Model3D';
import { DungeonData } from '#app/data/DungeonData';
import { ComScene } from '#app/scene/ComScene';
import { ModelUtils } from '#app/utils/ModelUtils';
import { BattleBloodBar } from '#app/view/battle/blood/BattleBloodBar';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import type { Node, Point } from '#engine';
import { ModelAniName } from '#enums/model';
import { EDungeonValue, FULL } from '#enums/temple';
import type { RetainHero } from '#formats/messages/temple';

const CAMERA_SIZE = 6;
const MODEL_SCALE = 0.5;
/** Pixels from a model's feet up to its blood bar. */
const BAR_TO_MODEL_HEIGHT = 250;
const BAR_SCALE = 1.5;

/** One side of the temple: a model with its blood bar, or nothing. */
class Side {
  model: Model3D | null = null;
  bar: BattleBloodBar | null = null;

  constructor(
    private readonly sceneKey: string,
    private readonly box: Node,
    readonly anchor: Node,
    private readonly isMonster: boolean,
  ) {}

  /** The model is that of the unit's card; the bar shows the given values. */
  show(unit: RetainHero | null | undefined, values: (name: EDungeonValue) => number): void {
    const card = C.HeroCfg[unit?.cardId ?? 0];
    if (!card) {
      this.remove();
      return;
    }
    this.model ??= ComScene.sceneByKey(this.sceneKey).root.addChild(Model3D.createPool(true));
    if (this.model.m_pModelId !== card.model || !this.model.urlPath) this.model.load(card.model, null, null, false);
    this.model.setRotation({ x: 0, y: 0.46, z: 0, w: this.isMonster ? -0.92 : 0.92 });
    this.model.setScale(MODEL_SCALE);
    this.model.playAni(ModelAniName.Idle);
    this.model.addShadow();

    this.bar ??= this.box.addChild(new BattleBloodBar());
    this.bar.isFoe = this.isMonster;
    this.bar.setScale(BAR_SCALE);
    this.bar.setLv(values(EDungeonValue.Level));
    this.bar.setHpPower(
      FULL,
      Math.min(FULL, values(EDungeonValue.Hp)),
      FULL,
      Math.min(FULL, values(EDungeonValue.Energy)),
    );
    this.bar.setTeamType(C.HeroBaseCfg[card.heroId]?.team ?? 0);
    this.place();
  }

  place(): void {
    const { x, y } = this.anchor.toStage(0, 0);
    if (this.model) this.model.position = ComScene.cameraByKey(this.sceneKey).fromStage(x, y);
    this.bar?.moveTo(this.anchor.x, this.anchor.y - BAR_TO_MODEL_HEIGHT);
  }

  remove(): void {
    this.model?.recoverToPool();
    this.bar?.destroy();
    this.model = this.bar = null;
  }
}

/** The fighting hero and the first monster of the level, facing each other in the temple's 3D scene. */
export class DungeonFighters {
  private readonly sceneKey = ComScene.freeKey(ComScene.KeyDungeon);
  private readonly hero: Side;
  private readonly monster: Side;

  /** The two anchors mark where the feet stand. They and `box` share their origin. */
  constructor(box: Node, heroAnchor: Node, monsterAnchor: Node) {
    ComScene.openScene(box, this.sceneKey);
    this.hero = new Side(this.sceneKey, box, heroAnchor, false);
    this.monster = new Side(this.sceneKey, box, monsterAnchor, true);
  }

  showHero(): void {
    const unit = DungeonData.getCurHeroInfo();
    this.hero.show(unit, name => unit![name]);
  }

  showBoth(): void {
    this.showHero();
    this.monster.show(DungeonData.getOnStageMonsters()[0], DungeonData.getMosterValue);
  }

  /** After the screen has moved or changed its size. */
  place(): void {
    ComScene.setDesignHeight(CAMERA_SIZE, this.sceneKey);
    this.hero.place();
    this.monster.place();
  }

  /** On the stage, a little below the monster's head. */
  get poisonTarget(): Point {
    const { model, anchor } = this.monster;
    if (!model?.sprite) return anchor.toStage(0, 0);
    const { x, y } = model.getHead2dPos(ComScene.cameraByKey(this.sceneKey));
    return { x, y: y + 100 };
  }

  /** Plays the monster's death, and returns how many milliseconds to wait for it: 0 when there is nothing to play. */
  killMonster(): number {
    const { model, bar } = this.monster;
    if (!model?.anima) {
      if (model?.sprite) sayError('当前怪物模型上未找到动画组件');
      return 0;
    }
    model.playDie();
    bar?.setHpPower(FULL, 0, FULL, 0);
    return ModelUtils.aniDuration(model.anima, ModelAniName.Skill);
  }

  removeBoth(): void {
    this.hero.remove();
    this.monster.remove();
  }

  destroy(): void {
    this.removeBoth();
    ComScene.removeScene(this.sceneKey);
  }
}
