import type { SceneNode } from '#formats/scene';
import { bundleOf, isKind, moduleOf, walk } from '../screens/owners';
import type { Screen } from '../screens/read';
import { classesOf } from '../screens/register';
import { type Problem, problem } from './problem';

/** The names that screens may refer to. Null skips that check. */
export interface Known {
  /** The engine's node classes. */
  kinds: ReadonlySet<string>;
  /** Addresses of drawn pictures. */
  pictures: ReadonlySet<string> | null;
  /** Ids of language texts. */
  texts: ReadonlySet<number> | null;
}

/** Everything that a screen names must exist: classes, scripts, pictures, texts. */
export function checkNames(screens: readonly Screen[], known: Known): Problem[] {
  const problems: Problem[] = [];
  for (const screen of screens) {
    const owner = bundleOf(screen.scene.type);
    const exists = (path: string) => moduleOf(path, owner === 'launcher' ? owner : bundleOf(path)) !== null;
    for (const node of walk(screen.scene)) {
      const complain = (reason: string) => problems.push(problem(screen, node, reason));
      for (const type of classesOf(node)) {
        if (isKind(type) ? !known.kinds.has(type) : !exists(type)) complain(`there is no class ${type}`);
      }
      for (const { type } of node.scripts ?? []) if (!exists(type)) complain(`there is no script ${type}`);
      for (const { props } of [node, ...(node.scripts ?? [])]) {
        const text = props?.lan;
        if (typeof text === 'number' && known.texts?.has(text) === false) complain(`no language has the text ${text}`);
      }
      for (const picture of picturesOf(node))
        if (known.pictures?.has(picture) === false) complain(`nobody draws ${picture}`);
      for (const [name, { tracks }] of Object.entries(node.timelines ?? {}))
        for (const moved of tracks.map(track => track.node))
          if (moved && !namesBelow(node).has(moved))
            complain(`the timeline ${name} moves ${moved}, which is not below it`);
    }
  }
  return problems;
}

const PICTURE = /^(?:pack|res)\/.*\.(?:png|jpg)$/;

/** The picture of an image, and those that components have as properties. */
const picturesOf = ({ props = {} }: SceneNode): string[] =>
  Object.entries(props).flatMap(([name, value]) =>
    typeof value === 'string' && (name === 'src' || PICTURE.test(value)) ? [value] : [],
  );

const namesBelow = (node: SceneNode): Set<string | undefined> => new Set([...walk(node)].map(({ name }) => name));
