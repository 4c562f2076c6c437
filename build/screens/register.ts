import type { SceneNode } from '#formats/scene';
import { type Bundle, bundleOf, className, isKind, moduleOf, walk } from './owners';
import type { Screen } from './read';

/** A class that scenes name, and the bundle that must register it. */
interface Named {
  nodes: Set<string>;
  scripts: Set<string>;
}

/** Generates, for each bundle, the module that registers the classes which scenes name. */
export function registrations(screens: readonly Screen[], kinds: ReadonlySet<string>): Record<Bundle, string> {
  const named = nameClasses(screens);
  const scenes = scenesOfClasses(screens);
  const write = (bundle: Bundle) => writeModule(bundle, named[bundle], scenes, kinds);
  return { launcher: write('launcher'), core: write('core'), views: write('views') };
}

function writeModule(bundle: Bundle, named: Named, scenes: Map<string, string>, kinds: ReadonlySet<string>): string {
  const imports: string[] = [];
  const calls: string[] = [];
  const add = (method: string, path: string, scene?: string) => {
    const module = moduleOf(path, bundle);
    if (!module) return;
    const local = `C${imports.length}`;
    imports.push(`import { ${className(path)} as ${local} } from '${module}';`);
    calls.push(`classes.${method}('${path}', ${local}${scene ? `, '${scene}'` : ''});`);
  };
  const nodes = [...named.nodes].sort();
  const engine = nodes.filter(type => isKind(type) && kinds.has(type));
  for (const kind of engine) calls.push(`classes.add('${kind}', ${kind});`);
  for (const path of nodes) if (!isKind(path)) add('add', path, scenes.get(path));
  for (const path of [...named.scripts].sort()) add('addScript', path);
  imports.unshift(`import { ${['classes', ...engine].join(', ')} } from '#engine';`);
  return `${imports.join('\n')}\n\n${calls.join('\n')}\n`;
}

function nameClasses(screens: readonly Screen[]): Record<Bundle, Named> {
  const none = (): Named => ({ nodes: new Set(), scripts: new Set() });
  const named: Record<Bundle, Named> = { launcher: none(), core: none(), views: none() };
  for (const { scene } of screens) {
    // The launcher registers every class of its own scenes. Other classes are registered by their own bundle.
    const launcher = bundleOf(scene.type) === 'launcher';
    const place = (type: string): Named => named[launcher ? 'launcher' : isKind(type) ? 'core' : bundleOf(type)];
    for (const node of walk(scene)) {
      for (const type of classesOf(node)) place(type).nodes.add(type);
      for (const script of node.scripts ?? []) place(script.type).scripts.add(script.type);
    }
  }
  for (const type of named.launcher.nodes) named.core.nodes.delete(type);
  return named;
}

/** The class of a node, and that of its cells. */
export function classesOf({ type, props }: SceneNode): string[] {
  return typeof props?.cell === 'string' ? [type, props.cell] : [type];
}

/** The scene that each class builds itself from. One with several is made from the scene that opens. */
function scenesOfClasses(screens: readonly Screen[]): Map<string, string> {
  const scenes = new Map<string, string>();
  const shared = new Set<string>();
  for (const { scene, address } of screens) {
    if (scenes.has(scene.type)) shared.add(scene.type);
    scenes.set(scene.type, address);
  }
  for (const type of shared) scenes.delete(type);
  return scenes;
}
