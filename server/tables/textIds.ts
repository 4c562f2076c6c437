/** Texts of sample rows get ids from here on, above all ids that code uses. */
const FIRST = 100_000_000;

/** The texts of the game by id. Those that code knows by their ids come from `texts/`. */
export const texts = new Map<number, string>();
const ids = new Map<string, number>();

/** The id of a sample row's text. Equal texts share one id. */
export function textId(text: string): number {
  const id = ids.get(text) ?? FIRST + ids.size;
  ids.set(text, id);
  texts.set(id, text);
  return id;
}
