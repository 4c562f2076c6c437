import { mergeDefaults } from '#formats/folder';

/** Texts that client code and screens know by their ids: the default export of every file in this folder. */
const KNOWN = mergeDefaults<string>('text', import.meta.glob('./*.ts', { eager: true }));

/** Texts of sample rows get ids from here on, above all ids that code uses. */
const FIRST = 100_000_000;

/** The texts of the game by id. */
export const texts = new Map<number, string>();
const ids = new Map<string, number>();

for (const [id, text] of Object.entries(KNOWN)) texts.set(Number(id), text);

/** The id of a sample row's text. Equal texts share one id. */
export function textId(text: string): number {
  const id = ids.get(text) ?? FIRST + ids.size;
  ids.set(text, id);
  texts.set(id, text);
  return id;
}
