import { BracketReward, DIAMOND_GROUPS, JJCCrossState as State } from '#enums/arenas';
import type { ArenaFormation3v3WrapInfo, ArenaKing4Proto } from '#formats/messages/crossArena';
import { tables } from '../../../tables';
import { PLACE_NAMES } from '../../../tables/crossArena';
import { CROSS_ARENA } from '../../../tables/rules';
import type { Game } from '../../Game';
import { sendMail } from '../../mail';
import { type Player, share } from '../../Player';
import { type Ranked, rankPlayers } from '../../ranking';
import { Schedule } from '../../time/Schedule';
import { startingTeamsOf } from '../teams';
import { type Bracket, newBracket, placesOf, playersOf, playRound } from './bracket';
import { athleteOf, type Entry, newEntry, shownTeamsOf } from './entrants';

export const WEEK = new Schedule({
  'mon 00:00': State.APPLY_B,
  [`tue ${CROSS_ARENA.signUpEnds}`]: State.APPLY_E,
  [`tue ${CROSS_ARENA.meleeBegins}`]: State.PREMATCH_B,
  [`fri ${CROSS_ARENA.meleeEnds}`]: State.PREMATCH_E,
  'sat 10:00': State.STONE_8_4_B,
  'sat 11:00': State.STONE_8_4_E,
  'sat 14:00': State.STONE_4_2_B,
  'sat 15:00': State.STONE_4_2_E,
  'sat 20:00': State.STONE_2_1_B,
  'sat 21:00': State.STONE_2_1_E,
  'sun 10:00': State.KING_8_4_B,
  'sun 11:00': State.KING_8_4_E,
  'sun 14:00': State.KING_4_2_B,
  'sun 15:00': State.KING_4_2_E,
  'sun 20:00': State.KING_2_1_B,
  'sun 21:00': State.KING_2_1_E,
});

export interface Season {
  /** When its sign-up began. */
  begins: number;
  /** How far it has been played. */
  state: State;
  entries: Record<number, Entry | undefined>;
  groups: Bracket[];
  kingBracket: Bracket;
}

type King = ArenaKing4Proto & { formation: ArenaFormation3v3WrapInfo };

const KINGS = 4;
const PAST_SEASONS = 2;

export const storeOf = share('crossSeason', () => ({ season: null as Season | null }));

const kingOf = (player: Player, entry: Entry, rank: number): King => ({
  ...athleteOf(player, entry),
  rank,
  formation: shownTeamsOf(player, entry.teams),
});

/** The four best of each finished season. A new server has a short past, won by computer players. */
export const kingsOf = share('crossKings', game => ({
  seasons: Array.from({ length: PAST_SEASONS }, (_, season) =>
    Array.from({ length: KINGS }, (_, i) => {
      const player = game.computers[PAST_SEASONS * (i + 1) - 1 - season];
      return kingOf(player, newEntry(player, startingTeamsOf(player)), i + 1);
    }),
  ),
}));

export const rankingOf = (game: Game, { entries }: Season): Ranked[] =>
  rankPlayers(game.everybody(), ({ rid }) => entries[rid]?.point ?? 0);

/** From 1; 0 for a player in no group. */
export const groupOf = ({ groups }: Season, rid: number): number =>
  groups.findIndex(group => playersOf(group).includes(rid)) + 1;

function mailPlace(game: Game, rid: number, kind: BracketReward, place: number, group?: number): void {
  const player = game.find(rid)!;
  const row = [...tables.ArenaTypeRewardCfg.values()].find(({ type, subType }) => type === kind && subType === place);
  if (row && !player.isComputer)
    sendMail(player, { tid: row.mailId, params: [group ?? PLACE_NAMES.get(place)!], awards: row.reward });
}

/** Pays the melee, and deals the best into the groups like cards. */
function endMelee(game: Game, season: Season): void {
  const ranking = rankingOf(game, season);
  for (const { player, score } of ranking) {
    const band = [...tables.ArenaCrossRewardCfg.values()].find(row => row.minPoint <= score && score <= row.maxPoint);
    if (band && !player.isComputer) sendMail(player, { tid: band.mailId, params: [score], awards: band.reward });
  }
  const promoted = ranking.slice(0, DIAMOND_GROUPS * CROSS_ARENA.bracketSize).map(({ player }) => player.rid);
  season.groups = Array.from({ length: DIAMOND_GROUPS }, (_, group) =>
    newBracket(promoted.filter((_, i) => i % DIAMOND_GROUPS === group)),
  );
  for (const rid of promoted)
    mailPlace(game, rid, BracketReward.Promotion, CROSS_ARENA.bracketSize, groupOf(season, rid));
}

function endDiamondRounds(game: Game, season: Season): void {
  const places = season.groups.map(placesOf);
  for (const { rid, place } of places.flat()) mailPlace(game, rid, BracketReward.Diamond, place);
  season.kingBracket = newBracket(places.map(([winner]) => winner.rid));
}

function endKingRounds(game: Game, { kingBracket, entries }: Season): void {
  const places = placesOf(kingBracket);
  for (const { rid, place } of places) mailPlace(game, rid, BracketReward.King, place);
  kingsOf(game).seasons.push(places.slice(0, KINGS).map(({ rid }, i) => kingOf(game.find(rid)!, entries[rid]!, i + 1)));
}

/** A round is fought when its window ends. */
function playUntil(game: Game, season: Season, target: State): void {
  const sideOf = (rid: number) => [game.find(rid)!, season.entries[rid]!.teams] as const;
  while (season.state < target) {
    const state: State = ++season.state;
    if (state > State.PREMATCH_E && state % 2 === 0)
      for (const bracket of state > State.STONE_2_1_E ? [season.kingBracket] : season.groups)
        playRound(bracket, sideOf);
    if (state === State.PREMATCH_E) endMelee(game, season);
    else if (state === State.STONE_2_1_E) endDiamondRounds(game, season);
    else if (state === State.KING_2_1_E) endKingRounds(game, season);
    game.state.changed();
  }
}

function newSeason(game: Game, begins: number): Season {
  const entries = Object.fromEntries(game.computers.map(one => [one.rid, newEntry(one, startingTeamsOf(one))]));
  return { begins, state: State.APPLY_B, entries, groups: [], kingBracket: [] };
}

/**
 * The running season, played up to the clock. A whole season is some 150 fights, so weeks in which no person looks
 * at the arena are not played. `prepare` runs before the season catches up.
 */
export function currentSeason(game: Game, prepare?: (season: Season) => void): Season {
  const store = storeOf(game);
  const { name: state, season: begins } = WEEK.at(game.now);
  if (store.season?.begins !== begins) {
    if (store.season) playUntil(game, store.season, State.KING_2_1_E);
    store.season = newSeason(game, begins);
    game.state.changed();
  }
  prepare?.(store.season);
  playUntil(game, store.season, state);
  return store.season;
}

/** Keeps a season going while a person takes part, so that its mails arrive in time. */
export function tickSeason(game: Game, now: number, before: number): void {
  const { season } = storeOf(game);
  if (!season || !WEEK.begun(before, now).length) return;
  if (!game.everybody().some(({ rid, isComputer }) => !isComputer && season.entries[rid])) return;
  const { name: state, season: begins } = WEEK.at(now);
  playUntil(game, season, begins === season.begins ? state : State.KING_2_1_E);
}
