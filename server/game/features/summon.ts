import { EFuncType } from '#enums/EFuncType';
import { LuckySummon } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import {
  FREE_DRAWS,
  priceSetting,
  SUMMON_PRICES,
  SummonHeroTimes,
  SummonHeroType,
  SummonPool,
  SummonSetting,
} from '#enums/summon';
import type { ResponseOf } from '#formats/messages';
import type { SummonRecordInfo } from '#formats/messages/summon';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { LUCKY_STAR, type PoolHero, PROMISED_STAR, SUMMON_POOLS } from '../../tables/summon';
import type { Feature } from '../feature';
import { chance } from '../fight/chance';
import type { Game } from '../Game';
import { canPay, multiply, pay } from '../goods';
import { keep, type Player, share } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { goodsOf, setting } from '../setting';
import { jobOf, starOf } from '../startingHeroes';
import { addToLog, announceLucky, anyOf, checkHeroDraw, drawByWeight, drawnHero, rewardDraws } from '../summonDraws';
import { HOUR } from '../time/calendar';
import { keepDaily } from '../time/periodic';
import { drawLuckyCard } from './activitySummons';
import { countBadLuck } from './badLuck';
import { withAutoResolve } from './heroResolve';

type FreeKind = keyof typeof FREE_DRAWS;

interface Pool {
  name: string;
  luck: LuckySummon;
  kind: SummonHeroType;
  request: ProtoDef.SummonNormalHero | ProtoDef.SummonHighHero | ProtoDef.SummonLoveHero;
  func: EFuncType;
  rewardType: RewardType;
  free?: FreeKind;
}

const POOLS: Record<SummonPool, Pool> = {
  [SummonPool.Normal]: {
    name: '普通召唤',
    luck: LuckySummon.Normal,
    kind: SummonHeroType.COMMON,
    request: ProtoDef.SummonNormalHero,
    func: EFuncType.NormalMatrix,
    rewardType: RewardType.SUMMON_N_HERO,
    free: 'normal',
  },
  [SummonPool.High]: {
    name: '高级召唤',
    luck: LuckySummon.Senior,
    kind: SummonHeroType.HIGH,
    request: ProtoDef.SummonHighHero,
    func: EFuncType.ClassMatrix,
    rewardType: RewardType.SUMMON_H_HERO,
    free: 'high',
  },
  [SummonPool.Love]: {
    name: '友情召唤',
    luck: LuckySummon.Heart,
    kind: SummonHeroType.LOVE,
    request: ProtoDef.SummonLoveHero,
    func: EFuncType.LoveMatrix,
    rewardType: RewardType.SUMMON_L_HERO,
  },
};

/** Warrior, archer and mage. */
const ATTACKING_JOBS = [1, 3, 4];

/** The five-star heroes of the high summon, without those whom a beginner gets as a gift. */
function firstLuckyHeroes(): PoolHero[] {
  const gifts = [...tables.CustomrRewardCfg.values(), ...tables.SevenDaysLoadingCfg.values()];
  const isGift = (card: number) =>
    gifts.some(({ reward }) => reward.some(({ attr, id }) => attr === RoleAttrEnum.Hero && id === card));
  return SUMMON_POOLS[SummonPool.High].filter(row => starOf(row.cardId) >= LUCKY_STAR && !isGift(row.cardId));
}

/** The very first hero must be able to carry the first stages. */
const firstHeroes = (): PoolHero[] => firstLuckyHeroes().filter(({ cardId }) => ATTACKING_JOBS.includes(jobOf(cardId)));

const ownOf = keep('summon', () => ({
  normal: { count: setting(FREE_DRAWS.normal.most), sinceMs: 0 },
  high: { count: setting(FREE_DRAWS.high.most), sinceMs: 0 },
  totalHigh: 0,
  highTens: 0,
}));

const perPool = <T>(begin: (type: SummonPool) => T): Record<SummonPool, T> => ({
  [SummonPool.Normal]: begin(SummonPool.Normal),
  [SummonPool.High]: begin(SummonPool.High),
  [SummonPool.Love]: begin(SummonPool.Love),
});

const todayOf = keepDaily('summonsToday', () => perPool(() => 0));
const ownRecordsOf = keep('summonRecords', () => perPool((): SummonRecordInfo[] => []));
const serverRecordsOf = share('serverSummonRecords', game => perPool(type => sampleRecords(game, type)));

/** What computer players drew in the last hours. */
function sampleRecords(game: Game, type: SummonPool): SummonRecordInfo[] {
  const random = chance(type);
  const lucky = SUMMON_POOLS[type].filter(row => row.isLuckyPrize);
  return Array.from({ length: 12 }, (_, i) => ({
    time: game.nowMs - Math.round((12 - i - random() / 2) * HOUR * 1000),
    name: roleOf(anyOf(game.computers, random)).nick,
    cardId: anyOf(lucky, random).cardId,
  }));
}

/** The free draws of a kind, with those that have grown back by a time. */
function freeOf(player: Player, kind: FreeKind, timeMs = player.game.nowMs): { count: number; sinceMs: number } {
  const free = { ...ownOf(player)[kind] };
  const waitMs = setting(FREE_DRAWS[kind].hours) * HOUR * 1000;
  while (free.count < setting(FREE_DRAWS[kind].most) && timeMs >= free.sinceMs + waitMs) {
    free.count++;
    free.sinceMs += waitMs;
  }
  return free;
}

