import type { State } from '../State';
import { tables } from '../tables';
import { keep, type Player } from './Player';

/** The head that everybody has. */
export const FIRST_HEAD = 10_001;

/** What a role is, apart from what it owns. */
export interface RoleFacts {
  nick: string;
  /** The first name is free. */
  isNamed: boolean;
  level: number;
  vipLevel: number;
  /** Of the six strongest heroes. */
  power: number;
  /** The code of whoever invited the player. */
  inviteCode: string;
  /** Shown, and shown instead when the time of a limited one is over. */
  showHead: number;
  defaultHead: number;
  showFrame: number;
  defaultFrame: number;
}

/** What players begin with who do not begin anew: far enough to see most of the game. */
const SAMPLE = { level: 60, vipLevel: 5 };

export const roleOf = keep('role', (player): RoleFacts => {
  const { state } = player.game;
  const listed = listedRole(state, player);
  const begun = state.isNew ? { level: 1, vipLevel: 0 } : SAMPLE;
  return {
    nick: listed?.nick ?? `旅人${player.rid}`,
    isNamed: Boolean(listed),
    level: listed?.level ?? begun.level,
    vipLevel: begun.vipLevel,
    power: 0,
    inviteCode: '',
    showHead: FIRST_HEAD,
    defaultHead: FIRST_HEAD,
    showFrame: 0,
    defaultFrame: 0,
  };
});

const listedRole = ({ accounts }: State, { record }: Player) => accounts.get(record.openId)?.roles[record.serverId];

/** Lets the list of servers show the role as it is now. */
export function listRole(player: Player): void {
  const { nick, level, showHead } = roleOf(player);
  const { roles } = player.game.state.accounts.get(player.record.openId)!;
  const card = tables.CharIconCfg.get(showHead)?.mateId ?? 0;
  const head = tables.HeroCfg.get(card)?.icon ?? 'hero0.png';
  const last_login_time = roles[player.record.serverId]?.last_login_time ?? player.record.created;
  roles[player.record.serverId] = { nick, level, head, last_login_time };
}
