import type { SceneNode } from '#formats/scene';
import type { Method } from '../base/Handler';
import { call } from '../base/Handler';
import { log } from '../base/log';
import { files } from '../load/files';
import { classes } from './classes';
import { View } from './View';

/**
 * Loads a scene and builds its view. Calls back once, never inside the call: with the view, or with null if the scene
 * could not be loaded or built.
 */
export function openScene(address: string, owner: object, done: (view: View | null) => void): void {
  files.loadScene(address, owner, (scene: SceneNode | null) => {
    call(done as Method, owner, [scene && makeView(address, scene)]);
  });
}

function makeView(address: string, scene: SceneNode): View | null {
  try {
    const type = classes.node(scene.type) ?? View;
    const view = new type();
    if (!(view instanceof View)) throw new TypeError('the root of a scene must be a view');
    view.createView(scene);
    return view;
  } catch (reason) {
    log.error('a scene could not be built', address, scene.type, reason);
    return null;
  }
}
