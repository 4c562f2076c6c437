import type { GItem } from '#formats/records';
import { tables } from '../tables';
import { Refusal } from '../tables/errors';
import { refuse } from './refuse';

type Weighed = GItem & { weight: number };

const MOST_DRAWS = 50;

const plain = ({ attr, id, num }: GItem): GItem => ({ attr, id, num });
const poolOf = (giftId: number): Weighed[] => (tables.GiftCfg.get(giftId)?.item ?? []).filter(({ weight }) => weight);

/** Draws one entry at random, by weight. */
export function drawWeighted<T>(pool: readonly T[], weightOf: (entry: T) => number): T | undefined {
  let left = Math.random() * pool.reduce((sum, entry) => sum + weightOf(entry), 0);
  const drawn = pool.find(entry => {
    left -= weightOf(entry);
    return left < 0;
  });
  return drawn ?? pool[0];
}

/** Draws until the result is not what the player sees already: nobody pays for that. Gives up where nothing else exists. */
export function drawOther<T>(draw: () => T, isShown: (drawn: T) => boolean): T {
  let drawn = draw();
  for (let i = 1; i < MOST_DRAWS && isShown(drawn); i++) drawn = draw();
  return drawn;
}

/** Draws one of a gift's entries. */
export const drawFrom = (giftId: number): GItem =>
  plain(drawWeighted(poolOf(giftId), ({ weight }) => weight) ?? refuse(Refusal.BadRequest));

/** The gift's guaranteed entries, and one drawn at random. */
export function openGift(giftId: number): GItem[] {
  const sure = (tables.GiftCfg.get(giftId)?.mustGetItem ?? []).map(plain);
  return poolOf(giftId).length ? [...sure, drawFrom(giftId)] : sure;
}

/** The entries that a player chose, by index. Refuses an invalid choice. */
export function chosenFrom(giftId: number, places: readonly number[], count: number): GItem[] {
  const pool = poolOf(giftId);
  const isFair = places.length === count && new Set(places).size === count && places.every(place => pool[place]);
  return isFair ? places.map(place => plain(pool[place])) : refuse(Refusal.BadRequest);
}
