import { drawAtlas } from './bake/atlas';
import { drawPicture } from './bake/picture';
import { cutTiles } from './bake/tiles';
import type { Listing } from './make';
import { buildModel } from './models/make';
import { drawBoss } from './pictures/heroes';
import type { Replacements } from './replace';
import { recordSound } from './sounds/make';

/** Takes seconds. Only the process that gets this job loads the code of all pictures. */
const listArt = async (replacements: Replacements): Promise<Listing> => (await import('./make')).listArt(replacements);

/** The long work of drawing all art, by name. A job's arguments and its result are copied between processes. */
export const JOBS = { listArt, drawAtlas, drawPicture, drawBoss, cutTiles, buildModel, recordSound };

type Jobs = typeof JOBS;
/** A job with its arguments. */
export type Order = { [Job in keyof Jobs]: { job: Job; args: Parameters<Jobs[Job]> } }[keyof Jobs];
