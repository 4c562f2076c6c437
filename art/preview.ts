import { mkdir, writeFile } from 'node:fs/promises';
import { UserError } from '#formats/UserError';
import { checkLetters } from './bake/fonts';
import { smallPng } from './bake/png';
import { render } from './bake/render';
import { sheet } from './draw/svg';
import { PREVIEWS } from './previews/all';

/** Renders the named previews, or all, into `dist/preview`. */
export default async function main(names: string[]): Promise<void> {
  await mkdir('dist/preview', { recursive: true });
  for (const name of names.length ? names : Object.keys(PREVIEWS)) {
    const preview = PREVIEWS[name];
    if (!preview) throw new UserError(`There is no preview "${name}", only ${Object.keys(PREVIEWS).join(', ')}.`);
    const svg = sheet(preview.width, preview.height, preview.draw());
    checkLetters();
    const file = `dist/preview/${name}.png`;
    const pixels = await render(svg, 1);
    await writeFile(file, await smallPng(pixels, [{ x: 0, y: 0, ...pixels }]));
    console.log(file);
  }
}
