import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { WarSpiritSetting } from '#enums/warSpirits';
import type { ResponseOf } from '#formats/messages';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { fight, monstersOf, sendFight } from '../fight';
import { checkOpen, isOpen } from '../functions';
import { pay, reward } from '../goods';
import { keep, type Player } from '../Player';
import { recordFight } from '../playerActions';
import { roleBaseOf } from '../playerBrief';
import { topPlayers } from '../ranking';
import { refuse } from '../refuse';
import { goodsOf, setting } from '../setting';
import { keepDaily } from '../time/periodic';
import { powerOf } from './heroes';

const FREE_FIGHTS = 5;
const SAMPLE_CLEARED = 13;

const stages = (): Cfg<'WarSpiritTryCfg'>[] => [...tables.WarSpiritTryCfg.values()];

/** The met star conditions of each cleared stage, from stage 1. */
const starsOf = keep('warSpiritTrial', (player): number[][] => {
  if (player.isBeginner || !isOpen(player, EFuncType.WarSpiritRisk)) return [];
  const reach = player.isComputer ? powerOf(player) : 0;
  const cleared = stages().filter(({ level, power }) => (player.isComputer ? power < reach : level <= SAMPLE_CLEARED));
  return cleared.map(({ level, allStarCon }) => allStarCon.slice(0, level % 4 ? undefined : -1));
});
const claimedOf = keep('warSpiritTrialRewards', (): number[] => []);
const todayOf = keepDaily('warSpiritTrialFights', () => ({ used: 0, bought: 0 }));

const clearedOf = (player: Player): number => starsOf(player).length;
const fightsLeft = (player: Player): number => FREE_FIGHTS + todayOf(player).bought - todayOf(player).used;

const chapterStars = (player: Player, chapter: number): number =>
  starsOf(player)
    .filter((_, i) => tables.WarSpiritTryCfg.get(i + 1)?.page === chapter)
    .flat().length;

/** The row of a stage on which the player may spend a fight now. */
function checkStage(player: Player, level: number): Cfg<'WarSpiritTryCfg'> {
  checkOpen(player, EFuncType.WarSpiritRisk);
  const stage = tables.WarSpiritTryCfg.get(level) ?? refuse(Refusal.BadRequest);
  const lacksStars =
    stage.page > 1 && chapterStars(player, stage.page - 1) < setting(WarSpiritSetting.NextChapterStars);
  if (level > clearedOf(player) + 1 || lacksStars) refuse(Refusal.NotReached);
  if (fightsLeft(player) < 1) refuse(Refusal.Times);
  return stage;
}

/** A lost fight is used up too. A stage keeps the stars of its best fight. */
function challenge(player: Player, level: number): ResponseOf<ProtoDef.onWarSpiritRiskFight> {
  const stage = checkStage(player, level);
  const battle = fight(player, {
    type: BattleType.WarSpiritRisk,
    formation: FormationType.WarSpiritRisk_ATK,
    enemy: monstersOf(stage.mon),
    stars: stage.allStarCon,
  });
  const stars = starsOf(player);
  const prize = level > clearedOf(player) ? stage.firstReward : stage.reward;
  todayOf(player).used++;
  if (battle.isWon && battle.stars.length >= (stars[level - 1]?.length ?? 0)) stars[level - 1] = [...battle.stars];
  sendFight(player, battle, [RewardType.WarSpiritRiskFight, battle.isWon ? prize : []]);
  return {
    level: clearedOf(player),
    surplusBattleNum: fightsLeft(player),
    msgSpiritPagodaLevelStar: { level, star: stars[level - 1] ?? [] },
  };
}

export default {
  answers: {
    [ProtoDef.onWarSpiritRiskData]: player => ({
      level: clearedOf(player),
      surplusBattleNum: fightsLeft(player),
      buyNum: todayOf(player).bought,
      msgSpiritPagodaLevelStar: starsOf(player).map((star, i) => ({ level: i + 1, star })),
      starRew: claimedOf(player),
    }),
    [ProtoDef.onWarSpiritRiskFight]: (player, { level }) => challenge(player, level),
    [ProtoDef.onWarSpiritRiskSweep]: (player, { level }) => {
      const stage = checkStage(player, level);
      if (starsOf(player)[level - 1]?.length !== stage.allStarCon.length) refuse(Refusal.NotReached);
      todayOf(player).used++;
      reward(player, RewardType.DEFAULT, stage.reward);
      recordFight(player, BattleType.WarSpiritRisk);
      return { surplusBattleNum: fightsLeft(player) };
    },
    [ProtoDef.onWarSpiritRiskBuy]: player => {
      checkOpen(player, EFuncType.WarSpiritRisk);
      const today = todayOf(player);
      if (today.bought >= setting(WarSpiritSetting.FightsToBuy)) refuse(Refusal.Times);
      pay(player, goodsOf(WarSpiritSetting.FightPrice).slice(0, 1));
      today.bought++;
      return { surplusBattleNum: fightsLeft(player), buyNum: today.bought };
    },
    [ProtoDef.onWarSpiritRiskStarRew]: (player, { id }) => {
      const row = tables.WarSpiritTryStarRewardCfg.get(id) ?? refuse(Refusal.BadRequest);
      if (chapterStars(player, row.page) < row.star) refuse(Refusal.NotReached);
      if (claimedOf(player).includes(id)) refuse(Refusal.Received);
      claimedOf(player).push(id);
      reward(player, RewardType.DEFAULT, row.reward);
      return { id };
    },
    [ProtoDef.onWarSpiritRiskRank]: viewer => ({
      msgSpiritPagodaRank: topPlayers(viewer, clearedOf).map(({ player, rank, score }) => ({
        ranking: rank,
        level: score,
        roleBase: roleBaseOf(player),
      })),
    }),
  },
  redPoints: {
    [EFuncType.WarSpiritRisk]: player => isOpen(player, EFuncType.WarSpiritRisk) && fightsLeft(player) > 0,
  },
} satisfies Feature;
