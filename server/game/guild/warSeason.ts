/** The seasons of the guild war: applications, groups, six rounds, and the leagues that follow from them. */

import { GuildBattleState, GuildLevel, GuildPosition } from '#enums/guild';
import { WAR_ROUNDS } from '#enums/guildModes';
import type { GFactionBase } from '#formats/messages/guild';
import { tables } from '../../tables';
import { LEAGUE_NAMES } from '../../tables/guildWar';
import { GUILD_WAR } from '../../tables/rules';
import type { Game } from '../Game';
import { sendMail } from '../mail';
import { share } from '../Player';
import { roleOf } from '../role';
import { startOfWeek } from '../time/calendar';
import { type Phase, Schedule } from '../time/Schedule';
import { findGuild, type Guild, guildsOf } from './guilds';
import { factionBaseOf, membersOf, presidentOf } from './members';
import { attackByComputers, type Match, makeTeam, pointsOf, type Team, type WarLogs } from './warRound';

const { Apply, Fighting, FightEnd, ActivityEnd } = GuildBattleState;

export const WAR = new Schedule<GuildBattleState>({
  'mon 00:00': Apply,
  ...Object.fromEntries(
    ['tue', 'wed', 'thu', 'fri', 'sat'].flatMap(day => [
      [`${day} ${GUILD_WAR.roundBegins}`, Fighting],
      [`${day} ${GUILD_WAR.roundEnds}`, FightEnd],
    ]),
  ),
  [`sun ${GUILD_WAR.roundBegins}`]: Fighting,
  [`sun ${GUILD_WAR.lastRoundEnds}`]: ActivityEnd,
});

/** A guild in one season. It stays in the rankings if it is dissolved. */
export interface Entry {
  faction: GFactionBase;
  president: string;
  /** Its members at the season's start, for the power that rankings show. */
  rids: number[];
  league: GuildLevel;
  groupId: number;
  /** From the finished rounds: see `pointOf`. */
  point: number;
}

interface Group {
  id: number;
  league: GuildLevel;
  /** Its number within the league, from 1. */
  num: number;
}

export interface War {
  /** Phases up to this time have been run. */
  time: number;
  season: number;
  round: number;
  isFighting: boolean;
  /** By guild id; a guild that is not listed is in Bronze. */
  leagues: Record<number, GuildLevel>;
  applied: number[];
  entries: Entry[];
  groups: Group[];
  matches: Match[];
  logs: WarLogs;
  /** The three best of the King league, for each finished season. */
  honours: Entry[][];
}

const GROUP_SIZE = 4;
/** A new server plays so many seasons among its sample guilds, so that there is an honour roll. */
const PAST_SEASONS = 2;
const { Bronze, Silver, Platinum, King } = GuildLevel;
/** By the sample guilds' ids. */
const FIRST_LEAGUES = { 1: King, 2: King, 3: King, 4: King, 5: Platinum, 6: Platinum, 7: Silver };

const stateOf = share(
  'guildWar',
  (game): War => ({
    time: startOfWeek(game.now, -PAST_SEASONS),
    season: 1,
    round: 0,
    isFighting: false,
    leagues: { ...FIRST_LEAGUES },
    applied: [],
    entries: [],
    groups: [],
    matches: [],
    logs: {},
    honours: [],
  }),
);
/** Seasons that ended before this time only fill the honour roll. */
const originOf = share('guildWarOrigin', game => ({ time: game.now }));

/** The war as it stands now: every phase that has begun since the last call is run first. */
export function warOf(game: Game): War {
  const war = stateOf(game);
  const { now } = game;
  const origin = originOf(game).time;
  for (const phase of WAR.begun(war.time, now)) {
    if (phase.name === Apply) beginSeason(war);
    else if (phase.name === Fighting) beginRound(game, war);
    else endRound(game, war, WAR.at(phase.begins - 1));
    if (phase.name === ActivityEnd) endSeason(game, war, phase.begins, phase.begins > origin);
  }
  war.time = now;
  const phase = WAR.at(now);
  if (phase.name === Fighting) for (const match of war.matches) attackByComputers(game, war.logs, match, phase, now);
  return war;
}

export const entryOf = (war: War, guildId: number): Entry | undefined =>
  war.entries.find(({ faction }) => faction.id === guildId);

export const leagueOf = (war: War, guildId: number): GuildLevel => war.leagues[guildId] ?? Bronze;

const teamOf = (war: War, wanted: number): Team | undefined =>
  war.matches.flat().find(({ guildId }) => guildId === wanted);

/** The points of the season so far. Those of the running round count at once, its victory points when it ends. */
export const pointOf = (war: War, { faction, point }: Entry): number =>
  point + (war.isFighting ? pointsOf(teamOf(war, faction.id)) : 0);

const byPoints = (war: War, entries: Entry[]): Entry[] => entries.sort((a, b) => pointOf(war, b) - pointOf(war, a));

