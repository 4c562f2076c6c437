import { ComScene } from '#app/scene/ComScene';
import { ModelUtils } from '#app/utils/ModelUtils';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { DESIGN, Image, type Node, type Point, type Pointer, Script, timers } from '#engine';
import { idle } from '#engine/input/near';
import type { Node3D, Point3 } from '#engine/three';
import { ModelAniName } from '#enums/model';
import { Base3dModel } from './Base3dModel';
import { Model3D } from './Model3D';

type Quaternion = Node3D['quaternion'];

export interface ShowOptions {
  /** What frames the figure on the screen. */
  node: Node;
  /** Where its feet stand on the stage. */
  point: Point;
  /** Where its shadow lies, if not at its feet. */
  shadowPoint?: Point;
  /** Each kind of screen has a key of its own. */
  sceneKey?: string;
  rotate?: Quaternion;
  /** After each load. */
  cb?: (model: Model3D) => void;
  cbObj?: unknown;
  canVoice?: boolean;
  /** Whether a finger may turn it. */
  canRotate?: boolean;
  /** Whether it keeps its size on a stage higher than the design, like what frames it. Others grow with the stage. */
  keepsSize?: boolean;
  /** Whether it begins with its skill. */
  rePlaySkill?: boolean;
}

/** The height of the stage in units of the scene, for figures in their own size. */
const SCENE_HEIGHT = 6.5;
const TURN: Quaternion = { x: 0, y: 0.13, z: 0, w: -0.99 };
/** How far above its feet a figure can be touched. */
const TOUCH_HEIGHT = 400;
/** So many pixels turn it half round. */
const HALF_TURN = 200;
/** A move longer than this between two events turns the figure, and is not a tap. */
const TAP_DISTANCE = Math.sqrt(300);

/** Shows one hero on a screen: dragging turns it, a tap plays its skill. */
export class SShowModel extends Script {
  model: Model3D | null = null;
  /** Whether a shadow lies below it. */
  isShadow = true;

  /** Of its 3D scene. */
  sceneKey = '';

  private options!: ShowOptions;
  private size = 1;
  private _canVoice = true;
  private imgShadow: Image | null = null;
  private eff: Base3dModel | null = null;
  private startX = 0;
  private isClick = false;

  init(options: ShowOptions): void {
    // It listens on the whole screen, for the figure alone.
    idle.set(this, () => true);
    this.options = options;
    this.sceneKey = ComScene.freeKey(options.sceneKey ?? ComScene.KeySShowModel);
    this._canVoice = options.canVoice ?? true;
    ComScene.openScene(options.node, this.sceneKey);
    this.setRotate(options.canRotate ?? true);
  }

  /** Shows a row of the table of models. The scale of the first one stays. */
  showModel(id: number, scale = 1): void {
    if (!this.model) {
      this.model = Model3D.createPool(true);
      ComScene.sceneByKey(this.sceneKey).root.addChild(this.model);
      this.setPos(this.options.point, scale);
    }
    this.model.isPlayVoice = this._canVoice;
    this.model.load(id, this, this.onLoaded);
    this.model.setRotation(this.options.rotate ?? TURN);
  }

  private onLoaded(model: Model3D): void {
    if (this.isShadow) this.imgShadow ??= this.makeShadow();
    this.placeShadow();
    if (this.options.rePlaySkill ?? true) model.rePlaySkill();
    this.options.cb?.call(this.options.cbObj, model);
  }

  private makeShadow(): Image {
    const shadow = this.options.node.addChildAt(new Image(PathMgr.getRes('hero/hero_model_shadow.png')), 0);
    shadow.on('resize', shadow, () => ATools.setAnchorCenter(shadow));
    ATools.setAnchorCenter(shadow);
    return shadow;
  }

  private placeShadow(): void {
    const { node, point, shadowPoint = point } = this.options;
    const { x, y } = node.fromStage(shadowPoint.x, shadowPoint.y);
    this.imgShadow?.moveTo(x, y);
  }

  removeShadow(): void {
    this.isShadow = false;
    this.imgShadow?.destroy();
    this.imgShadow = null;
  }

  /** Plays an effect where the figure stands. */
  show3DEff(name: string): void {
    const { model, eff } = this;
    if (!model) return;
    if (eff) {
      ModelUtils.findParticle(eff)?.restart();
      return;
    }
    this.eff = Base3dModel.createByPool(PathMgr.get3DBattleEff(name));
    this.eff.position = model.position;
    ComScene.sceneByKey(this.sceneKey).root.addChild(this.eff);
  }

  // --- The figure --------------------------------------------------------------------------

  /** Puts its feet at a point of the stage. */
  setPos(point: Point, scale = this.size): void {
    const { options, model } = this;
    options.point = point;
    this.size = scale;
    if (!model) return;
    const camera = ComScene.cameraByKey(this.sceneKey);
    const taller = options.keepsSize ? Math.max(1, R.app.stage.height / DESIGN.height) : 1;
    camera.verticalSize = (SCENE_HEIGHT * taller) / this.size;
    model.position = camera.fromStage(point.x, point.y);
    this.placeShadow();
  }
  rotate(degrees: Point3): void {
    if (this.model) this.model.rotation = degrees;
  }
  scale(size: Point3): void {
    if (this.model) this.model.scale = size;
  }
  setGray(gray = true): void {
    this.model?.setGray(gray);
  }
  setActive(active: boolean): void {
    if (this.model) this.model.active = active;
  }
  playSkill(): void {
    this.model?.playAni(ModelAniName.Skill);
  }
  isPlayVoice(on: boolean): void {
    this._canVoice = on;
    if (this.model) this.model.isPlayVoice = on;
  }

  override onEnable(): void {
    this.model?.playAni(ModelAniName.Idle);
  }

  override onDestroy(): void {
    this.stopTurning();
    timers.clearAll(this);
    this.eff?.recoverToPool();
    this.model?.recoverToPool();
    this.model = this.eff = null;
    ComScene.removeScene(this.sceneKey);
  }

  // --- The finger --------------------------------------------------------------------------

  /** Whether a finger may turn it. */
  setRotate(on: boolean): void {
    if (on) this.owner.on('down', this, this.onPress);
    else this.owner.off('down', this, this.onPress);
  }

  private onPress({ x, y }: Pointer): void {
    const feet = this.options.point.y;
    if (y <= feet - TOUCH_HEIGHT || y >= feet) return;
    this.startX = x;
    this.isClick = true;
    R.app.stage.on('move', this, this.onTurn);
    R.app.stage.on('up', this, this.onRelease);
    // The system may cancel the touch.
    R.app.stage.on('out', this, this.stopTurning);
  }

  private onTurn({ x }: Pointer): void {
    const moved = x - this.startX;
    this.startX = x;
    this.model?.rotate(0, (moved / HALF_TURN) * 180, 0);
    if (Math.abs(moved) > TAP_DISTANCE) this.isClick = false;
  }

  private onRelease(): void {
    this.stopTurning();
    // The same tap may have chosen another figure.
    if (this.isClick && this.model) timers.once(1, this, this.onTap, [this.model.m_pModelId]);
  }

  private onTap(id: number): void {
    if (this.model?.m_pModelId === id) this.model.playSkill();
  }

  private stopTurning(): void {
    R.app.stage.off('move', this, this.onTurn);
    R.app.stage.off('up', this, this.onRelease);
    R.app.stage.off('out', this, this.stopTurning);
  }
}
