import {
  BracketKind,
  CROSS_TEAMS,
  CrossFormation,
  DEFAULT_SIGN_UP_LEVEL,
  ROUNDS_OF,
  SIGN_UP_LEVEL_SETTING,
  JJCCrossState as State,
} from '#enums/arenas';
import { ProtoDef } from '#enums/ProtoDef';
import type { ResponseOf } from '#formats/messages';
import type { ArenaPromotedViewInfo, ArenaTimeItem } from '#formats/messages/crossArena';
import { crossRefusals } from '../../tables/crossArena';
import { Refusal } from '../../tables/errors';
import { type Bracket, playersOf } from '../arena/cross/bracket';
import { athleteOf, newEntry, shownTeamsOf } from '../arena/cross/entrants';
import { canChallenge, challenge, meleeOf } from '../arena/cross/melee';
import {
  currentSeason,
  groupOf,
  kingsOf,
  rankingOf,
  type Season,
  storeOf,
  tickSeason,
  WEEK,
} from '../arena/cross/season';
import { rankIn } from '../arena/points';
import { checkRows, startingTeamsOf } from '../arena/teams';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { findReport, sendReplay, sendSeries } from '../fight';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import type { Formation } from './formation';

const { LevelTooLow, NotSignedUp, SignUpOver } = crossRefusals.codes;
const LISTED_PLAYERS = 100;

interface Own {
  hasVisited: boolean;
  /** The last teams of any season. */
  attack?: Formation[];
  defence?: Formation[];
}

const ownOf = keep('crossArena', (): Own => ({ hasVisited: false }));

const hasLevel = (player: Player): boolean =>
  roleOf(player).level >= (setting(SIGN_UP_LEVEL_SETTING) || DEFAULT_SIGN_UP_LEVEL);

/** A sample player whose first visit comes after the sign-up counts as signed up, unless the groups are drawn. */
const seasonOf = (player: Player): Season =>
  currentSeason(player.game, season => {
    const own = ownOf(player);
    const isLate = WEEK.at(player.game.now).name > State.APPLY_B && season.state < State.PREMATCH_E;
    if (isLate && !own.hasVisited && !player.isBeginner && hasLevel(player))
      season.entries[player.rid] = newEntry(player, startingTeamsOf(player));
    own.hasVisited = true;
  });

function checkTeams(player: Player, heroIds: number[], totemIds: number[]): Formation[] {
  const rows = checkRows(player, CROSS_TEAMS, heroIds, totemIds);
  if (!rows.every(row => row.some(Boolean))) refuse(Refusal.NoHero);
  return rows.map((row, team) => ({ heroIds: row, totemId: totemIds[team] ?? 0 }));
}

/** Saving a defence during the sign-up is the sign-up. It can be changed until the melee ends. */
function deployDefence(player: Player, teams: Formation[]): void {
  const { state, entries } = seasonOf(player);
  if (!hasLevel(player)) refuse(LevelTooLow);
  if (state === State.APPLY_B) entries[player.rid] = newEntry(player, teams);
  else if (state === State.PREMATCH_B) (entries[player.rid] ?? refuse(NotSignedUp)).teams = teams;
  else refuse(SignUpOver);
  ownOf(player).defence = teams;
}

/** Only the player may see their own attack, which is absent until they have attacked. */
function teamsOf(
  player: Player,
  rid: number,
  type: number,
): ResponseOf<ProtoDef.onArenaGetAthleteFormation3V3Req_261010> {
  const owner = player.game.find(rid) ?? refuse(Refusal.Gone);
  const isAttack = type === CrossFormation.Attack && owner === player;
  if (!isAttack && type !== CrossFormation.Defence) refuse(Refusal.BadRequest);
  const teams = isAttack ? ownOf(player).attack : (seasonOf(player).entries[rid]?.teams ?? []);
  return { rid, type, formation: teams && shownTeamsOf(owner, teams) };
}

function windowsOf({ begins }: Season): ArenaTimeItem[] {
  const phases = WEEK.begun(begins - 1, WEEK.next(State.KING_2_1_B, begins).begins);
  return phases
    .filter(({ name }) => name % 2)
    .map((phase, i) => ({ type: i + 1, begin: phase.begins, end: phase.ends }));
}

const viewOf = (
  { game }: Player,
  { entries }: Season,
  kind: BracketKind,
  bracket: Bracket = [],
): ArenaPromotedViewInfo => ({
  users: playersOf(bracket).map(rid => athleteOf(game.find(rid)!, entries[rid]!)),
  groupInfos: bracket.map((pairs, round) => ({ pairs, type: ROUNDS_OF[kind][round] })),
});

const logsOf = (player: Player) => seasonOf(player).entries[player.rid]?.logs ?? [];

// The red points read the phase and the entries directly: `seasonOf` would start a season.
const phaseOf = ({ game }: Player): State => WEEK.at(game.now).name;

function isSignedUp({ game, rid }: Player): boolean {
  const { season } = storeOf(game);
  return season?.begins === WEEK.at(game.now).season && season.entries[rid] !== undefined;
}

export const isDueToSignUp = (player: Player): boolean =>
  phaseOf(player) === State.APPLY_B && hasLevel(player) && !isSignedUp(player);

