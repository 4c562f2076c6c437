import type { FightReport } from '#formats/messages/fights';
import { type Camp, Fight } from '../server/game/fight/Fight';
import { heroes } from '../server/tables/heroes';

const cards = heroes.HeroCfg!;
/** Six heroes who differ by a number, and a totem. */
export function campOf(number: number, level = 100): Camp {
  const seats = Array.from({ length: 6 }, (_, slot) => {
    const { cardId } = cards[(number * 37 + slot * 53) % cards.length];
    return { slot, cardId: Number(cardId), level };
  });
  return { seats, totem: { id: 1 + (number % 3), activeLv: 3, passives: [{ order: 1, level: 3 }] } };
}

/** A battle as the server decides it. */
export const fight = (
  seed: number,
  more: Partial<FightReport> = {},
  a = campOf(seed),
  b = campOf(seed + 1),
): FightReport => ({
  f: 120,
  t: 1,
  o: 1,
  ...new Fight(a, b, seed).run(15),
  ...more,
});
