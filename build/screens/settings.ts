import type { SceneNode, SceneValue } from '#formats/scene';
import { walk } from './owners';
import type { Screen } from './read';
import { typeOf } from './types';

/** Properties that the scene builder handles itself; no class declares them. */
const OWN = new Set(['anchorX', 'anchorY']);
/** A string that may be a union member ("center") is checked per value; other values once per type. */
const WORD = /^[a-z]+$/i;

interface Setting {
  name: string;
  value: string;
  where: string;
}

/**
 * Generates a plain assignment for every property that scenes set. The module is never run: compiling it reports
 * misspelt properties and wrong values.
 */
export function settings(screens: readonly Screen[], kinds: ReadonlySet<string>): string {
  const types = new Map<string, Map<string, Setting>>();
  const note = (named: string, props: SceneNode['props'], where: string) => {
    const type = typeOf(named, kinds);
    if (!type) return;
    for (const [name, value] of Object.entries(props ?? {})) {
      if (OWN.has(name)) continue;
      const kind = `${name}:${typeof value === 'string' && WORD.test(value) ? value : typeof value}`;
      const known = types.get(type) ?? new Map<string, Setting>();
      types.set(type, known);
      if (!known.has(kind)) known.set(kind, { name, value: JSON.stringify(value as SceneValue), where });
    }
  };
  for (const { scene, file } of screens) {
    for (const node of walk(scene)) {
      note(node.type, node.props, file);
      for (const script of node.scripts ?? []) note(script.type, script.props, file);
    }
  }
  const all = [...types];
  const parameters = all.map(([type], i) => `  n${i}: ${type},`).join('\n');
  const lines = all.flatMap(([, known], i) =>
    [...known.values()].map(({ name, value, where }) => `  n${i}.${name} = ${value}; // screens/${where}.ts`),
  );
  return `import type * as Engine from '#engine';\n\nexport function set(\n${parameters}\n): void {\n${lines.join('\n')}\n}\n`;
}