export const isDueInMelee = (player: Player): boolean =>
  phaseOf(player) === State.PREMATCH_B && isSignedUp(player) && canChallenge(player);

export default {
  answers: {
    [ProtoDef.onArenaGetTimeInfoReq_261014](player) {
      const season = seasonOf(player);
      return { state: season.state, items: windowsOf(season) };
    },
    [ProtoDef.onArenaCrossDeployFormation3v3Req_261008](player, { heroIds, totemIds, type }) {
      if (type !== CrossFormation.Defence) refuse(Refusal.BadRequest);
      deployDefence(player, checkTeams(player, heroIds, totemIds));
      return {};
    },
    [ProtoDef.onArenaGetAthleteFormation3V3Req_261010]: (player, { rid, type }) => teamsOf(player, rid, type),

    [ProtoDef.onArenaCrossPreMatchGetInfoReq_261005]: player => meleeOf(player, seasonOf(player)),
    [ProtoDef.onArenaCrossPreMatchFightReq_261004](player, { targetId, heroIds, totemIds }) {
      const teams = checkTeams(player, heroIds, totemIds);
      challenge(player, seasonOf(player), targetId, teams);
      ownOf(player).attack = teams;
      return null;
    },
    [ProtoDef.onArenaCrossPreMatchGetRankReq_261006](player) {
      const season = seasonOf(player);
      const ranking = rankingOf(player.game, season);
      const items = ranking.slice(0, LISTED_PLAYERS).map(({ player: one, rank }) => ({
        ...athleteOf(one, season.entries[one.rid]!),
        rank,
        vip: roleOf(one).vipLevel,
      }));
      return { items, rank: rankIn(ranking, player) };
    },
    [ProtoDef.onCrossArenaBeChallengeLogReq_261019]: player => ({ logs: logsOf(player) }),
    [ProtoDef.onCrossArenaPreMatchReportReq_261020](player, { reportId }) {
      const log = logsOf(player).find(one => one.reportId === reportId);
      sendSeries(player, log?.reportIds ?? refuse(Refusal.NoReplay));
      return null;
    },

    [ProtoDef.onArenaGetGroupInfoReq_261015]: player => ({ groupId: groupOf(seasonOf(player), player.rid) }),
    [ProtoDef.onArenaCrossGetGroupInfoReq_261001](player, { id }) {
      const season = seasonOf(player);
      return { id, viewInfos: viewOf(player, season, BracketKind.Diamond, season.groups[id - 1]) };
    },
    [ProtoDef.onArenaCrossGetKingInfoReq_261002](player) {
      const season = seasonOf(player);
      const viewInfos = viewOf(player, season, BracketKind.King, season.kingBracket);
      player.push(ProtoDef.onArenaCrossGetGroupInfoReq_261001, { id: 0, viewInfos });
      return null;
    },
    [ProtoDef.onCrossArenaReportReq_261016](player, { reportId }) {
      const { groups, kingBracket } = seasonOf(player);
      const pairs = [...groups, kingBracket].flat(2);
      if (!pairs.some(pair => pair.reportId.includes(reportId))) refuse(Refusal.NoReplay);
      sendReplay(player, findReport(player.game, reportId));
      return null;
    },

    [ProtoDef.onArenaGetKing4Req_261012](player, { phase: asked }) {
      // Brings the kings up to date.
      seasonOf(player);
      const { seasons } = kingsOf(player.game);
      const phase = asked || seasons.length;
      if (phase < 0 || phase > seasons.length) refuse(Refusal.BadRequest);
      // Older saves hold a 3D model in `modelId`.
      const king4 = (seasons[phase - 1] ?? []).map(king => ({ ...king, modelId: king.head }));
      return { phase, king4 };
    },
    [ProtoDef.onCrossArenaKingFormationReq_261018]({ game }, { rid, seasonId }) {
      const king = kingsOf(game).seasons[seasonId - 1]?.find(one => one.rid === rid) ?? refuse(Refusal.Gone);
      return { rid, formation: king.formation };
    },
  },
  /**
   * The client needs them at login, so that it doesn't choose their heroes as material. The last season's defence comes
   * behind the attack: as a defence it would mean that the player has signed up.
   */
  enter(player, isReconnect) {
    if (isReconnect) return;
    const { rid } = player;
    const { attack = [], defence = [] } = ownOf(player);
    const last = [...attack, ...defence];
    const id = ProtoDef.onArenaGetAthleteFormation3V3Req_261010;
    if (isSignedUp(player)) player.push(id, teamsOf(player, rid, CrossFormation.Defence));
    if (last.length) player.push(id, { rid, type: CrossFormation.Attack, formation: shownTeamsOf(player, last) });
  },
  tick: tickSeason,
  commands: {
    /** Moves the clock to the next beginning of a phase. */
    arenaState1: withNumbers((player, state) => {
      const { game } = player;
      if (!(state in State)) refuse(Refusal.BadRequest);
      if (WEEK.at(game.now).name !== state) game.moveClock(WEEK.next(state, game.now).begins);
    }),
    arenaResetData1(player) {
      storeOf(player.game).season = null;
      kingsOf(player.game).seasons = [];
    },
  },
} satisfies Feature;
