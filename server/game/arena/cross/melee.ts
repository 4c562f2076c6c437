import { JJCCrossState } from '#enums/arenas';
import { ProtoDef } from '#enums/ProtoDef';
import { EVideo } from '#enums/replays';
import type { ResponseOf } from '#formats/messages';
import { crossRefusals } from '../../../tables/crossArena';
import { prop } from '../../../tables/give';
import { Item } from '../../../tables/items';
import type { Formation } from '../../features/formation';
import { fightSeries, sendFight, storeReport } from '../../fight';
import { canPay, pay } from '../../goods';
import type { Player } from '../../Player';
import { refuse } from '../../refuse';
import { keepReplay } from '../../replayGallery';
import { keepDaily } from '../../time/periodic';
import { drawOpponents, movePoints } from '../points';
import { athleteOf, challengeOf } from './entrants';
import { rankingOf, type Season } from './season';

const { NoMelee, NoOpponent, NotSignedUp } = crossRefusals.codes;

const FREE_CHALLENGES = 5;
/** The screen shows three of them at a time. */
const OPPONENTS = 9;
const KEPT_LOGS = 20;

const todayOf = keepDaily('crossToday', () => ({ freeLeft: FREE_CHALLENGES }));

export const canChallenge = (player: Player): boolean =>
  todayOf(player).freeLeft > 0 || canPay(player, [prop(Item.ArenaTicket)]);

export function meleeOf(player: Player, season: Season): ResponseOf<ProtoDef.onArenaCrossPreMatchGetInfoReq_261005> {
  const { game } = player;
  const entry = season.entries[player.rid];
  if (!entry) return { point: 0, winNum: 0, lostNum: 0, challengeNum: 0, oppoents: [] };
  if (!entry.opponents.length)
    entry.opponents = drawOpponents(rankingOf(game, season), player, OPPONENTS).map(({ rid }) => rid);
  const { point, winNum, lostNum } = entry;
  const oppoents = entry.opponents.map(rid => athleteOf(game.find(rid)!, season.entries[rid]!));
  return { point, winNum, lostNum, challengeNum: todayOf(player).freeLeft, oppoents };
}

/** A best of three against an offered opponent's defence. The log keeps all fights, the gallery the deciding one. */
export function challenge(player: Player, season: Season, targetId: number, teams: Formation[]): void {
  const { game } = player;
  if (season.state !== JJCCrossState.PREMATCH_B) refuse(NoMelee);
  const own = season.entries[player.rid] ?? refuse(NotSignedUp);
  if (!own.opponents.includes(targetId)) refuse(NoOpponent);
  const target = game.find(targetId)!;
  const other = season.entries[targetId]!;
  const challenges = teams.map((_, team) => challengeOf([player, teams], [target, other.teams], team));
  const { battles, isWon } = fightSeries(player, challenges);
  if (todayOf(player).freeLeft > 0) todayOf(player).freeLeft--;
  else pay(player, [prop(Item.ArenaTicket)]);

  const gain = isWon ? movePoints(own, other) : -movePoints(other, own);
  // As a series of one, so that a replay waits for no other report.
  keepReplay(game, EVideo.JJCCross, { ...battles.at(-1)!.report, t: 1, o: 1 });
  const reportIds = battles.map(({ report }) => storeReport(game, report));
  const facts = { attackId: player.rid, reportId: reportIds[0], reportIds, time: game.now };
  const sides = [
    { rid: player.rid, entry: own, athlete: athleteOf(target, other), point: gain, isWin: isWon },
    { rid: targetId, entry: other, athlete: athleteOf(player, own), point: -gain, isWin: !isWon },
  ];
  for (const { entry, athlete, point, isWin } of sides) {
    entry[isWin ? 'winNum' : 'lostNum']++;
    entry.logs = [{ ...facts, athlete, point, isWin }, ...entry.logs].slice(0, KEPT_LOGS);
  }
  own.opponents = [];

  const points = sides.map(({ rid, point, entry }) => ({ rid, point, currPoint: entry.point }));
  player.push(ProtoDef.onArenaCrossPreMatchFightReq_261004, { points });
  sendFight(player, battles);
  if (!target.isComputer) target.push(ProtoDef.onArenaCrossPreMatchGetInfoReq_261005, meleeOf(target, season));
}
