import { FormationType } from '#enums/formation';
import { MineSetting, NO_TOTEM_OWNER } from '#enums/MineEnums';
import type { MsgMineBattleLog } from '#formats/messages/mine';
import { formationOf } from '../features/formation';
import { powerOf } from '../features/heroes';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import { type Player, share } from '../Player';
import { roleOf } from '../role';
import { setting } from '../setting';
import { keepDaily } from '../time/periodic';
import { offerOf, powerOfSquad, type Squad, squadFrom } from './guards';
import { type Mode, SINGLE, TEAM } from './modes';
import { type Team, teamsOf } from './teams';

/** Who holds mines and fights for them: a player in the single mode, a team in the team mode. */
export interface Side {
  game: Game;
  mode: Mode;
  /** The role id, or the team's id. */
  id: number;
  /** The leader first. */
  members: Player[];
}

export const singleSide = (player: Player): Side => ({
  game: player.game,
  mode: SINGLE,
  id: player.rid,
  members: [player],
});

export const teamSide = (game: Game, { id, members }: Team): Side => ({
  game,
  mode: TEAM,
  id,
  members: game.findAll(members),
});

/** The computer players as sides. In the team mode three of similar level form one, named by its leader's id. */
function rivalsOf(game: Game, mode: Mode): Side[] {
  const { computers } = game;
  const size = mode === TEAM ? setting(MineSetting.T_TeamMemberCount) : 1;
  return Array.from({ length: Math.floor(computers.length / size) }, (_, i) => {
    const members = computers.slice(i * size, (i + 1) * size);
    return { game, mode, id: members[0].rid, members };
  });
}

/** The rivals whose leader, whom the map shows, has reached the mode's level. */
export const activeRivalsOf = (game: Game, mode: Mode): Side[] =>
  rivalsOf(game, mode).filter(({ members }) => isOpen(members[0], mode.func));

export function findSide(game: Game, mode: Mode, id: number): Side {
  if (mode === SINGLE) return singleSide(game.find(id)!);
  const team = teamsOf(game).find(one => one.id === id);
  return team ? teamSide(game, team) : rivalsOf(game, mode).find(rival => rival.id === id)!;
}

export const peopleOf = ({ members }: Side): Player[] => members.filter(({ isComputer }) => !isComputer);

/** Those nearest to a power come first. */
export const byNearness = (sides: readonly Side[], power: number): Side[] =>
  sides
    .map(side => ({ side, distance: Math.abs(powerOf(side.members[0]) - power) }))
    .sort((a, b) => a.distance - b.distance)
    .map(({ side }) => side);

const MAX_MINES = 3;
const SPARE_POWER = 1.2;

export function capacityOf({ mode, members }: Side): number {
  const lacksVip = mode === SINGLE && roleOf(members[0]).vipLevel < setting(MineSetting.S_LastUnlockVip);
  return lacksVip ? MAX_MINES - 1 : MAX_MINES;
}

/** The squad that a computer player sends. Of a team it takes the first heroes and the first totem that are free. */
export function autoSquad({ mode, members }: Side, busy: readonly Squad[] = []): Squad {
  if (mode === SINGLE) return squadFrom(members[0], formationOf(members[0], FormationType.MINE_WAR_ATK));
  const guarding = busy.flatMap(({ guards }) => guards.map(({ heroId }) => heroId));
  const guards = members.flatMap((member, column) =>
    offerOf(member)
      .heroIds.filter(id => !guarding.includes(id))
      .slice(0, setting(MineSetting.T_PlayerSetHeroNum))
      .map((heroId, row) => ({ rid: member.rid, heroId, slot: row * members.length + column })),
  );
  const owner = members.find(
    member => offerOf(member).totemId && !busy.some(({ totemRid }) => totemRid === member.rid),
  );
  return { guards, totemRid: owner?.rid ?? NO_TOTEM_OWNER, totemId: owner ? offerOf(owner).totemId : 0 };
}

/** A single rival keeps the totem and some heroes back, as people do, when the whole squad has clearly more than `power`. */
export function squadNear(rival: Side, power: number): Squad {
  const squad = autoSquad(rival);
  const isTooStrong = () => rival.mode === SINGLE && powerOfSquad(rival.game, squad) > power * SPARE_POWER;
  if (!isTooStrong()) return squad;
  while (squad.guards.length > 1 && isTooStrong()) squad.guards.pop();
  return { ...squad, totemRid: NO_TOTEM_OWNER, totemId: 0 };
}

// --- Attempts --------------------------------------------------------------------------------

const newDay = () => ({ robs: 0, paidRobs: 0, paidRevenges: 0, clearedMines: [] as number[] });
const daysOf = keepDaily('mineAttempts', () => ({ [SINGLE.id]: newDay(), [TEAM.id]: newDay() }));

type Attempt = 'robs' | 'paidRobs' | 'paidRevenges';

/** What a player has used today. Each member of a team is charged, so that a new team brings no new attempts. */
export const todayOf = (player: Player, mode: Mode) => daysOf(player)[mode.id];

export function attemptsLeft(side: Side, kind: Attempt): number {
  const used = peopleOf(side).map(player => todayOf(player, side.mode)[kind]);
  return Math.max(0, setting(side.mode.settings[kind]) - (used.length ? Math.max(...used) : 0));
}

/** A negative count adds attempts. */
export function useAttempts(side: Side, kind: Attempt, count = 1): void {
  for (const player of peopleOf(side)) todayOf(player, side.mode)[kind] += count;
}

export const countersOf = (side: Side) => ({
  surplusRobNum: attemptsLeft(side, 'robs'),
  surplusRobRewNum: attemptsLeft(side, 'paidRobs'),
  surplusRevengeRewNum: attemptsLeft(side, 'paidRevenges'),
});

// --- Battle records --------------------------------------------------------------------------

/** Its `logId` is the id of the stored report. */
export type Log = MsgMineBattleLog;

const allLogsOf = share('mineLogs', (): Record<string, Log[] | undefined> => ({}));
const keyOf = ({ mode, id }: Side): string => `${mode.id}:${id}`;

/** The newest first. */
export const logsOf = (side: Side): Log[] => allLogsOf(side.game)[keyOf(side)] ?? [];

export function addLog(side: Side, log: Log): void {
  if (!peopleOf(side).length) return;
  allLogsOf(side.game)[keyOf(side)] = [log, ...logsOf(side)].slice(0, setting(side.mode.settings.logs));
}

export function dropLogs(side: Side): void {
  delete allLogsOf(side.game)[keyOf(side)];
}
