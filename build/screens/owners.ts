import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { SceneNode } from '#formats/scene';

/** The program's three bundles, in the order in which they load. */
export type Bundle = 'launcher' | 'core' | 'views';

/** The bundle that holds a class, by the path under which scenes name it. */
export function bundleOf(path: string): Bundle {
  if (path.startsWith('client/')) return 'launcher';
  return /^(core|app\/(components|config))\//.test(path) ? 'core' : 'views';
}

/** Engine classes have a bare name, game classes are named by their path. */
export const isKind = (type: string): boolean => !type.includes('/');

export const className = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

/**
 * The import path of a class, or null when it has no module. The launcher has its own, smaller versions of some
 * classes, under the same names.
 */
export function moduleOf(path: string, bundle: Bundle, src = 'src'): string | null {
  const places = bundle === 'launcher' ? [`client/${path}`, path] : [path];
  const found = places.find(place => existsSync(join(src, `${place}.ts`)));
  return found ? `#${found}` : null;
}

/** A node and all its descendants, the root first. */
export function* walk(node: SceneNode): Generator<SceneNode> {
  yield node;
  for (const child of node.children ?? []) yield* walk(child);
}
