import type { Node, Stage } from '#engine';
import { _R } from './observer/_R';

/** The launcher's five layers as the game uses them, and the main menu. */
export class AApp {
  static readonly ins = new AApp();

  root!: Stage;
  mapLayer!: Node;
  menuLayer!: Node;
  popLayer!: Node;
  topLayer!: Node;
  guideLayer!: Node;
  /** The main menu view, while there is one. */
  menu: Node | null = null;

  get stage(): Stage {
    return this.root;
  }

  registerView(): this {
    const { root, mapLayer, menuLayer, popLayer, topLayer, guideLayer } = _R.app;
    return Object.assign(this, { root, mapLayer, menuLayer, popLayer, topLayer, guideLayer });
  }

  /**
   * Turns input on the pop-up and top layers on or off. It has no owner: an animation turns it off, and what the player
   * must tap next turns it on, such as the result or a question.
   */
  setLayerInput(on: boolean): void {
    this.popLayer.mouseEnabled = this.topLayer.mouseEnabled = on ? null : false;
  }

  /** Destroys everything that stands in the layers, with the scripts on the layers themselves. */
  removeAll(): void {
    for (const layer of _R.app.layers) {
      layer.destroyChildren();
      for (const script of [...layer.scripts]) layer.removeScript(script);
    }
  }
}
