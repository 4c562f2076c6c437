import { ProtoDef } from '#enums/ProtoDef';
import type { MsgMapData, MsgMineDetails, MsgMineMapData, MsgMTOccupyData } from '#formats/messages/mine';
import type { GItem } from '#formats/messages/shared';
import { tables } from '../../tables';
import { monsterPowerOf } from '../../tables/mine';
import { powerOf } from '../features/heroes';
import type { Game } from '../Game';
import { keep, type Player, share } from '../Player';
import { briefOf } from '../playerBrief';
import { defenceOf, type Squad } from './guards';
import { findRow, type MineRow, type Mode, rowsOf, SINGLE, TEAM } from './modes';
import { activeRivalsOf, byNearness, findSide, type Side, squadNear } from './sides';

/** A mine that a side holds. Times are in seconds. */
export interface Holding extends Squad {
  temId: number;
  sideId: number;
  collectedAt: number;
  protectedUntil: number;
  coolDownUntil: number;
}

/** The places on each map that computer players hold at first, with how full their carts are. */
const RIVAL_CARTS: Record<number, number | undefined> = { 1: 0.8, 3: 0.3, 6: 0.6 };

function firstHoldings(game: Game, mode: Mode): Holding[] {
  const free = new Set(activeRivalsOf(game, mode));
  const weakestFirst = rowsOf(mode).sort((a, b) => monsterPowerOf(a.id) - monsterPowerOf(b.id));
  return weakestFirst.flatMap(({ id: temId, gps, timeUp }) => {
    const load = RIVAL_CARTS[gps];
    if (!load) return [];
    const [rival] = byNearness([...free], monsterPowerOf(temId));
    free.delete(rival);
    const collectedAt = game.now - Math.round(timeUp * load) * 60;
    const squad = squadNear(rival, monsterPowerOf(temId));
    return { ...squad, temId, sideId: rival.id, collectedAt, protectedUntil: 0, coolDownUntil: 0 };
  });
}

const FIELDS = {
  [SINGLE.id]: share('mineField', game => firstHoldings(game, SINGLE)),
  [TEAM.id]: share('mineTeamField', game => firstHoldings(game, TEAM)),
};

/** All held mines of a mode. Monsters hold the others. */
export const fieldOf = (game: Game, mode: Mode): Holding[] => FIELDS[mode.id](game);

export const holdingAt = (game: Game, mode: Mode, temId: number): Holding | undefined =>
  fieldOf(game, mode).find(holding => holding.temId === temId);

export const holdingsOf = ({ game, mode, id }: Side): Holding[] =>
  fieldOf(game, mode).filter(({ sideId }) => sideId === id);

export function vacate(game: Game, mode: Mode, holding: Holding): void {
  const field = fieldOf(game, mode);
  field.splice(field.indexOf(holding), 1);
}

// --- Output ----------------------------------------------------------------------------------

export const scaled = (goods: readonly GItem[], factor: number): GItem[] =>
  goods.map(({ attr, id, num }) => ({ attr, id, num: Math.floor(num * factor) })).filter(({ num }) => num > 0);

/** The drop of a mine lists the output of one hour. */
export const outputOf = ({ produce }: MineRow, minutes: number): GItem[] =>
  scaled(tables.DropCfg.get(produce)!.dropItems, minutes / 60);

export function stockOf(game: Game, mode: Mode, { temId, collectedAt }: Holding): GItem[] {
  const row = findRow(mode, temId);
  return outputOf(row, Math.min(row.timeUp, Math.floor((game.now - collectedAt) / 60)));
}

// --- The map that a player looks at ----------------------------------------------------------

interface Visit {
  mapId: number;
  refreshAt: number;
}

const visitsOf = keep('mineVisits', (): Record<number, Visit | undefined> => ({}));

export const hasVisited = (player: Player, mode: Mode): boolean => visitsOf(player)[mode.id] !== undefined;

/** A player begins on the last map on which most monsters are weaker than the player. */
export function visitOf(player: Player, mode: Mode): Visit {
  const visits = visitsOf(player);
  const suits = ({ id, gps }: MineRow): boolean => gps === 2 && monsterPowerOf(id) < powerOf(player);
  visits[mode.id] ??= { mapId: rowsOf(mode).findLast(suits)?.mapId ?? 1, refreshAt: 0 };
  return visits[mode.id]!;
}

// --- Records ---------------------------------------------------------------------------------

function mineOf(game: Game, mode: Mode, temId: number): MsgMineMapData {
  const holding = holdingAt(game, mode, temId);
  const holder = holding && briefOf(findSide(game, mode, holding.sideId).members[0]);
  const { rid = 0, head = 0, level = 0, nick: name = '' } = holder ?? {};
  const { coolDownUntil: battleTime = 0, collectedAt: recRewTime = 0, protectedUntil: protectTime = 0 } = holding ?? {};
  return { temId, npcDead: holding !== undefined, rid, head, level, name, battleTime, recRewTime, protectTime };
}

export function mapOf(player: Player, mode: Mode): MsgMapData {
  const { mapId } = visitOf(player, mode);
  const rows = rowsOf(mode).filter(row => row.mapId === mapId);
  return { mapId, msgMineMapData: rows.map(({ id }) => mineOf(player.game, mode, id)) };
}

export function detailsOf(game: Game, mode: Mode, holding: Holding): MsgMineDetails {
  const { npcDead, head, ...mine } = mineOf(game, mode, holding.temId);
  return {
    ...mine,
    rewLimitTime: holding.collectedAt + findRow(mode, holding.temId).timeUp * 60,
    msgMineDefenseRanks: [defenceOf(game, holding)],
    rew: stockOf(game, mode, holding),
  };
}

export const occupationOf = ({ temId, collectedAt, guards, totemId, totemRid }: Holding): MsgMTOccupyData => ({
  msgMineOccupyData: { temId, recRewTime: collectedAt, heroList: guards.map(({ heroId }) => heroId), totemId },
  totemRid,
});

/** The holdings of a side, as the messages of the team mode and of the single mode list them. */
export const teamHeld = (side: Side) => ({ msgMTOccupyData: holdingsOf(side).map(occupationOf) });
export const singleHeld = (side: Side) => ({
  msgMineOccupyData: holdingsOf(side).map(holding => occupationOf(holding).msgMineOccupyData),
});

/** Pushes a changed mine to all players on its map. */
export function pushMine(game: Game, mode: Mode, temId: number): void {
  const id = mode === TEAM ? ProtoDef.MineTeamSendDateResp : ProtoDef.MineSendMineDateResp;
  const { mapId } = findRow(mode, temId);
  const msgMineMapData = mineOf(game, mode, temId);
  for (const player of game.everybody())
    if (player.connection && visitsOf(player)[mode.id]?.mapId === mapId) player.push(id, { msgMineMapData });
}
