/** Texts of the sample world get ids above all that client code names. */
const FIRST = 100_000_000;

const own = new Map<string, number>();

/** The id of a text; the same text has the same. */
export function textId(text: string): number {
  const id = own.get(text) ?? FIRST + own.size;
  own.set(text, id);
  return id;
}

export const ownTexts = (): [number, string][] => [...own].map(([text, id]) => [id, text]);
