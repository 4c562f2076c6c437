import { classes, type Node, View } from '#engine';
import type { SceneNode } from '#formats/scene';
import type { Sample } from '../../screens/kit/sample';
import { fill } from './fill';

/** Whether a scene is a component with a size of its own. All other scenes fill the stage. */
export const isPart = (scene: SceneNode): boolean => scene.props?.width !== undefined;

/** Opens a screen with its sample data. */
export function show(scene: SceneNode, sample: Sample, layer: Node): View {
  const view = new (classes.node(scene.type) ?? View)() as View;
  view.createView(scene);
  if (!isPart(scene)) view.resize(layer.width, layer.height);
  // As in the game, where data comes before the screen.
  fill(view, sample);
  return layer.addChild(view);
}
