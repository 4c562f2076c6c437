import { activities } from './activities';
import { arenas } from './arenas';
import { campaign } from './campaign';
import { city } from './city';
import { guild } from './guild';
import { heroes } from './heroes';
import { mine } from './mine';
import { modes } from './modes';
import { payments } from './payments';
import { player } from './player';
import { social } from './social';

/** Texts that client code and screens know by their ids. */
const KNOWN = [activities, arenas, campaign, city, guild, heroes, mine, modes, payments, player, social];

/** The texts of the sample rows have ids above all that code knows. */
const FIRST = 100_000_000;

/** The texts of the game by id. */
export const texts = new Map<number, string>();
const ids = new Map<string, number>();

for (const [id, text] of KNOWN.flatMap(group => Object.entries(group))) texts.set(Number(id), text);

/** The id of a sample row's text; the same text has the same. */
export function textId(text: string): number {
  const id = ids.get(text) ?? FIRST + ids.size;
  ids.set(text, id);
  texts.set(id, text);
  return id;
}
