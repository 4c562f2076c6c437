import { gold, prop } from './give';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';

type Card = Seed<'HeroCfg'>;

/** From this star on heroes rise; below they are made anew of others. */
const RISING = 6;
const LAST = 15;

/** Ways in which heroes to give away are named. */
const SAME_HERO = 1;
const CARD = 2;
const CAMP = 3;

/** How heroes come to more stars, are swapped and are taken back. */
export function stars(cards: readonly Card[], campOf: (heroId: unknown) => number): Seeds {
  const made = cards.flatMap((card): Seed<'HeroComCfg'>[] => {
    const next = cards.find(({ cardId }) => cardId === card.nestCardId);
    if (!next || Number(card.star) >= RISING) return [];
    const star = Number(card.star);
    return [
      {
        cardId: next.cardId,
        star: next.star,
        team: campOf(card.heroId),
        needCard1: { type: CARD, value: Number(card.cardId), num: 1 },
        needCard2: { type: CAMP, value: star, num: star > 3 ? 2 : 1 },
        order: card.order,
        // Weak heroes are not worth making.
        isShow: star >= 4 ? 1 : 0,
        baseCardId: card.cardId,
      },
    ];
  });
  return {
    HeroComCfg: made,
    HeroUpStarCfg: Array.from({ length: LAST }, (_, i) => ({
      star: i + 1,
      needCard: [
        { type: SAME_HERO, value: 5, num: i < 9 ? 1 : 2 },
        { type: CAMP, value: i < 9 ? 5 : 6, num: 1 },
      ],
      cost: [gold(50_000 * (i + 1))],
      level: 100 + 20 * Math.max(0, i + 1 - RISING),
      skillSlot: i + 1 >= 10 && i + 1 < 13 ? 1 : 0,
    })),
    HeroSExCfg: cards
      .filter(({ star }) => star === 10)
      .map(({ cardId, heroId }) => ({
        cardId,
        team: campOf(heroId),
        cardCon: Number(cards.find(card => card.heroId === heroId)?.cardId),
        cardNum: 2,
        otherCon: prop(Item.VoidDust, 100),
        isShow: 1,
      })),
    HeroRebornCfg: [1, 2, 3, 4, 5, 6].map(team => ({
      id: team,
      star: 10,
      team,
      cost: [prop(Item.VoidDust, 50)],
      back: [{ type: SAME_HERO, value: 5, num: 4 }],
    })),
  };
}
