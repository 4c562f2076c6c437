import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

interface GlyphFile {
  icons: Record<string, { body: string }>;
}
const file = createRequire(import.meta.url).resolve('@iconify-json/game-icons/icons.json');
const { icons } = JSON.parse(readFileSync(file, 'utf8')) as GlyphFile;

/** Path data of an icon from the game-icons set, in a box of 512 x 512. */
export function glyph(name: string): string {
  const icon = icons[name];
  if (!icon) throw new Error(`There is no glyph "${name}".`);
  return [...icon.body.matchAll(/ d="([^"]+)"/g)].map(match => match[1]).join('');
}
