import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { DEFAULT_FREE_FIGHTS, FREE_FIGHTS_SETTING, PkType, RankRewardType } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { ResponseOf } from '#formats/messages';
import type { GAreanPoint } from '#formats/messages/ladder';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { ladderRefusals, RANK_MAILS } from '../../tables/ladder';
import { Deed, recordDeed } from '../deeds';
import type { Feature } from '../feature';
import { type Battle, campOf, fight, findReport, storeReport } from '../fight';
import { checkOpen, isOpen } from '../functions';
import type { Game } from '../Game';
import { pay, receive, reward } from '../goods';
import { defencePowerOf, drawOpponents, join, ladderOf, rankIn, rowOf, standingOf } from '../ladderStandings';
import { sendMail } from '../mail';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { keepDaily, keepWeekly } from '../time/periodic';
import { Schedule } from '../time/Schedule';

const { NoDefence, NoOpponent, BoxClosed, BoxTaken } = ladderRefusals.codes;
const { ARENA_ATK, ARENA_DEF } = FormationType;

const LISTED_PLAYERS = 100;
const KEPT_RECORDS = 20;
/** Between equals a fight moves half of this. */
const MOST_POINTS = 40;
const DIAMONDS_PER_RANK = 10;

const DAYS = new Schedule({ '12:00': 'attack', '21:00': 'pay' });
const SEASONS = new Schedule({ 'mon 00:00': 'season' });

const todayOf = keepDaily('ladderToday', () => ({ fights: 0 }));
const weekOf = keepWeekly('ladderWeek', () => ({ fights: 0, boxes: [] as number[] }));

const hasFreeFight = (player: Player): boolean =>
  todayOf(player).fights < (setting(FREE_FIGHTS_SETTING) || DEFAULT_FREE_FIGHTS);

function hasReadyBox(player: Player): boolean {
  const { fights, boxes } = weekOf(player);
  return [...tables.ArenaBoxCfg.values()].some(({ boxId, count }) => fights >= count && !boxes.includes(boxId));
}

function checkJoined(player: Player): void {
  checkOpen(player, EFuncType.JJC);
  if (!join(player)) refuse(NoDefence);
}

function renewOpponents(player: Player): void {
  standingOf(player).opponents = drawOpponents(player).map(({ rid }) => rid);
}

function infoOf(player: Player): ResponseOf<ProtoDef.onArenaGetInfoReq_110001> {
  const standing = standingOf(player);
  if (join(player) && !standing.opponents.length) renewOpponents(player);
  const ladder = ladderOf(player);
  const rank = rankIn(ladder, player);
  standing.bestRank ||= rank;
  const opponents = standing.opponents.flatMap(rid => player.game.find(rid) ?? []).filter(join);
  return {
    pkCount: weekOf(player).fights,
    pkCountBoxIds: weekOf(player).boxes,
    pkCountToday: todayOf(player).fights,
    point: standing.point,
    power: defencePowerOf(player),
    rank,
    bestRank: standing.bestRank,
    opponents: opponents.map(opponent => rowOf(ladder, opponent)),
  };
}

function ranksOf(player: Player): ResponseOf<ProtoDef.onArenaGetInfoReq_110002> {
  const ladder = ladderOf(player);
  return { ranks: ladder.slice(0, LISTED_PLAYERS).map(entry => rowOf(ladder, entry.player)) };
}

/** Renews the screens of a player whose points have changed. */
function pushStanding(player: Player): void {
  if (player.isComputer) return;
  player.push(ProtoDef.onArenaGetInfoReq_110001, infoOf(player));
  player.push(ProtoDef.onArenaGetInfoReq_110002, ranksOf(player));
}

// --- Fights --------------------------------------------------------------------------------

const attack = (attacker: Player, defender: Player): Battle =>
  fight(attacker, { type: BattleType.ARENA_DEFENCE1, formation: ARENA_ATK, enemy: campOf(defender, ARENA_DEF) });

/** Moves points from the loser to the winner, the more the less the win was expected, and writes both records. */
function settle(attacker: Player, defender: Player, { isWon, report }: Battle): GAreanPoint[] {
  const { game } = attacker;
  const [winner, loser] = isWon ? [attacker, defender] : [defender, attacker];
  const lead = standingOf(winner).point - standingOf(loser).point;
  const stake = Math.max(1, Math.round(MOST_POINTS / (1 + 10 ** (lead / 400))));
  // A player with 0 points would drop off the ladder.
  const moved = Math.min(stake, standingOf(loser).point - 1);
  standingOf(winner).point += moved;
  standingOf(loser).point -= moved;

  const ladder = ladderOf(attacker.isComputer ? defender : attacker);
  const facts = { reportId: storeReport(game, report), time: game.now, attackId: attacker.rid };
  const points = [attacker, defender].map(player => {
    const standing = standingOf(player);
    const isWin = player === winner;
    const point = isWin ? moved : -moved;
    const record = { ...facts, opponent: rowOf(ladder, isWin ? loser : winner), point, isWin };
    if (!player.isComputer) standing.records = [...standing.records, record].slice(-KEPT_RECORDS);
    return { rid: player.rid, point, currPoint: standing.point };
  });
  standingOf(defender).hasUnreadRecord = true;
  defender.push(ProtoDef.onArenaReportRedDotReq_110012, {});
  pushStanding(defender);
  return points;
}

