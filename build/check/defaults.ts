import type { Problem } from './problem';
import type { Source } from './sources';

const DECLARED = /^(?:export )?const (\w+)(?:: (?:Feature|Seeds) = | = messages\()/m;

/** A feature, seeds or messages in a file without a default export would be left out of the server in silence. */
export function checkDefaultExports(sources: readonly Source[]): Problem[] {
  return sources.flatMap(({ file, text }) => {
    const name = text.match(DECLARED)?.[1];
    if (!name || /^export default /m.test(text)) return [];
    return [{ file, node: name, reason: `the server finds it only as the default export: export default ${name};` }];
  });
}
