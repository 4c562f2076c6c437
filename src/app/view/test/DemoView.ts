import { Model3D } from '#app/components/model/Model3D';
import { ComScene } from '#app/scene/ComScene';
import { AView } from '#core/base/AView';
import { setWindow } from '#core/common/log';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface DemoView extends Nodes<'test/DemoView'> {}

const KEY = 'DemoView';
const HEIGHT = 20;
const TURN = { x: 0, y: 0.13, z: 0, w: -0.99 };

/** Shows testers a model at a point of the screen, and a skeleton. */
export class DemoView extends AView {
  override $viewName = 'DemoView';

  protected override onCreate(): void {
    ComScene.openScene(this.box_scene, KEY);
    ComScene.cameraByKey(KEY).verticalSize = HEIGHT;
    this.btn_1.on('click', this, () => this.showModel(10, 200, 500));
    this.btn_2.on('click', this, () => this.showModel(18, 500, 500, 2));
    this.btn_3.on('click', this, this.showSkeleton);
  }

  private showModel(id: number, x: number, y: number, aside = 0): void {
    const { root, camera } = ComScene.sceneByKey(KEY);
    const model = root.addChild(Model3D.createPool(true));
    const at = camera.fromStage(x, y);
    model.position = { ...at, x: at.x + aside };
    model.setRotation(TURN);
    model.load(id, model, model.playShow);
  }

  private showSkeleton(): void {
    const { width, height } = R.app.stage;
    const skeleton = this.addChild(new Skeleton(PathMgr.getDragonbone('com/cctest', false)));
    skeleton.moveTo(width / 2, height / 2).play(0);
    setWindow('skeleton', skeleton);
  }

  protected override doDestroy(): void {
    ComScene.removeScene(KEY);
  }
}
