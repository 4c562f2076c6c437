import { mergeDefaults } from '#formats/folder';
import { texts } from '../textIds';

/** Texts that client code and screens know by their ids: the default export of every file in this folder. */
const KNOWN = mergeDefaults<string>('text', import.meta.glob('./*.ts', { eager: true }));

for (const [id, text] of Object.entries(KNOWN)) texts.set(Number(id), text);

export { texts };
