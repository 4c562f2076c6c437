/**
 * Cuts the fonts down to the characters that are drawn. It needs the Noto CJK fonts and pyftsubset (Debian:
 * fonts-noto-cjk, fonts-noto-cjk-extra, fonttools), and is run again when the drawing asks for a new character.
 */
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { FACES, fontFile, lettersFile } from '../bake/fonts';
import { drawn, type Face } from '../draw/text';
import { drawAll } from '../make';
import { PREVIEWS } from '../previews/all';

const SOURCE: Record<Face, string> = {
  sans: '/usr/share/fonts/opentype/noto/NotoSansCJK-Bold.ttc',
  serif: '/usr/share/fonts/opentype/noto/NotoSerifCJK-Bold.ttc',
};
/** Of the fonts in each collection, the one with the simplified Chinese forms. */
const SIMPLIFIED = '2';

export default function main(): void {
  drawAll();
  for (const preview of Object.values(PREVIEWS)) preview.draw();
  for (const face of FACES) {
    const letters = [...drawn[face]].sort().join('');
    writeFileSync(lettersFile(face), letters);
    execFileSync('pyftsubset', [
      SOURCE[face],
      `--font-number=${SIMPLIFIED}`,
      `--text-file=${lettersFile(face)}`,
      `--output-file=${fontFile(face)}`,
      '--layout-features=kern',
      '--no-hinting',
    ]);
    console.log(`${face}: ${drawn[face].size} characters, ${readFileSync(fontFile(face)).length} bytes`);
  }
}
