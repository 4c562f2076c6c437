import { writeFile } from 'node:fs/promises';
import { serialize } from 'node:v8';
import { drawAtlas } from './bake/atlas';
import { checkLetters } from './bake/fonts';
import { drawPicture } from './bake/picture';
import { buildModel } from './models/catalogue';
import { paintGround } from './models/groundPicture';
import { cutTiles } from './scenery/town/tiles';
import { recordSound } from './sounds/make';
import type { WrittenPictures } from './writtenPictures';

/** Takes seconds. Only the process that gets this job loads the code of the pictures. */
async function writePictures(file: string, key: string): Promise<void> {
  const { pictures } = await import('./pictures/pictures');
  const written: WrittenPictures = { key, pictures: pictures() };
  checkLetters();
  await writeFile(file, serialize(written));
}

/** The long work of drawing all art, by name. A job's arguments and its result are copied between processes. */
export const JOBS = { writePictures, drawAtlas, drawPicture, buildModel, paintGround, cutTiles, recordSound };

export type Jobs = typeof JOBS;
