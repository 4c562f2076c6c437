import { drawAtlas } from './bake/atlas';
import { drawPicture } from './bake/picture';
import { buildModel } from './models/catalogue';
import { paintGround } from './models/groundPicture';
import { cutTiles } from './scenery/town/tiles';
import { recordSound } from './sounds/make';

/** The long work of drawing all art, by name. A job's arguments and its result are copied between processes. */
export const JOBS = { drawAtlas, drawPicture, buildModel, paintGround, cutTiles, recordSound };

export type Jobs = typeof JOBS;
