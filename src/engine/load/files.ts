import type { SceneNode } from '#formats/scene';

/** Files by their plain address. Every load answers exactly once, never inside the call; failure answers null. */
export const files = {
  /** A scene that is in memory. */
  scene(_address: string): SceneNode | null {
    return null;
  },
  loadScene(_address: string, _owner: object, _done: (scene: SceneNode | null) => void): void {},
};
