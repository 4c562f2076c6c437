import { Node, type Stage } from '#engine';

const LAYERS = ['map', 'menu', 'popUp', 'top', 'guide'] as const;

/** The five layers of the screen, each above the ones before it. */
export class App {
  static readonly ins = new App();

  root!: Stage;
  mapLayer!: Node;
  /** The main menu and the top bar. */
  menuLayer!: Node;
  /** Popped views and their mask. */
  popLayer!: Node;
  /** What covers the views: toasts, the chat button, the guide, the loading screen. */
  topLayer!: Node;
  guideLayer!: Node;

  get stage(): Stage {
    return this.root;
  }

  /** Builds the layers, once. */
  startup(root: Stage): void {
    if (this.root) return;
    this.root = root;
    [this.mapLayer, this.menuLayer, this.popLayer, this.topLayer, this.guideLayer] = LAYERS.map(name => {
      const layer = new Node();
      layer.name = name;
      layer.left = layer.right = layer.top = layer.bottom = 0;
      return root.addChild(layer);
    });
  }

  get layers(): Node[] {
    return [this.mapLayer, this.menuLayer, this.popLayer, this.topLayer, this.guideLayer];
  }

  removeAll(): void {
    for (const layer of this.layers) layer.removeChildren();
  }
}
