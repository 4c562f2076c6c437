import { ProtoDef } from '#enums/ProtoDef';
import type { RequestOf, ResponseOf } from '#formats/messages';
import { admits } from '../platform/samples';
import type { PlayerRecord } from '../State';
import { signTicket } from '../ticket';
import { readRequest } from './bodies';
import type { Connection } from './Connection';
import { pushRole } from './features/profile';
import type { Game } from './Game';
import { Player } from './Player';
import { listRole } from './role';

enum LoginResult {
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
  if (!account || sign !== signTicket(game.state, openId, time)) return { result: LoginResult.BadTicket, serverTime };
  const hasRole = serverId in account.roles;
  if (!admits(serverId, hasRole)) return { result: LoginResult.NoRole, serverTime };
  const { until = 0, remark } = account.ban ?? {};
  if (until * 1000 > serverTime) return { result: LoginResult.Banned, forbidTime: until, serverTime, remark };

  if (connection.player) connection.player.connection = null;
  for (const other of game.everybody())
    if (other.record.openId === openId) endSession(other, Offline.LoggedInElsewhere);
  const player = playerOf(game, openId, serverId);
  player.record.path = connection.path;
  attach(player, connection);
  listRole(player);
  account.roles[serverId].last_login_time = game.now;
  pushRole(player);
  return { result: LoginResult.Accepted, serverTime, newRole: hasRole ? 1 : 0 };
}

/** The player that a reconnect request names. An unreadable role id counts as an unknown one. */
function namedPlayer(game: Game, body: unknown): Player | undefined {
  try {
    return game.find(readRequest(ProtoDef.onTryLine, body).rid);
  } catch {
    return undefined;
  }
}

/**
 * Only the device that logged in last may reconnect. Another one that wakes must not end the play there, nor go on with
 * outdated data: it would offer heroes for dismantling that have joined a line-up since.
 */
export function resumeSession(
  game: Game,
  connection: Connection,
  body: unknown,
): ResponseOf<ProtoDef.onTryLine> | null {
  const player = namedPlayer(game, body);
  if (player?.record.path !== connection.path) {
    const action = player?.record.path ? Offline.LoggedInElsewhere : Offline.Other;
    game.send(connection, ProtoDef.onOffline, { action });
    connection.close();
    return null;
  }
  attach(player, connection);
  // The answer that changed the level or the nick may have been lost with the connection.
  pushRole(player);
  return {};
}

/** Disconnects a player. The session cannot be resumed: the client has to log in again. */
export function endSession(player: Player, action: Offline): void {
  player.record.path = undefined;
  player.push(ProtoDef.onOffline, { action });
  player.connection?.close();
  player.connection = null;
}

function attach(player: Player, connection: Connection): void {
  // After a reconnect, the same device's former connection may not have ended yet.
  if (player.connection !== connection) player.connection?.drop();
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
