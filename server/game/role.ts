import type { State } from '../State';
import { tables } from '../tables';
import { COMPUTER_PLAYERS } from './computerPlayers';
import { keep, type Player } from './Player';

/** The head that everybody has. */
export const FIRST_HEAD = 10_001;

/** A player's profile. Possessions are in the features' stores. */
export interface RoleFacts {
  nick: string;
  /** False until the first naming, which is free. */
  isNamed: boolean;
  level: number;
  vipLevel: number;
  /** Of the six strongest heroes. */
  power: number;
  /** The inviter's share code. */
  inviteCode: string;
  /** `defaultHead` replaces `showHead` when a time-limited head expires. Likewise for frames. */
  showHead: number;
  defaultHead: number;
  showFrame: number;
  defaultFrame: number;
}

const BEGINNER = { level: 1, vipLevel: 0 };
/** Every function is open to the sample player. */
export const SAMPLE_PLAYER = { level: 100, vipLevel: 5, serverId: 12 };

/** The permanent head of a hero, in turn by role id. */
function computerHead(rid: number): number {
  const heads = [...tables.CharIconCfg.values()].filter(({ mateId, value }) => tables.HeroCfg.has(mateId) && !value.id);
  return heads[(rid * 7) % heads.length].headId;
}

export const roleOf = keep('role', (player): RoleFacts => {
  const computer = COMPUTER_PLAYERS.get(player.rid);
  const known = computer ?? listedRole(player.game.state, player);
  const start = computer ?? (player.isBeginner ? BEGINNER : SAMPLE_PLAYER);
  const head = computer ? computerHead(player.rid) : FIRST_HEAD;
  return {
    nick: known?.nick ?? `旅人${player.rid}`,
    isNamed: Boolean(known),
    level: known?.level ?? start.level,
    vipLevel: start.vipLevel,
    power: 0,
    inviteCode: '',
    showHead: head,
    defaultHead: head,
    showFrame: 0,
    defaultFrame: 0,
  };
});

const listedRole = ({ accounts }: State, { record }: Player) => accounts.get(record.openId)?.roles[record.serverId];

/** Updates the role's entry in the account's server list. */
export function listRole(player: Player): void {
  if (player.isComputer) return;
  const { nick, level, showHead } = roleOf(player);
  const { roles } = player.game.state.accounts.get(player.record.openId)!;
  const { mateId = 0, value } = tables.CharIconCfg.get(showHead) ?? {};
  const hero = tables.HeroCfg.get(mateId);
  const skin = tables.HeroSkinCfg.get(mateId);
  const head = value?.icon || hero?.icon || skin?.skinIcon || 'hero0.png';
  const last_login_time = roles[player.record.serverId]?.last_login_time ?? player.record.created;
  roles[player.record.serverId] = { nick, level, head, last_login_time };
}
