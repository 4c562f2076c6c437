import * as engine from '#engine';
import type { SceneNode } from '#formats/scene';

const { classes, Node, Script, View } = engine;

/** What is known of a screen before any program runs: its scene, under the class that it names. */
export interface Look {
  scene: SceneNode;
}

/**
 * Makes everything known that scenes name: the platform layer's kinds as they are, the game's classes as
 * plain views that have a look and no behaviour. So screens can be seen and measured without the game.
 */
export function usePlainClasses(looks: readonly Look[]): void {
  for (const [name, value] of Object.entries(engine)) {
    if (typeof value === 'function' && (value === Node || value.prototype instanceof Node)) {
      classes.add(name, value as new () => engine.Node);
    }
  }
  for (const { scene } of looks) if (scene.type.includes('/')) classes.add(scene.type, plainView(scene));
  for (const { scene } of looks) plainScripts(scene);
}

function plainView(scene: SceneNode): new () => engine.View {
  return class extends View {
    #made = false;

    override build(): this {
      if (!this.#made) {
        this.#made = true;
        this.createView(scene);
      }
      return this;
    }
  };
}

function plainScripts({ scripts = [], children = [] }: SceneNode): void {
  for (const { type } of scripts) classes.addScript(type, class extends Script {});
  for (const child of children) plainScripts(child);
}
