import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RankFuncType, RankListType } from '#enums/rank';
import type { RequestOf } from '#formats/messages';
import type { GHistoryRank } from '#formats/messages/rankings';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { keep, type Player, share } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { rankPlayers, topPlayers } from '../ranking';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { clearedCopyOf } from '../teamDungeon/progress';
import { DAY } from '../time/calendar';
import { lastWonStageOf } from './campaign';
import { clearedFloorOf } from './tower';

type Milestone = Cfg<'ListRewardCfg'>;

const LISTED_ACHIEVERS = 5;
const levelOf = (player: Player): number => roleOf(player).level;

/** How far a player has come, by rank type. A mode with milestones of its own adds its measure. */
const MEASURES: Partial<Record<number, (player: Player) => number>> = {
  [RankFuncType.ThresHold]: player => lastWonStageOf(player),
  [RankFuncType.Tower]: player => clearedFloorOf(player),
  [RankFuncType.EMengDiGong]: player => clearedCopyOf(player),
  [RankFuncType.RoleLevel]: levelOf,
};

const milestones = (): Milestone[] =>
  [...tables.ListRewardCfg.values()].filter(({ listType }) => listType === RankListType.Milestone);
const progressOf = (player: Player, type: number): number => MEASURES[type]?.(player) ?? 0;

const claimedOf = keep('milestonesClaimed', (): number[] => []);
/** By server and milestone, the earliest first. */
const recordsOf = share('milestones', (): Record<string, { rid: number; time: number }[]> => ({}));

/** Computer players were there first: the further they have come, the earlier. */
function achieversOf({ game, record }: Player, { id, type, value }: Milestone) {
  const records = recordsOf(game);
  const key = `${record.serverId}:${id}`;
  records[key] ??= rankPlayers([...game.computers], player => progressOf(player, type))
    .filter(({ score }) => score >= value)
    .slice(0, LISTED_ACHIEVERS)
    .map(({ player, rank }) => ({ rid: player.rid, time: game.now - (40 - (id % 100) * 4) * DAY + rank * 40_123 }));
  return records[key];
}

function noteProgress(player: Player): void {
  for (const milestone of milestones()) {
    const achievers = achieversOf(player, milestone);
    if (achievers.length >= LISTED_ACHIEVERS || achievers.some(({ rid }) => rid === player.rid)) continue;
    if (progressOf(player, milestone.type) < milestone.value) continue;
    achievers.push({ rid: player.rid, time: player.game.now });
    player.game.state.changed();
  }
}

function describe(viewer: Player, milestone: Milestone): GHistoryRank[] {
  const everybody = viewer.game.everybody(viewer.record.serverId);
  const status = Number(claimedOf(viewer).includes(milestone.id));
  return achieversOf(viewer, milestone).map(({ rid, time }) => {
    const player = everybody.find(other => other.rid === rid);
    return { role: player && roleBaseOf(player), id: milestone.id, status, time };
  });
}

const find = ({ type, subtype }: RequestOf<ProtoDef.onHistoryRankRew>): Milestone =>
  milestones().find(row => row.type === type && row.value === subtype) ?? refuse(Refusal.BadRequest);

const isReached = (player: Player, milestone: Milestone): boolean =>
  milestone.showLv <= levelOf(player) && achieversOf(player, milestone).length > 0;

/** The rank types with something to claim, as last pushed to each player. */
const lastPushed = new WeakMap<Player, string>();

function pushClaimable(player: Player): void {
  noteProgress(player);
  const claimable = milestones().filter(row => isReached(player, row) && !claimedOf(player).includes(row.id));
  const type = [...new Set(claimable.map(row => row.type))];
  if (lastPushed.get(player) !== String(type)) player.push(ProtoDef.onHistoryRankRed, { type });
  lastPushed.set(player, String(type));
}

export default {
  answers: {
    [ProtoDef.onGetLvRank]: viewer => ({
      ranks: topPlayers(viewer, levelOf).map(({ player, rank }) => ({ role: roleBaseOf(player), rank })),
    }),
    [ProtoDef.onHistoryRank]: (player, { type }) => ({
      type,
      ranks: milestones().flatMap(row => (type.includes(row.type) ? describe(player, row).slice(0, 1) : [])),
    }),
    [ProtoDef.onHistoryRankRoles]: (player, request) => ({ ...request, ranks: describe(player, find(request)) }),
    [ProtoDef.onHistoryRankRew]: (player, request) => {
      const milestone = find(request);
      if (!isReached(player, milestone)) refuse(Refusal.NotReached);
      if (claimedOf(player).includes(milestone.id)) refuse(Refusal.Received);
      claimedOf(player).push(milestone.id);
      reward(player, RewardType.DEFAULT, milestone.reward);
      return { ...request, result: 0 };
    },
  },
  enter(player) {
    lastPushed.delete(player);
    pushClaimable(player);
  },
  tick(game) {
    for (const player of game.online) pushClaimable(player);
  },
} satisfies Feature;
