import { randomUUID } from 'node:crypto';
import type { LoginReply, ServerListReply, ServerRecord } from '#formats/platform';
import type { Account } from '../State';
import { signTicket } from '../ticket';
import type { Request } from '.';
import { sampleRoles, sampleServers } from './samples';

/** The server suggested to an account without roles. */
const FIRST_SERVER = 44;

export function login(request: Request): LoginReply {
  const open_id = openIdOf(request);
  const { accounts } = request.state;
  if (!accounts.has(open_id)) {
    accounts.set(open_id, accountOf(request));
    request.state.changed();
  }
  const server = lastServer(serversOf(request));
  return {
    error: 200,
    msg: '',
    time: request.now,
    sign: signTicket(request.state, open_id, request.now),
    in_white: false,
    user: { open_id, extra: '' },
    platform: 'temp',
    channel: '',
    reviewing: '0',
    chose_last_login_time: server.last_login_time,
    server,
  };
}

export const listServers = (request: Request): ServerListReply => ({ server_switch: 0, data: serversOf(request) });

const openIdOf = ({ query }: Request): string => query.open_id || 'guest';

const lastServer = (servers: ServerRecord[]): ServerRecord =>
  servers.reduce(
    (last, server) => (Number(server.last_login_time) > Number(last.last_login_time) ? server : last),
    servers[FIRST_SERVER - 1],
  );

/**
 * The server list with one account's roles. A reconnect names only the role: the new path in each reply tells the devices
 * of a player apart.
 */
function serversOf(request: Request): ServerRecord[] {
  const { roles } = accountOf(request);
  const host = `${request.host}/${randomUUID()}`;
  return sampleServers(host, request.port).map(server => ({ ...server, ...roles[Number(server.id)] }));
}

/** That of an unknown player is not kept before the login. */
function accountOf(request: Request): Account {
  const { accounts, isNew } = request.state;
  return accounts.get(openIdOf(request)) ?? { roles: isNew ? {} : sampleRoles(accounts.size + 1) };
}
