import { SoundIds } from '#enums/sound';
import { SummonPool } from '#enums/summon';
import { CRYSTAL_CAMPS } from '#formats/draws';
import { defineRefusals } from './errors';
import { diamonds, prop } from './give';
import { afterStage, bright, finishing, guideRows, pass, point, talk } from './guideRows';
import { type RosterHero, roster } from './heroes';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import type { Seeds } from './seeds';
import { soundRow } from './soundRows';

/** Percent by star. The pools' weights and the texts that show the odds are both made from these. */
export type Odds = Record<number, number>;

export const SUMMON_ODDS: Record<SummonPool, Odds> = {
  [SummonPool.Normal]: { 5: 0.5, 4: 4.5, 3: 25, 2: 35, 1: 35 },
  [SummonPool.High]: { 5: 4, 4: 26, 3: 70 },
  [SummonPool.Love]: { 5: 2, 4: 13, 3: 45, 2: 40 },
};
export const DIRECTED_ODDS: Odds = { 5: 10, 4: 90 };

/** While the lucky heroes run, so many percent of the high summon's five-star draws become one of them. */
export const LUCKY_HERO_PERCENT = 50;

export const LUCKY_STAR = 5;
/** Every high ten-draw has a hero of at least so many stars. */
export const PROMISED_STAR = 4;
const WEIGHT_PER_PERCENT = 100_000;

export const refusals = defineRefusals('summon', {
  NotReplaceable: '这名英雄不能替换',
  ReplacementWaits: '请先保存或取消当前的替换结果',
  NoReplacement: '没有等待保存的替换结果',
});

/** A hero that a pool gives. The client's tables have only its id and the mark. */
export interface PoolHero {
  id: number;
  cardId: number;
  weight: number;
  isLuckyPrize: number;
}

/** Heroes come with their lowest star. Those of one star share its odds evenly. */
function pool(type: number, heroes: readonly RosterHero[], odds: Odds): PoolHero[] {
  return heroes
    .filter(({ rarity }) => odds[rarity])
    .map(({ id, place, rarity }) => ({
      id: type * 1000 + place,
      cardId: id * 100 + rarity,
      weight: Math.round((odds[rarity] * WEIGHT_PER_PERCENT) / heroes.filter(other => other.rarity === rarity).length),
      isLuckyPrize: rarity >= LUCKY_STAR ? 1 : 0,
    }));
}

const heroesOfCamps = (camps: readonly number[]) => roster.filter(({ camp }) => camps.includes(camp));

const poolOf = (type: SummonPool): PoolHero[] => pool(type, roster, SUMMON_ODDS[type]);
export const SUMMON_POOLS: Record<SummonPool, readonly PoolHero[]> = {
  [SummonPool.Normal]: poolOf(SummonPool.Normal),
  [SummonPool.High]: poolOf(SummonPool.High),
  [SummonPool.Love]: poolOf(SummonPool.Love),
};
/** In the order of the crystals. */
export const DIRECTED_POOLS: readonly (readonly PoolHero[])[] = CRYSTAL_CAMPS.map((camps, i) =>
  pool(i + 1, heroesOfCamps(camps), DIRECTED_ODDS),
);

export const BAD_LUCK_MAIL = idsOf('summon')(1);
/** First and last rank, high tickets, diamonds. */
const BAD_LUCK_BANDS = [
  [1, 1, 10, 500],
  [2, 3, 6, 300],
  [4, 10, 4, 200],
  [11, 20, 2, 100],
  [21, 50, 1, 50],
];

const summon: Seeds = {
  HeroSumCfg: Object.values(SUMMON_POOLS).flatMap(heroes =>
    heroes.map(({ id, isLuckyPrize }) => ({ id, isLuckyPrize })),
  ),
  HeroDirSumCfg: DIRECTED_POOLS.flatMap((heroes, i) =>
    heroes.map(({ id, isLuckyPrize }) => ({ id, type: i + 1, isLuckyPrize })),
  ),
  BadluckrewardCfg: BAD_LUCK_BANDS.map(([minRank, maxRank, tickets, gems], i) => ({
    id: i + 1,
    minRank,
    maxRank,
    content: [prop(Item.HighTicket, tickets), diamonds(gems), prop(Item.VoidDust, gems / 5)],
  })),
  MailCfg: [mailRow(BAD_LUCK_MAIL, '厄运榜安慰奖', '你在上周的厄运榜上排名第{key:%s}。收下这份心意，好运就快来了！')],
  SoundCfg: [soundRow(SoundIds.Sound_1000, 'rare_hero', 'fanfare'), soundRow(SoundIds.Sound_3006, 'deal_cards')],
};

const guide = guideRows('SummonHero', { sort: 45, ...afterStage(1, 3), end: 20 }, [
  // A bubble would cover the summoning circle on small screens.
  point(0),
  talk(10, '这支羽笔写下谁的名字，谁就会应召而来。第一次高级召唤是免费的，试试看吧！'),
  bright(point(15)),
  bright(point(20)),
  talk(25, '五星英雄！羽笔很喜欢你呢。旁边那盏提灯，每天也能免费唤来伙伴。'),
  point(30, '点击提灯，转动法阵。'),
  pass(35),
  bright(point(40)),
  finishing(bright(point(45))),
  pass(50),
  point(55, '队伍壮大了！带上新伙伴，再去“战役”。'),
]);

export default [summon, guide, refusals.seeds];
