/**
 * Cuts the fonts down to the common characters, those of the game's texts, and those that are drawn. It needs the Noto
 * CJK fonts and pyftsubset (Debian: fonts-noto-cjk, fonttools). The result is binary and can't be merged, so run it
 * only when a rare character has to be drawn.
 */
import { execFileSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { texts } from '../../server/tables';
import { FACES, fontFile, lettersFile } from '../bake/fonts';
import { drawn, type Face } from '../draw/text';
import { drawAllSvg } from '../make';
import { PREVIEWS } from '../previews/all';

const SOURCE: Record<Face, string> = {
  sans: '/usr/share/fonts/opentype/noto/NotoSansCJK-Bold.ttc',
  serif: '/usr/share/fonts/opentype/noto/NotoSerifCJK-Bold.ttc',
};
/** Of the fonts in each collection, the one with the simplified Chinese forms. */
const SIMPLIFIED = '2';

const range = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** The characters of rows of GB 2312, by their first byte. */
const gb2312 = (rows: number[]): string[] =>
  [
    ...new TextDecoder('gbk').decode(
      Uint8Array.from(rows.flatMap(row => range(0xa1, 0xfe).flatMap(cell => [row, cell]))),
    ),
  ]
    // Unused cells decode to the private use area.
    .filter(letter => !/\p{Co}/u.test(letter));

/** ASCII, punctuation and signs, full-width forms, and the 3,755 characters of level 1. */
const COMMON = [...String.fromCharCode(...range(0x20, 0x7e)), ...gb2312([0xa1, 0xa3, ...range(0xb0, 0xd7)])];

export default function main(): void {
  const written = [...texts.values()].flatMap(text => [...text]).filter(letter => !/\p{C}/u.test(letter));
  drawAllSvg();
  for (const preview of Object.values(PREVIEWS)) preview.draw();
  for (const face of FACES) {
    const letters = [...new Set([...COMMON, ...written, ...drawn[face]])].sort();
    writeFileSync(lettersFile(face), letters.join(''));
    execFileSync('pyftsubset', [
      SOURCE[face],
      `--font-number=${SIMPLIFIED}`,
      `--text-file=${lettersFile(face)}`,
      `--output-file=${fontFile(face)}`,
      '--layout-features=kern',
      '--no-hinting',
    ]);
    console.log(`${face}: ${letters.length} characters, ${readFileSync(fontFile(face)).length} bytes`);
  }
}
