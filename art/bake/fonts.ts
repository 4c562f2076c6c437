import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { drawn, FAMILY, type Face } from '../draw/text';

const FONTS = join(import.meta.dirname, '../fonts');
export const fontFile = (face: Face): string => join(FONTS, `${face}.otf`);
/** Text file with all characters that the font file contains. */
export const lettersFile = (face: Face): string => join(FONTS, `${face}.txt`);
export const FACES = Object.keys(FAMILY) as Face[];

const held = new Map<Face, Set<string>>();
/** Throws if a font lacks a drawn character: the renderer would silently leave it out or draw a box. */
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
