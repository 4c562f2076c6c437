import { Base3dModel } from '#app/components/model/Base3dModel';
import { Model3D } from '#app/components/model/Model3D';
import { MemoryMgr } from '#app/manager/MemoryMgr';
import { ComScene } from '#app/scene/ComScene';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import type { Node3D } from '#engine/three';
import { ModelAniName } from '#enums/model';
import type { Nodes } from '#generated/nodes';

export interface TestView extends Nodes<'test/TestMenu'> {}

const KEY = ComScene.KeyTowerMain;
const HEIGHT = 13;
const AT_ONCE = 10;
const MIDDLE = { x: 375, y: 600 };
const SPREAD = 150;

/** A stress test with any number of models and effects. */
export class TestView extends AView {
  override $viewName = 'TestView';
  private readonly models: Base3dModel[] = [];
  private readonly effects: Base3dModel[] = [];
  private nextModel = 0;
  private nextEffect = 0;

  protected override onCreate(): void {
    ComScene.openScene(this.box_scene, KEY);
    ComScene.cameraByKey(KEY).verticalSize = HEIGHT;
    this.btn_addModel.on('click', this, this.addModels);
    this.btn_addEffect.on('click', this, this.addEffect);
    this.btn_removeModel.on('click', this, () => this.remove(this.models));
    this.btn_removeEffect.on('click', this, () => this.remove(this.effects));
    this.btn_resetModel.on('click', this, () => {
      this.nextModel = 0;
    });
    this.btn_resetEffect.on('click', this, () => {
      this.nextEffect = 0;
    });
  }

  private addModels(): void {
    const ids = rowsOf(C.ModeCfg).map(({ id }) => id);
    for (let i = 0; i < AT_ONCE && ids.length; i++) {
      const model = Model3D.createPool();
      this.place(model);
      model.playAni(ModelAniName.Idle);
      model.load(ids[this.nextModel++ % ids.length]);
      this.models.push(model);
    }
  }

  private addEffect(): void {
    const effects = rowsOf(C.SkilleffectCfg).filter(({ scripttype }) => !scripttype);
    if (!effects.length) return;
    const effect = Base3dModel.createByPool(PathMgr.get3DBattleEff(effects[this.nextEffect++ % effects.length].source));
    this.place(effect);
    this.effects.push(effect);
  }

  private place(node: Node3D): void {
    const { root, camera } = ComScene.sceneByKey(KEY);
    const near = (middle: number) => middle + AUtils.random(-SPREAD, SPREAD);
    root.addChild(node);
    node.position = camera.fromStage(near(MIDDLE.x), near(MIDDLE.y));
  }

  /** The oldest go first. */
  private remove(from: Base3dModel[]): void {
    for (const one of from.splice(0, AT_ONCE)) one.recoverToPool();
    MemoryMgr.destroyUnusedModel3d();
  }

  protected override doDestroy(): void {
    for (const one of [...this.models, ...this.effects]) one.recoverToPool();
    ComScene.removeScene(KEY);
  }
}
