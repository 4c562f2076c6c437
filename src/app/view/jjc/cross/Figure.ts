import { Model3D } from '#app/components/model/Model3D';
import { getModelId } from '#app/data/hero/cards';
import { ComScene } from '#app/scene/ComScene';
import { AComponent } from '#core/component/AComponent';
import type { Node } from '#engine';
import type { Athlete } from './showAthlete';

/** The design height of the stage in units of the scene. */
const SCENE_HEIGHT = 10;
const FACING = { x: 0, y: 0.13, z: 0, w: -0.99 };

/** Shows the 3D scene of a screen's figures. The screen ends it with `ComScene.removeScene`. */
export function openFigureScene(parent: Node, figures: readonly { sceneKey: string }[], key: string): void {
  ComScene.openScene(parent, key);
  ComScene.setDesignHeight(SCENE_HEIGHT, key);
  for (const figure of figures) figure.sceneKey = key;
}

/** Places the figures, which shrink with the page (`box_fixed`) on which they stand. */
export function placeFigures(figures: readonly { placeModel(): void }[], page: Node, key: string): void {
  ComScene.setDesignHeight(SCENE_HEIGHT / page.scaleY, key);
  for (const figure of figures) figure.placeModel();
}

/** A player as a standing hero. The model is in the screen's 3D scene, not below this node, so use `show` and `hide`. */
export abstract class Figure<Shown extends Athlete & { modelId: number }> extends AComponent {
  shown?: Shown;
  sceneKey = '';
  /** Where the model stands. */
  protected abstract readonly feet: Node;
  private model: Model3D | null = null;

  show(player: Shown): void {
    this.shown = player;
    this.visible = true;
    this.model ??= ComScene.sceneByKey(this.sceneKey).root.addChild(Model3D.createPool(true));
    this.model.isPlayVoice = false;
    this.model.active = true;
    this.model.load(getModelId(player.modelId));
    this.model.setRotation(FACING);
    this.placeModel();
  }

  hide(): void {
    this.shown = undefined;
    this.visible = false;
    if (this.model) this.model.active = false;
  }

  /** Needed again whenever the screen's layout has changed. */
  placeModel(): void {
    if (!this.model) return;
    const { x, y } = this.feet.toStage(0, 0);
    this.model.position = ComScene.cameraByKey(this.sceneKey).fromStage(x, y);
  }

  /** Before the scene is removed, which would destroy the model. */
  releaseModel(): void {
    this.model?.recoverToPool();
    this.model = null;
  }
}
