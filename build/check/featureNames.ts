import type { Problem } from './problem';
import type { Source } from './sources';

const EXPORTED = /^export (?:class|const) ([A-Z]\w*(?:Data|Model|Ctrl|Mgr))\b/gm;
/** The files that the start-up collects: those directly in these folders. */
const COLLECTED = /^src.app.(?:data|model|controllers|manager|utils).\w+\.ts$/;

/** The client finds stores, models and controllers by name: of two with one name it would register or clear only one. */
export function checkFeatureNames(sources: readonly Source[]): Problem[] {
  const owners = new Map<string, string>();
  const problems: Problem[] = [];
  for (const { file, text } of sources.filter(({ file }) => COLLECTED.test(file)))
    for (const [, name] of text.matchAll(EXPORTED)) {
      if (owners.has(name)) problems.push({ file, node: name, reason: `${owners.get(name)} has this name, too` });
      owners.set(name, file);
    }
  return problems;
}
