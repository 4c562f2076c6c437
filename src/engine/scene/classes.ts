import type { Node } from '../tree/Node';
import type { Script } from '../tree/Script';

type NodeClass = new () => Node;
type AnyScript = new () => Script;

const nodes = new Map<string, NodeClass>();
const scripts = new Map<string, AnyScript>();
const sceneOf = new Map<unknown, string>();

/** The classes that scene files name. Several keys may mean one class. */
export const classes = {
  /** `scene` is the address from which instances of the class build themselves. */
  add(key: string, type: NodeClass, scene?: string): void {
    nodes.set(key, type);
    if (scene) sceneOf.set(type, scene);
  },

  addScript(key: string, type: AnyScript): void {
    scripts.set(key, type);
  },

  node: (key: string): NodeClass | undefined => nodes.get(key),
  script: (key: string): AnyScript | undefined => scripts.get(key),

  /** The scene of a class, or that of the nearest class it extends. */
  sceneOf(type: unknown): string | undefined {
    for (let t = type; t; t = Object.getPrototypeOf(t)) {
      const scene = sceneOf.get(t);
      if (scene) return scene;
    }
    return undefined;
  },
};