export const groupRanking = (war: War, id: number): Entry[] =>
  byPoints(
    war,
    war.entries.filter(({ groupId }) => groupId === id),
  );

export const leagueRanking = (war: War, wanted: number): Entry[] =>
  byPoints(
    war,
    war.entries.filter(({ league }) => league === wanted),
  );

function beginSeason(war: War): void {
  Object.assign(war, { season: war.season + 1, round: 0, applied: [], entries: [], groups: [], matches: [], logs: {} });
}

/** Officers who are computer players apply at the last moment. */
const hasApplied = (game: Game, war: War, guild: Guild): boolean =>
  war.applied.includes(guild.id) ||
  guild.members.some(({ rid, post }) => post !== GuildPosition.Member && game.find(rid)?.isComputer);

/** Cuts each league, from the highest down, into groups. What is left over joins the league's last group. */
function formGroups(game: Game, war: War): void {
  const applicants = guildsOf(game).filter(guild => hasApplied(game, war, guild));
  if (applicants.length < 2) return;
  for (const league of [King, Platinum, Silver, Bronze]) {
    const guilds = applicants.filter(({ id }) => leagueOf(war, id) === league);
    const groupCount = Math.max(1, Math.round(guilds.length / GROUP_SIZE));
    for (const [i, guild] of guilds.entries()) {
      const num = i / GROUP_SIZE + 1;
      if (Number.isInteger(num) && num <= groupCount) war.groups.push({ id: war.groups.length + 1, league, num });
      const president = roleOf(presidentOf(game, guild)).nick;
      const rids = guild.members.map(({ rid }) => rid);
      war.entries.push({
        faction: factionBaseOf(guild),
        president,
        rids,
        league,
        groupId: war.groups.length,
        point: 0,
      });
    }
  }
}

/** The ids of the guilds that meet each other. A guild that is alone in its group meets those of the nearest one. */
function circlesOf(war: War): number[][] {
  const circles: number[][] = [];
  for (const { id } of war.groups) {
    const ids = war.entries.filter(({ groupId }) => groupId === id).map(({ faction }) => faction.id);
    const above = circles.at(-1);
    if (above && (above.length === 1 || ids.length === 1)) above.push(...ids);
    else circles.push(ids);
  }
  return circles;
}

/** Within a circle each guild meets the others in turn. In one of odd size one of them has no opponent. */
function beginRound(game: Game, war: War): void {
  war.isFighting = true;
  if (++war.round === 1) formGroups(game, war);
  war.matches = circlesOf(war).flatMap(ids => {
    const [first, ...others] = ids.length % 2 ? [...ids, 0] : ids;
    const shift = (WAR_ROUNDS - war.round) % others.length;
    const seats = [first, ...others.slice(shift), ...others.slice(0, shift)];
    return seats
      .slice(0, seats.length / 2)
      .map((guildId, i) => [guildId, seats[seats.length - 1 - i]].flatMap(one => findGuild(game, one) ?? []))
      .map(guilds => guilds.map(guild => makeTeam(game, guild)));
  });
}

function endRound(game: Game, war: War, round: Phase<GuildBattleState>): void {
  war.isFighting = false;
  for (const match of war.matches) {
    attackByComputers(game, war.logs, match, round, round.ends);
    for (const [i, team] of match.entries()) {
      const rival = match[1 - i];
      const hasWon = !rival || pointsOf(team) > pointsOf(rival);
      entryOf(war, team.guildId)!.point += pointsOf(team) + (hasWon ? GUILD_WAR.pointsForVictory : 0);
    }
  }
}

function endSeason(game: Game, war: War, time: number, counts: boolean): void {
  war.honours.push(leagueRanking(war, King).slice(0, 3));
  if (!counts) return;
  for (const entry of war.entries) {
    const { faction, league, groupId } = entry;
    const { upMin, upMax, keepMax } = tables.SociatyMathCfg.get(league)!;
    const place = groupRanking(war, groupId).indexOf(entry) + 1;
    war.leagues[faction.id] = league + (upMin <= place && place <= upMax ? 1 : place > keepMax ? -1 : 0);
    payGuild(game, war, entry, time);
  }
}

/** Pays the members who were in the guild when the season's rounds began. */
function payGuild(game: Game, war: War, entry: Entry, time: number): void {
  const guild = findGuild(game, entry.faction.id);
  const rank = leagueRanking(war, entry.league).indexOf(entry) + 1;
  const band = [...tables.SociatyBattleCraftCfg.values()].find(
    ({ gradType, minRank }) => gradType === entry.league && rank <= minRank,
  );
  if (!guild || !band) return;
  const letter = { tid: band.mailId, params: [LEAGUE_NAMES[entry.league], rank], awards: band.reward, time };
  for (const member of membersOf(game, guild)) if (entry.rids.includes(member.rid)) sendMail(member, letter);
}
