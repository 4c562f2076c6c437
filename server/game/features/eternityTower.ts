import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { MAX_STARS } from '#enums/tower';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { ETERNAL_TOWER_FIGHTS } from '../../tables/rules';
import type { Feature } from '../feature';
import { fight, monstersOf, sendFight } from '../fight';
import { checkOpen } from '../functions';
import { pay, reward } from '../goods';
import { keep, type Player } from '../Player';
import { recordFight } from '../playerActions';
import { roleBaseOf } from '../playerBrief';
import { topPlayers } from '../ranking';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { keepDaily } from '../time/periodic';

/** `stars` holds the conditions met on each cleared level, from the first. Others than beginners have cleared some. */
const towerOf = keep('eternityTower', player => {
  const cleared = player.isBeginner ? 0 : Math.max(0, Math.floor((roleOf(player).level - 60) / 5));
  const stars = Array.from({ length: cleared }, (_, i) => [1, 2, 3].slice(0, cleared - i));
  return { stars, claimed: [] as number[] };
});
const todayOf = keepDaily('eternityAttempts', () => ({ used: 0, bought: 0 }));

const clearedOf = (player: Player): number => towerOf(player).stars.length;
const attemptsOf = (player: Player): number => ETERNAL_TOWER_FIGHTS + todayOf(player).bought - todayOf(player).used;
export const starsOf = (player: Player): number => towerOf(player).stars.flat().length;

/** The row of a level that the player may fight now. */
function checkLevel(player: Player, level: number) {
  checkOpen(player, EFuncType.EternityTower);
  const row = tables.TowSeniorInfCfg.get(level) ?? refuse(Refusal.BadRequest);
  if (level > clearedOf(player) + 1) refuse(Refusal.NotReached);
  if (attemptsOf(player) < 1) refuse(Refusal.Times);
  return row;
}

/** A lost fight uses its attempt too. Stars once won are kept. */
function challenge(player: Player, level: number): null {
  const row = checkLevel(player, level);
  const battle = fight(player, {
    type: BattleType.EternityTower,
    formation: FormationType.EternityTower_ATK,
    enemy: monstersOf(row.mon),
    stars: row.allStarCon,
  });
  const { stars } = towerOf(player);
  const prize = level > stars.length ? row.firstReward : row.reward;
  todayOf(player).used++;
  if (battle.isWon) stars[level - 1] = [...new Set([...(stars[level - 1] ?? []), ...battle.stars])];
  // The reply goes first: the result screen reads the new level.
  player.push(ProtoDef.TowerEternityFight, {
    level: stars.length,
    surplusBattleNum: attemptsOf(player),
    ...(battle.isWon && { msgEternalLevelStar: { level, star: stars[level - 1] } }),
  });
  sendFight(player, battle, [RewardType.TowerEternity, battle.isWon ? prize : []]);
  return null;
}

function sweep(player: Player, level: number) {
  const row = checkLevel(player, level);
  if (towerOf(player).stars[level - 1]?.length !== MAX_STARS) refuse(Refusal.NotReached);
  todayOf(player).used++;
  // The tower's own reward type would wait for a battle.
  reward(player, RewardType.DEFAULT, row.reward);
  recordFight(player, BattleType.EternityTower);
  return { surplusBattleNum: attemptsOf(player) };
}

function buyAttempt(player: Player) {
  checkOpen(player, EFuncType.EternityTower);
  const today = todayOf(player);
  const row = [...tables.TowSeniorAddTimesCfg.values()].find(({ times }) => times === today.bought + 1);
  pay(player, (row ?? refuse(Refusal.Times)).cost.slice(0, 1));
  today.bought++;
  return { surplusBattleNum: attemptsOf(player), buyNum: today.bought };
}

function claim(player: Player, id: number) {
  const goal = tables.TowSeniorInfAchCfg.get(id) ?? refuse(Refusal.BadRequest);
  const { claimed } = towerOf(player);
  if (starsOf(player) < goal.star) refuse(Refusal.NotReached);
  if (claimed.includes(id)) refuse(Refusal.Received);
  claimed.push(id);
  reward(player, RewardType.DEFAULT, goal.rew);
  return { id };
}

export default {
  answers: {
    [ProtoDef.TowerEternityData]: player => ({
      level: clearedOf(player),
      surplusBattleNum: attemptsOf(player),
      buyNum: todayOf(player).bought,
      msgEternalLevelStar: towerOf(player).stars.map((star, i) => ({ level: i + 1, star })),
      starRew: towerOf(player).claimed,
    }),
    [ProtoDef.TowerEternityFight]: (player, { level }) => challenge(player, level),
    [ProtoDef.TowerEternitySweep]: (player, { level }) => sweep(player, level),
    [ProtoDef.TowerEternityBuy]: buyAttempt,
    [ProtoDef.TowerEternityRewGet]: (player, { id }) => claim(player, id),
    [ProtoDef.TowerEternityRank]: viewer => ({
      msgEternalRank: topPlayers(viewer, clearedOf).map(({ player, rank, score }) => ({
        ranking: rank,
        level: score,
        roleBase: roleBaseOf(player),
      })),
    }),
  },
} satisfies Feature;
