import { CAMPS } from '#enums/camps';
import type { Need } from '#formats/records';
import { defineRefusals } from './errors';
import { gold, prop } from './give';
import { Item } from './items';
import { materialCardId } from './materialHeroes';
import type { Seed, Seeds } from './seeds';

type Card = Seed<'HeroCfg'>;

/** Heroes below this star are composed; from it on they rise by star-up. */
export const FIRST_STAR_UP = 6;
const LAST_STAR = 15;
/** The stars that can be swapped and rolled back. */
export const HIGH_STARS = [10, 11, 12, 13];
/** A star-up from one of these opens a talent slot. */
const TALENT_STARS = [10, 11, 12];

/** Ways in which material heroes are named. */
export enum NeedType {
  SameHero = 1,
  Card = 2,
  Camp = 3,
  Star = 4,
}

export const refusals = defineRefusals('heroStars', {
  Defending: '英雄在竞技场防守阵容中',
  WrongMaterials: '材料英雄不符合要求',
  HeroLevel: '英雄等级不足',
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

/** For the altar's shop, whatever the hero's stars. */
const SOULS = 20;

const need = (type: NeedType, value: number, num = 1): Need => ({ type, value, num });

function recipe(card: Card, team: number): Seed<'HeroComCfg'> {
  const star = Number(card.star);
  return {
    cardId: card.nestCardId,
    star: star + 1,
    team,
    needCard1: need(NeedType.Card, Number(card.cardId)),
    needCard2: need(NeedType.SameHero, star),
    needCard3: need(NeedType.Camp, star, star < 5 ? 1 : 2),
    needCard4: need(NeedType.Star, star - 1, 2),
    order: card.order,
    isShow: 1,
    baseCardId: card.cardId,
  };
}

function starUpNeeds(star: number): Need[] {
  if (star < 8) return [need(NeedType.SameHero, 5), need(NeedType.Camp, 5)];
  if (star < 10) return [need(NeedType.SameHero, 5), need(NeedType.Camp, 5), need(NeedType.Star, 5)];
  return [need(NeedType.SameHero, 5, 2), need(NeedType.Camp, 6)];
}

function starUp(star: number): Seed<'HeroUpStarCfg'> {
  const opensTalent = TALENT_STARS.includes(star);
  return {
    star,
    needCard: starUpNeeds(star),
    cost: star < FIRST_STAR_UP ? [] : [gold(50_000 * star)],
    level: star < FIRST_STAR_UP ? 1 : 100 + 20 * (star - FIRST_STAR_UP),
    skillSlot: opensTalent ? 1 : 0,
    des: `等级上限与全部基础属性提升${opensTalent ? '，开启一个天赋位' : ''}`,
  };
}

/** A rollback returns the hero's own copies at five stars, and material heroes for the other heroes that it took. */
function rollback(star: number, team: number): Seed<'HeroRebornCfg'> {
  const above = star - HIGH_STARS[0];
  return {
    id: above * CAMPS.length + team,
    star,
    team,
    cost: [prop(Item.VoidDust, 50 + 25 * above)],
    back: [
      need(NeedType.SameHero, 5, 6 + 2 * above),
      need(NeedType.Card, materialCardId(team, 5), 8),
      ...(above ? [need(NeedType.Card, materialCardId(team, 6), above)] : []),
    ],
  };
}

/** How heroes gain stars, and are swapped, rolled back and resolved. */
export function stars(cards: readonly Card[], campOf: (heroId: unknown) => number): Seeds {
  return {
    ...refusals.seeds,
    HeroComCfg: cards
      .filter(({ star, nestCardId }) => nestCardId && Number(star) < FIRST_STAR_UP)
      .map(card => recipe(card, campOf(card.heroId))),
    HeroUpStarCfg: Array.from({ length: LAST_STAR }, (_, i) => starUp(i + 1)),
    HeroDescCfg: RESOLVE_REWARDS.map(([spirit, stones, dust], i) => ({
      star: i + 1,
      rewards: [prop(Item.HeroSoul, SOULS), prop(Item.Spirit, spirit), prop(Item.BreakStone, stones)],
      ...(dust > 0 && { rew1: prop(Item.VoidDust, dust) }),
    })),
    HeroSExCfg: cards
      .filter(({ star }) => HIGH_STARS.includes(Number(star)))
      .map(({ cardId, heroId, star }) => {
        const above = Number(star) - HIGH_STARS[0];
        return {
          cardId,
          team: campOf(heroId),
          cardCon: Number(cards.find(card => card.heroId === heroId)?.cardId),
          cardNum: 2 + above,
          otherCon: prop(Item.VoidDust, 100 + 50 * above),
          isShow: 1,
        };
      }),
    HeroRebornCfg: HIGH_STARS.flatMap(star => CAMPS.map(team => rollback(star, team))),
  };
}
