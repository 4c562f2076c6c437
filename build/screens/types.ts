import { bundleOf, className, isKind, moduleOf, walk } from './owners';
import type { Screen } from './read';

/** The key under which code names a screen's nodes: its scene key, with the folder for parts. */
const nodesKey = (file: string): string => file.replace(/^app\//, '');

/** Writes the named nodes of every screen as types: `Nodes<'a__client/ServerList'>`. */
export function nodeTypes(screens: readonly Screen[], kinds: ReadonlySet<string>): string {
  const lines = screens.map(screen => `  '${nodesKey(screen.file)}': {${members(screen, kinds)}};`);
  return `import type * as Engine from '#engine';

interface Screens {
${lines.join('\n')}
}

/** The named nodes of a screen, which its view's class takes on: \`interface BuyTips extends Nodes<'tips/BuyTips'> {}\`. */
export type Nodes<Key extends keyof Screens> = Screens[Key];
`;
}

function members({ scene }: Screen, kinds: ReadonlySet<string>): string {
  const types = new Map<string, string>();
  for (const node of walk(scene)) {
    if (node !== scene && node.name) types.set(node.name, typeOf(node.type, kinds) ?? 'Engine.Node');
    for (const name in node.timelines) types.set(name, 'Engine.Timeline');
  }
  if (!types.size) return '';
  return `\n${[...types].map(([name, type]) => `    ${JSON.stringify(name)}: ${type};`).join('\n')}\n  `;
}

/** The type of a class that scenes name, or null when there is no such class. */
export function typeOf(type: string, kinds: ReadonlySet<string>): string | null {
  if (isKind(type)) return kinds.has(type) ? `Engine.${type}` : null;
  const module = moduleOf(type, bundleOf(type));
  return module && `import('${module}').${className(type)}`;
}
