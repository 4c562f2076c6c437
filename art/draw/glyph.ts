import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

interface GlyphFile {
  icons: Record<string, { body: string }>;
}

const require = createRequire(import.meta.url);
let file: GlyphFile | undefined;

/** Reads 6 MB only for the first glyph: most importers of the art draw none. */
function readGlyphs(): GlyphFile {
  return JSON.parse(readFileSync(require.resolve('@iconify-json/game-icons/icons.json'), 'utf8'));
}

/** Path data of an icon from the game-icons set, in a box of 512 x 512. */
export function glyph(name: string): string {
  file ??= readGlyphs();
  const icon = file.icons[name];
  if (!icon) throw new Error(`There is no glyph "${name}".`);
  return [...icon.body.matchAll(/ d="([^"]+)"/g)].map(match => match[1]).join('');
}
