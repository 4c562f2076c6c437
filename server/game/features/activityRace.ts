import { EActivityType as Kind } from '#enums/activity';
import { BattleType } from '#enums/battle';
import { ProtoDef } from '#enums/ProtoDef';
import { RANK_MAIL } from '../../tables/activityGoals';
import { activityKind, rowsOfPeriod } from '../activityKind';
import type { ActivityPeriod } from '../activityPeriods';
import { claimedTiers, nameOf, nonePaid } from '../activityPrizes';
import type { Feature } from '../feature';
import { sendMail } from '../mail';
import { keep, type Player } from '../Player';
import { PlayerAction } from '../playerActions';
import { roleBaseOf } from '../playerBrief';
import { type Ranked, topPlayers } from '../ranking';
import { roleOf } from '../role';

// The race counts ladder fights, pays tiers on the way, and ranks the players at its end.

const UNRANKED = -1;
/** A computer player's fights in a whole period, for each of its levels. */
const FIGHTS_PER_LEVEL = 0.45;
/** The share of them that it has fought when the period begins. */
const HEAD_START = 0.1;

const race = activityKind(Kind.Act6230, 'BusCumulativeTaskCfg', () => ({ ...nonePaid(), operateNum: 0 }));
const tiers = claimedTiers(race, ({ count }, { operateNum }) => operateNum >= count);

/** The player's last entry in each race, by activity id. It outlasts its period, for the rankings of others. */
const entriesOf = keep('raceEntries', (): Record<number, ActivityPeriod & { count: number }> => ({}));

function countOf(player: Player, { activityId, startTime, endTime }: ActivityPeriod): number {
  if (player.isComputer) {
    const passed = Math.min(1, HEAD_START + (player.game.now - startTime) / (endTime - startTime));
    return Math.floor(roleOf(player).level * FIGHTS_PER_LEVEL * passed);
  }
  // Periods count from each role's creation: those that overlap compete.
  const entry = entriesOf(player)[activityId];
  return entry && entry.endTime >= startTime && entry.startTime <= endTime ? entry.count : 0;
}

const rankingOf = (player: Player, period: ActivityPeriod): Ranked[] =>
  topPlayers(player, each => countOf(each, period));

const entryOf = ({ player, rank, score }: Ranked) => ({
  ranking: rank,
  operateNum: score,
  roleBase: roleBaseOf(player),
});

function info(player: Player, activityId: number) {
  const { operateNum, paid } = race.get(player, activityId).state;
  return { activityId, operateNum, temId: paid };
}

function countFights(player: Player, amount: number): void {
  for (const { activityId, num, startTime, endTime, state } of race.running(player)) {
    state.operateNum += amount;
    entriesOf(player)[activityId] = { activityId, num, startTime, endTime, count: state.operateNum };
    player.push(ProtoDef.ActDataUpdate6230, { activityId, operateNum: state.operateNum });
  }
}

race.onEnd((player, activity) => {
  const { operateNum } = activity.state;
  const rank = rankingOf(player, activity).find(each => each.player === player)?.rank ?? Infinity;
  const row = rowsOfPeriod('BusActCumulativeRankCfg', activity).find(
    ({ count, times }) => rank <= count.max && operateNum >= times,
  );
  if (row) sendMail(player, { tid: RANK_MAIL, params: [nameOf(activity), rank], awards: row.reward });
});

export default {
  answers: {
    [ProtoDef.ActData6230]: (player, { activityId }) => info(player, activityId),
    [ProtoDef.ActGetReward6230]: (player, { activityId, temId }) => {
      tiers.claim(player, activityId, temId);
      return { activityId, temId };
    },
    [ProtoDef.ActRankData6230]: (player, { activityId }) => {
      const activity = race.get(player, activityId);
      const ranking = rankingOf(player, activity);
      const own = ranking.find(each => each.player === player) ?? {
        player,
        rank: UNRANKED,
        score: activity.state.operateNum,
      };
      return { activityId, roleRank: entryOf(own), msgOperateRank: ranking.map(entryOf) };
    },
  },
  activityFlags: { [Kind.Act6230]: tiers.isAnyReady },
  onAction(player, { kind, detail, amount }) {
    if (kind === PlayerAction.Fight && detail === BattleType.ARENA_DEFENCE1) countFights(player, amount);
  },
} satisfies Feature;
