import type { Problem } from './problem';
import type { Source } from './sources';

/** What a class contains, and the list that must name it. */
const LISTS: readonly (readonly [mark: RegExp, file: string, list: string])[] = [
  [/^export class (\w+Model) [\s\S]*?^ {2}static register\(\)/m, 'models.ts', 'MODELS'],
  [/^export class (\w+) extends Ctrl /m, 'controllers.ts', 'CONTROLLERS'],
];

/** A model or controller that its list in `src/app/session` leaves out never registers, and nothing else says so. */
export function checkSession(features: readonly Source[], lists: readonly Source[]): Problem[] {
  return LISTS.flatMap(([mark, file, list]) => {
    const { text = '' } = lists.find(source => source.file.endsWith(file)) ?? {};
    const listed = new Set(text.replaceAll(/^import .*$/gm, '').match(/\w+/g));
    return features.flatMap(feature => {
      const name = feature.text.match(mark)?.[1];
      if (!name || listed.has(name)) return [];
      return [{ file: feature.file, node: name, reason: `add it to ${list} in src/app/session/${file}` }];
    });
  });
}
