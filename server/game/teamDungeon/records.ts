import { TEAM_SIZE } from '#enums/teamDungeon';
import type { TeamCopyRank } from '#formats/messages/teamDungeon';
import type { Game } from '../Game';
import { type Player, share } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { rankPlayers } from '../ranking';
import { clearedCopyOf } from './progress';
import { playersOf, type Team } from './teams';

interface TeamRecord {
  rids: number[];
  copyId: number;
  /** 0 for computer players alone. */
  serverId: number;
}

const LISTED_TEAMS = 50;

/** The best copy of each trio, in the order in which they were cleared. Computer players were there first. */
const recordsOf = share('dungeonRecords', (game): TeamRecord[] => {
  const ranked = rankPlayers(game.computers, clearedCopyOf);
  return Array.from({ length: Math.floor(ranked.length / TEAM_SIZE) }, (_, i) => {
    const trio = ranked.slice(i * TEAM_SIZE, (i + 1) * TEAM_SIZE);
    return { rids: trio.map(({ player }) => player.rid), copyId: trio.at(-1)!.score, serverId: 0 };
  });
});

export function recordVictory(game: Game, team: Team): void {
  const records = recordsOf(game);
  const rids = team.members.map(({ rid }) => rid);
  const former = records.find(record => record.rids.every(rid => rids.includes(rid)));
  if (former && former.copyId >= team.copyId) return;
  if (former) records.splice(records.indexOf(former), 1);
  const serverId = playersOf(game, team).find(({ isComputer }) => !isComputer)?.record.serverId ?? 0;
  records.push({ rids, copyId: team.copyId, serverId });
}

/** The sample player has cleared copies from the start: together with the two computer players who are as far. */
function addStartingRecord(player: Player): void {
  const { game, rid, record } = player;
  const copyId = clearedCopyOf(player);
  if (!copyId || recordsOf(game).some(({ rids }) => rids.includes(rid))) return;
  const distance = (other: Player) => Math.abs(clearedCopyOf(other) - copyId);
  const mates = [...game.computers].sort((a, b) => distance(a) - distance(b)).slice(0, TEAM_SIZE - 1);
  recordsOf(game).push({ rids: [rid, ...mates.map(mate => mate.rid)], copyId, serverId: record.serverId });
}

export function rankingFor(player: Player): TeamCopyRank[] {
  const { game, record } = player;
  addStartingRecord(player);
  return recordsOf(game)
    .filter(({ serverId }) => !serverId || serverId === record.serverId)
    .sort((a, b) => b.copyId - a.copyId)
    .slice(0, LISTED_TEAMS)
    .map(({ rids, copyId }, i) => ({ rank: i + 1, copyId, cells: rids.map(rid => roleBaseOf(game.find(rid)!)) }));
}
