import { defineRefusals } from './errors';
import { gold, prop } from './give';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';

type Card = Seed<'HeroCfg'>;

/** From this star on heroes rise; below they are made anew of others. */
const RISING = 6;
const LAST = 15;

/** Ways in which heroes to give away are named. */
export enum NeedType {
  SameHero = 1,
  Card = 2,
  Camp = 3,
  Star = 4,
}

export const refusals = defineRefusals('heroStars', {
  Defending: '英雄在竞技场防守阵容中',
  WrongMaterials: '材料英雄不符合要求',
});

/** Hero experience, break stones and void dust for a resolved hero, by star. */
const RESOLVE_REWARDS = [
  [200, 2, 0],
  [500, 5, 0],
  [1500, 15, 0],
  [5000, 50, 5],
  [20_000, 200, 30],
  [90_000, 900, 130],
];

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
        needCard1: { type: NeedType.Card, value: Number(card.cardId), num: 1 },
        needCard2: { type: NeedType.Camp, value: star, num: star > 3 ? 2 : 1 },
        order: card.order,
        // Weak heroes are not worth making.
        isShow: star >= 4 ? 1 : 0,
        baseCardId: card.cardId,
      },
    ];
  });
  return {
    ...refusals.seeds,
    HeroComCfg: made,
    HeroDescCfg: RESOLVE_REWARDS.map(([spirit, stones, dust], i) => ({
      star: i + 1,
      rewards: [prop(Item.Spirit, spirit), prop(Item.BreakStone, stones)],
      ...(dust > 0 && { rew1: prop(Item.VoidDust, dust) }),
    })),
    HeroUpStarCfg: Array.from({ length: LAST }, (_, i) => ({
      star: i + 1,
      needCard: [
        { type: NeedType.SameHero, value: 5, num: i < 9 ? 1 : 2 },
        { type: NeedType.Camp, value: i < 9 ? 5 : 6, num: 1 },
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
      back: [{ type: NeedType.SameHero, value: 5, num: 4 }],
    })),
  };
}
