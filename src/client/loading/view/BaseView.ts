import { _R } from '#core/observer/_R';
import { View } from '#engine';
import type { SceneNode } from '#formats/scene';

/** A screen of the launcher, above everything else. Its scene is in memory before the first one opens. */
export abstract class BaseView extends View {
  /** True once its nodes are built. */
  _created = false;

  /** Makes the screen and opens it. */
  static show<T extends BaseView>(this: new () => T): T {
    const view = new this();
    view.doOpen();
    return view;
  }

  override createView(scene: SceneNode): void {
    super.createView(scene);
    this._created = true;
    this.onCreate();
  }

  onCreate(): void {}

  /** Shows the screen on top, also when it is open already. */
  doOpen(): void {
    _R.app.topLayer.addChild(this);
  }

  /** Stays as large as the stage. */
  protected fillStage(): void {
    this.left = this.right = this.top = this.bottom = 0;
  }
}