function infoOf(player: Player): ResponseOf<ProtoDef.SummonHeroGetInfo> {
  const normal = freeOf(player, 'normal');
  const high = freeOf(player, 'high');
  const today = todayOf(player);
  const { totalHigh, highTens } = ownOf(player);
  return {
    nFreeCount: normal.count,
    nTimeStamp: normal.sinceMs,
    hFreeCount: high.count,
    hTimeStamp: high.sinceMs,
    hPoint: totalHigh,
    normalCount: today[SummonPool.Normal],
    hightCount: today[SummonPool.High],
    loveCount: today[SummonPool.Love],
    totalHight: totalHigh,
    tenHightNum: highTens,
  };
}

/** Takes a free draw, else the item price, else, for a high summon, diamonds. */
function charge(player: Player, { kind, free: freeKind }: Pool, count: number): void {
  if (freeKind && count === SummonHeroTimes.ONCE) {
    const free = freeOf(player, freeKind);
    if (free.count >= setting(FREE_DRAWS[freeKind].most)) free.sinceMs = player.game.nowMs;
    if (free.count > 0) {
      free.count--;
      ownOf(player)[freeKind] = free;
      return;
    }
  }
  const priceOf = (paidAs: SummonHeroType): GItem[] => goodsOf(priceSetting(SUMMON_PRICES[paidAs], count));
  const isInDiamonds = kind === SummonHeroType.HIGH && !canPay(player, priceOf(kind));
  pay(player, priceOf(isInDiamonds ? SummonHeroType.DIAMOND : kind));
}

/** The heroes of whom a high summon must bring one; the odds' text names these promises. */
function promisedRows(player: Player, count: number): PoolHero[] {
  if (count !== SummonHeroTimes.TEN) return [];
  if (!ownOf(player).highTens) return firstLuckyHeroes();
  return SUMMON_POOLS[SummonPool.High].filter(row => starOf(row.cardId) >= PROMISED_STAR);
}

function keepPromise(drawn: PoolHero[], promised: readonly PoolHero[]): void {
  if (promised.length && !drawn.some(row => promised.includes(row)))
    drawn[Math.floor(Math.random() * drawn.length)] = drawByWeight(promised);
}

function favourLuckyHeroes(player: Player, drawn: PoolHero[]): void {
  for (const [i, row] of drawn.entries()) {
    const lucky = row.isLuckyPrize && drawLuckyCard(player);
    if (lucky) drawn[i] = SUMMON_POOLS[SummonPool.High].find(({ cardId }) => cardId === lucky) ?? row;
  }
}

function addRecords(player: Player, type: SummonPool, drawn: readonly PoolHero[]): void {
  const record = ({ cardId }: PoolHero) => ({ time: player.game.nowMs, name: roleOf(player).nick, cardId });
  addToLog(ownRecordsOf(player)[type], drawn.map(record));
  addToLog(serverRecordsOf(player.game)[type], drawn.filter(row => row.isLuckyPrize).map(record));
}

function summon(player: Player, type: SummonPool, count: number): null {
  const pool = POOLS[type];
  checkHeroDraw(player, pool.func, todayOf(player)[type], count);
  charge(player, pool, count);

  const drawn = Array.from({ length: count }, () => drawByWeight(SUMMON_POOLS[type]));
  const isHigh = type === SummonPool.High;
  if (isHigh) {
    if (count === SummonHeroTimes.ONCE && !ownOf(player).totalHigh) drawn[0] = drawByWeight(firstHeroes());
    else {
      keepPromise(drawn, promisedRows(player, count));
      favourLuckyHeroes(player, drawn);
    }
    ownOf(player).totalHigh += count;
    if (count === SummonHeroTimes.TEN) ownOf(player).highTens++;
    for (const { isLuckyPrize } of drawn) countBadLuck(player, Boolean(isLuckyPrize));
  }
  todayOf(player)[type] += count;
  addRecords(player, type, drawn);

  const bonus = isHigh ? multiply(goodsOf(SummonSetting.HighBonus), count) : [];
  withAutoResolve(player, () => rewardDraws(player, pool.rewardType, drawn.map(drawnHero), bonus));
  recordAction(player, PlayerAction.Summon, { amount: count, detail: pool.func });
  announceLucky(player, pool.name, pool.luck, drawn);
  player.push(pool.request, {});
  return null;
}

const hasFree = (player: Player, kind: FreeKind): boolean => freeOf(player, kind).count > 0;

const countFree = (player: Player, time: number): number =>
  freeOf(player, 'normal', time * 1000).count + freeOf(player, 'high', time * 1000).count;

export default {
  answers: {
    [ProtoDef.SummonHeroGetInfo]: infoOf,
    [ProtoDef.SummonNormalHero]: (player, { count }) => summon(player, SummonPool.Normal, count),
    [ProtoDef.SummonHighHero]: (player, { count }) => summon(player, SummonPool.High, count),
    [ProtoDef.SummonLoveHero]: (player, { count }) => summon(player, SummonPool.Love, count),
    [ProtoDef.SummonGetRecord]: (player, { type }) => {
      if (!(type in POOLS)) refuse(Refusal.BadRequest);
      const pool: SummonPool = type;
      return { type, selfRecords: ownRecordsOf(player)[pool], serverRecords: serverRecordsOf(player.game)[pool] };
    },
  },

  redPoints: {
    [EFuncType.FZ_ZhaoHuan]: player => hasFree(player, 'normal') || hasFree(player, 'high'),
    [EFuncType.NormalMatrix]: player => hasFree(player, 'normal'),
    [EFuncType.ClassMatrix]: player => hasFree(player, 'high'),
  },

  /** An open screen counts down to the next free draw, but does not request the new count. */
  tick(game, now, before) {
    for (const player of game.online)
      if (countFree(player, now) > countFree(player, before)) player.push(ProtoDef.SummonHeroGetInfo, infoOf(player));
  },
} satisfies Feature;
