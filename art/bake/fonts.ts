import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawn, FAMILY, type Face } from '../draw/text';

export const FONTS = join(import.meta.dirname, '../fonts');
export const fontFile = (face: Face): string => join(FONTS, `${face}.otf`);
/** Beside each font stands the list of the characters it holds. */
export const lettersFile = (face: Face): string => join(FONTS, `${face}.txt`);
export const FACES = Object.keys(FAMILY) as Face[];

const held = new Map<Face, Set<string>>();
/** A character without a glyph would be baked as nothing, or as a box. */
export function checkLetters(): void {
  for (const face of FACES) {
    if (!held.has(face)) held.set(face, new Set(readFileSync(lettersFile(face), 'utf8')));
    const missing = [...drawn[face]].filter(letter => !held.get(face)!.has(letter));
    if (missing.length) {
      throw new Error(
        `art/fonts/${face}.otf lacks "${missing.join('')}": choose a common character, or run art/fonts/subset.ts.`,
      );
    }
  }
}
