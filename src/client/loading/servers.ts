import type { ServerRecord } from '#formats/platform';
import { GameConst } from '../GameConst';
import { _PathMgr } from '../tools/_PathMgr';

export const isMaintained = ({ is_update }: ServerRecord): boolean => Number(is_update ?? 0) !== 0;

/** Under maintenance, and the account is not whitelisted. */
export const isBarred = (server: ServerRecord): boolean => isMaintained(server) && !GameConst.IsWhite;

/** Full, and closed to new roles. */
export const isFull = ({ status, login_status }: ServerRecord): boolean =>
  Number(status) === 4 && Number(login_status) === 0 && !GameConst.IsWhite;

/** The coloured dot before a server's name. */
export enum Dot {
  Green = 1,
  Grey = 2,
  Red = 3,
}

export const dotPicture = (dot: Dot): string => _PathMgr.getRes(`a__launch/ld_point${dot}.png`);

export interface ServerState {
  text: string;
  colour: string;
  dot: Dot;
  recommended?: boolean;
}

const SMOOTH: ServerState = { text: '流畅', colour: '#00a30c', dot: Dot.Green };

const STATES: Record<number, ServerState> = {
  0: { text: '未生效', colour: '#2a2a2a', dot: Dot.Grey },
  1: { ...SMOOTH, recommended: true },
  2: SMOOTH,
  3: SMOOTH,
  4: { text: '火爆', colour: '#e01b09', dot: Dot.Red },
};

/** How a row of the server list shows its server. A status that this client does not know yet is taken as smooth. */
export function stateOf(server: ServerRecord): ServerState {
  const state = STATES[Number(server.status)] ?? SMOOTH;
  return isMaintained(server) ? { ...state, dot: Dot.Grey } : state;
}

/** One tab of the server list. */
export interface ServerArea {
  /** 0 is the player's roles, n the n-th block of servers. */
  areaIndex: number;
  servers: ServerRecord[];
  switchKey: number;
}

const SERVERS_PER_AREA = 20;

/** The tabs: the player's roles, the latest first, then the servers in blocks, the newest first. */
export function serverAreas(list: readonly ServerRecord[], switchKey: number): ServerArea[] {
  const servers = [...list].sort((a, b) => Number(a.id) - Number(b.id));
  const roles = servers.filter(server => server.nick);
  roles.sort((a, b) => Number(b.last_login_time) - Number(a.last_login_time));
  const areas: ServerArea[] = [];
  for (let from = 0; from < servers.length; from += SERVERS_PER_AREA) {
    const block = servers.slice(from, from + SERVERS_PER_AREA).reverse();
    areas.unshift({ areaIndex: areas.length + 1, servers: block, switchKey });
  }
  return [{ areaIndex: 0, servers: roles, switchKey }, ...areas];
}

/** Blocks are numbered by place in the list, not by the ids of their servers. */
export function areaName({ areaIndex, switchKey }: ServerArea): string {
  if (areaIndex === 0) return '我的角色';
  return switchKey ? '可选区服' : `${SERVERS_PER_AREA * (areaIndex - 1) + 1}-${SERVERS_PER_AREA * areaIndex}服`;
}
