import * as engine from '#engine';
import type { SceneNode, ScenePack } from '#formats/scene';

const { classes, files, Node, Script, View } = engine;

/**
 * Registers the engine's classes, and a plain view for every other unregistered class that the scenes name. So screens
 * can be drawn and measured without the game.
 */
export function usePlainClasses(scenes: ScenePack): void {
  for (const [name, value] of Object.entries(engine)) {
    if (typeof value === 'function' && (value === Node || value.prototype instanceof Node)) {
      classes.add(name, value as new () => engine.Node);
    }
  }
  files.addScenes(scenes);
  for (const [address, scene] of Object.entries(scenes))
    if (!classes.node(scene.type)) classes.add(scene.type, class extends View {}, address);
  for (const scene of Object.values(scenes)) plainParts(scene);
}

function plainParts({ type, scripts = [], children = [] }: SceneNode): void {
  if (!classes.node(type)) classes.add(type, class extends View {});
  for (const { type } of scripts) if (!classes.script(type)) classes.addScript(type, class extends Script {});
  for (const child of children) plainParts(child);
}
