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
  return screens.flatMap(screen => {
    const owner = bundleOf(screen.scene.type);
    const exists = (path: string) => moduleOf(path, owner === 'launcher' ? owner : bundleOf(path)) !== null;
    const reasonsOf = (node: SceneNode) => [...missingNames(node, known, exists)];
    return [...walk(screen.scene)].flatMap(node => reasonsOf(node).map(reason => problem(screen, node, reason)));
  });
}

function* missingNames(node: SceneNode, known: Known, exists: (path: string) => boolean): Generator<string> {
  const { scripts = [], timelines = {} } = node;
  for (const type of classesOf(node))
    if (isKind(type) ? !known.kinds.has(type) : !exists(type)) yield `there is no class ${type}`;
  for (const { type } of scripts) if (!exists(type)) yield `there is no script ${type}`;
  for (const { props } of [node, ...scripts])
    if (typeof props?.lan === 'number' && known.texts?.has(props.lan) === false)
      yield `no language has the text ${props.lan}`;
  for (const picture of picturesOf(node)) if (known.pictures?.has(picture) === false) yield `nobody draws ${picture}`;
  for (const [name, { tracks }] of Object.entries(timelines))
    for (const { node: moved } of tracks)
      if (moved && !namesBelow(node).has(moved)) yield `the timeline ${name} moves ${moved}, which is not below it`;
}

const PICTURE = /^(?:pack|res)\/.*\.(?:png|jpg)$/;

/** The picture of an image, and those that components have as properties. */
const picturesOf = ({ props = {} }: SceneNode): string[] =>
  Object.entries(props).flatMap(([name, value]) =>
    typeof value === 'string' && (name === 'src' || PICTURE.test(value)) ? [value] : [],
  );

const namesBelow = (node: SceneNode): Set<string | undefined> => new Set([...walk(node)].map(({ name }) => name));
