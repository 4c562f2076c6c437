import { drawAtlas } from './bake/atlas';
import { checkLetters } from './bake/fonts';
import { drawPicture } from './bake/picture';
import { buildModel } from './models/catalogue';
import { paintGround } from './models/groundPicture';
import type { Picture } from './pictures/pictures';
import { cutTiles } from './scenery/town/tiles';
import { recordSound } from './sounds/make';

/** Takes seconds. Only the process that gets this job loads the code of the pictures. */
async function writePictures(): Promise<Picture[]> {
  const { pictures } = await import('./pictures/pictures');
  const written = pictures();
  checkLetters();
  return written;
}

/** The long work of drawing all art, by name. A job's arguments and its result are copied between processes. */
export const JOBS = { writePictures, drawAtlas, drawPicture, buildModel, paintGround, cutTiles, recordSound };

export type Jobs = typeof JOBS;
