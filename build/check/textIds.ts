import type { Problem } from './problem';
import type { Source } from './sources';

/** Text ids pass through tables, constants and parameters, so every plain number of their length counts as one. */
const LONG_NUMBER = /(?<![\w.#'"`/-])\d{7,8}(?![\w.'"`])/g;
/** A number, a quoted number or a constant that stands where a text id must. */
const USED_AS_TEXT = /(?:\bgetLan(?:FM)?\(\s*|\.lan = )'?(\d+|[A-Z][A-Z_\d]*)'?\s*[,);]/g;

/** Every text id in the client's code must have a text. `rowKeys` are other long ids that code may name: hero cards, props. */
export function checkTextIds(
  sources: readonly Source[],
  texts: ReadonlySet<number>,
  rowKeys: ReadonlySet<unknown>,
): Problem[] {
  return sources.flatMap(({ file, text }) => {
    const numberOf = (token: string) => Number(text.match(new RegExp(`const ${token} = (\\d+);`))?.[1] ?? token);
    const certain = [...text.matchAll(USED_AS_TEXT)].map(([, token]) => numberOf(token));
    const likely = (text.match(LONG_NUMBER) ?? []).map(Number).filter(id => !rowKeys.has(id));
    return [...new Set([...certain, ...likely])]
      .filter(id => id > 0 && !texts.has(id))
      .map(id => ({
        file,
        node: String(id),
        reason: 'no language has this text (write an amount as 1_000_000, and a message by its name in ProtoDef)',
      }));
  });
}
