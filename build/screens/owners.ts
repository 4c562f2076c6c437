import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { SceneNode } from '#formats/scene';

/** The program's three bundles, in the order in which they load. */
export type Bundle = 'launcher' | 'core' | 'views';

/** The bundle that holds a class, by the path under which scenes name it. */
export function bundleOf(path: string): Bundle {
  if (path.startsWith('client/')) return 'launcher';
  return /^(core|script|app\/(components|config))\//.test(path) ? 'core' : 'views';
}

/** Kinds of the platform layer have a bare name, everything else is named by its path. */
export const isKind = (type: string): boolean => !type.includes('/');

export const className = (path: string): string => path.slice(path.lastIndexOf('/') + 1);

/**
 * The module of a class, as the sources import it, or null when there is none. The launcher has its own,
 * smaller copies of some classes, under the same names.
 */
export function moduleOf(path: string, bundle: Bundle, src = 'src'): string | null {
  const places = bundle === 'launcher' ? [`client/${path}`, path] : [path];
  const found = places.find(place => existsSync(join(src, `${place}.ts`)));
  return found ? `#${found}` : null;
}

/** A node with all below it, the root first. */
export function* walk(node: SceneNode): Generator<SceneNode> {
  yield node;
  for (const child of node.children ?? []) yield* walk(child);
}
