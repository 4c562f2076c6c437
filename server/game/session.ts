import { ProtoDef } from '#enums/ProtoDef';
import type { RequestOf, ResponseOf } from '#formats/messages';
import type { PlayerRecord } from '../State';
import { signTicket } from '../ticket';
import type { Connection } from './Connection';
import { pushRole } from './features/profile';
import type { Game } from './Game';
import { Player } from './Player';
import { listRole } from './role';

/** What comes of a login. */
enum Result {
  Accepted = 1,
  NoRole = 2,
  Banned = 3,
  BadTicket = 4,
}

/** Why the server ends a session. */
export enum Offline {
  Other = 0,
  LoggedInElsewhere = 1,
}

export function beginSession(
  game: Game,
  connection: Connection,
  { sign, time, openId, serverId }: RequestOf<ProtoDef.onLogin>,
): ResponseOf<ProtoDef.onLogin> {
  const serverTime = game.nowMs;
  const account = game.state.accounts.get(openId);
  if (!account || sign !== signTicket(game.state, openId, time)) return { result: Result.BadTicket, serverTime };
  if (serverId < 1) return { result: Result.NoRole, serverTime };
  const { until = 0, remark } = account.ban ?? {};
  if (until * 1000 > serverTime) return { result: Result.Banned, forbidTime: until, serverTime, remark };

  if (connection.player) connection.player.connection = null;
  for (const other of game.everybody())
    if (other.record.openId === openId) endSession(other, Offline.LoggedInElsewhere);
  const isKnown = serverId in account.roles;
  const player = playerOf(game, openId, serverId);
  player.record.address = connection.address;
  seat(player, connection);
  listRole(player);
  account.roles[serverId].last_login_time = game.now;
  pushRole(player);
  return { result: Result.Accepted, serverTime, newRole: isKnown ? 1 : 0 };
}

/** The request proves nothing: it counts only for a session that is known, and from where that one began. */
export function resumeSession(
  game: Game,
  connection: Connection,
  { rid }: RequestOf<ProtoDef.onTryLine>,
): ResponseOf<ProtoDef.onTryLine> | null {
  const player = game.find(rid);
  if (player?.record.address !== connection.address) {
    game.send(connection, ProtoDef.onOffline, { action: Offline.Other });
    connection.close();
    return null;
  }
  seat(player, connection);
  return {};
}

/** Sends a player away. Only a login leads back. */
export function endSession(player: Player, action: Offline): void {
  player.record.address = undefined;
  player.push(ProtoDef.onOffline, { action });
  player.connection?.close();
  player.connection = null;
}

function seat(player: Player, connection: Connection): void {
  // The former connection may be dead. If not, whoever plays there must not take the place back by reconnecting.
  if (player.connection !== connection) {
    player.push(ProtoDef.onOffline, { action: Offline.LoggedInElsewhere });
    player.connection?.close();
  }
  player.connection = connection;
  connection.player = player;
}

function playerOf(game: Game, openId: string, serverId: number): Player {
  const known = game.everybody(serverId).find(({ record }) => record.openId === openId);
  if (known) return known;
  const record: PlayerRecord = { rid: game.state.nextId(), openId, serverId, created: game.now, kept: {} };
  const player = new Player(record, game);
  game.add(player);
  return player;
}