/** One of the offered opponents, or somebody against whom the player lost. */
function findTarget(player: Player, rid: number): Player {
  const { opponents, records } = standingOf(player);
  const isAllowed = opponents.includes(rid) || records.some(({ opponent, isWin }) => opponent.id === rid && !isWin);
  const target = isAllowed ? player.game.find(rid) : undefined;
  return target && join(target) ? target : refuse(NoOpponent);
}

function challenge(player: Player, rid: number): null {
  checkJoined(player);
  const target = findTarget(player, rid);
  const battle = attack(player, target);
  if (!hasFreeFight(player)) pay(player, [prop(Item.ArenaTicket)]);
  todayOf(player).fights++;
  weekOf(player).fights++;

  const standing = standingOf(player);
  const oldRank = rankIn(ladderOf(player), player);
  const points = settle(player, target, battle);
  const newRank = rankIn(ladderOf(player), player);
  const gold = newRank < oldRank ? Math.max(0, standing.bestRank - newRank) * DIAMONDS_PER_RANK : 0;
  if (gold) {
    standing.bestRank = newRank;
    receive(player, [diamonds(gold)]);
  }
  renewOpponents(player);

  player.push(ProtoDef.onArenaPkReq_110004, {
    result: battle.report,
    points,
    type: PkType.Fight,
    oldRank,
    newRank,
    gold,
  });
  pushStanding(player);
  recordDeed(player, Deed.Fight, { detail: BattleType.ARENA_DEFENCE1 });
  if (battle.isWon) recordDeed(player, Deed.Win, { detail: BattleType.ARENA_DEFENCE1 });
  return null;
}

// --- The clock -----------------------------------------------------------------------------

const entrantsOf = (game: Game): Player[] =>
  game.everybody().filter(player => !player.isComputer && standingOf(player).point > 0);

function payRanks(game: Game, type: RankRewardType): void {
  for (const player of entrantsOf(game)) {
    const rank = rankIn(ladderOf(player), player);
    const band = [...tables.PvpRewardCfg.values()].find(
      ({ rewardType, rankingMin, rankingMax }) => rewardType === type && rankingMin <= rank && rank <= rankingMax,
    );
    if (band) sendMail(player, { tid: RANK_MAILS[type], params: [rank], awards: band.reward });
  }
}

function letComputersAttack(game: Game): void {
  for (const player of entrantsOf(game)) {
    const attacker = drawOpponents(player).find(({ isComputer }) => isComputer);
    if (attacker) settle(attacker, player, attack(attacker, player));
  }
}

function tick(game: Game, now: number, before: number): void {
  const phases = [...DAYS.begun(before, now), ...SEASONS.begun(before, now)].sort((a, b) => a.begins - b.begins);
  for (const { name } of phases) {
    if (name === 'attack') letComputersAttack(game);
    else payRanks(game, name === 'pay' ? RankRewardType.Daily : RankRewardType.Season);
    if (name === 'season') for (const player of game.everybody()) standingOf(player).point = 0;
    game.state.changed();
  }
}

export default {
  answers: {
    [ProtoDef.onArenaGetInfoReq_110001](player) {
      checkOpen(player, EFuncType.JJC);
      if (standingOf(player).hasUnreadRecord) player.push(ProtoDef.onArenaReportRedDotReq_110012, {});
      return infoOf(player);
    },
    [ProtoDef.onArenaGetInfoReq_110002]: ranksOf,
    [ProtoDef.onArenaRefreshOpponentInfoReq_110003](player) {
      checkJoined(player);
      renewOpponents(player);
      return { opponents: infoOf(player).opponents };
    },
    [ProtoDef.onArenaPkReq_110004]: (player, { target }) => challenge(player, target),
    [ProtoDef.onArenaGetPkCountRewardsReq_110005](player, { boxId }) {
      const box = tables.ArenaBoxCfg.get(boxId) ?? refuse(Refusal.BadRequest);
      const { fights, boxes } = weekOf(player);
      if (fights < box.count) refuse(BoxClosed);
      if (boxes.includes(boxId)) refuse(BoxTaken);
      boxes.push(boxId);
      reward(player, RewardType.GET_ITEM, box.reward);
      return { pkCountBoxIds: boxes };
    },
    [ProtoDef.onArenaGetFightReportReq_110007](player) {
      standingOf(player).hasUnreadRecord = false;
      return { records: standingOf(player).records };
    },
    [ProtoDef.onArenaGetFightReportReq_110008](player, { reportId }) {
      if (!standingOf(player).records.some(record => record.reportId === reportId)) refuse(Refusal.Gone);
      const result = findReport(player.game, reportId);
      player.push(ProtoDef.onArenaPkReq_110004, { result, points: [], type: PkType.Replay });
      return null;
    },
    [ProtoDef.onArenaGetSeasonReq_110011]({ game }) {
      const { begins, ends } = SEASONS.at(game.now);
      return { begin: begins, end: ends };
    },
  },
  tick,
  redPoints: {
    [EFuncType.JJC]: player => isOpen(player, EFuncType.JJC) && (hasFreeFight(player) || hasReadyBox(player)),
  },
} satisfies Feature;
