/**
 * A scene file: the tree of one screen, component or prefab. It is made by the build from `screens/` and
 * read by the client as JSON.
 */
export interface SceneNode {
  /** An engine class ("Label"), or the path of a component class ("app/components/ItemIcon"). */
  type: string;
  /** Named nodes become fields of the root. Of equal names the last wins. */
  name?: string;
  /** Set on the node in this order. */
  props?: Record<string, SceneValue>;
  scripts?: SceneScript[];
  children?: SceneNode[];
  /** Movements of nodes below this one, by name ("ani1"). */
  timelines?: Record<string, SceneTimeline>;
}

export type SceneValue =
  string | number | boolean | null | readonly SceneValue[] | { readonly [key: string]: SceneValue };

export interface SceneScript {
  /** The path of the script's class ("script/ScaleClick"). */
  type: string;
  props?: Record<string, SceneValue>;
}

export interface SceneTimeline {
  /** Milliseconds of one pass. */
  length: number;
  loop?: boolean;
  tracks: SceneTrack[];
}

export interface SceneTrack {
  /** The name of the node that moves; the empty text is the timeline's own node. */
  node: string;
  property: string;
  /** Time, value, and the name of the easing that leads to the value ("quad.out"). */
  keys: [ms: number, value: number | string | boolean, ease?: string][];
}

/** The address of a screen's scene. */
export const appScene = (key: string): string => `res/skins/app/${key}.scene`;
/** The address of a component's scene. */
export const componentScene = (key: string): string => `res/skins/a__components/${key}.scene`;
/** The address of a prefab: a part that several scenes share, and that code can instantiate. */
export const prefabScene = (key: string): string => `prefab/${key}.prefab`;

/** Many scenes in one file, by address, so that their components can be built synchronously. */
export type ScenePack = Record<string, SceneNode>;
/** The scenes of the game, loaded with its code. */
export const SCENE_PACK = 'res/skins/scenes.json';
/** Those of the start screens: the launcher loads only these. */
export const LAUNCH_PACK = 'res/skins/launch.json';
