import { ProtoDef } from '#enums/ProtoDef';
import type { GFactionDetail, GFactoinMember } from '#formats/messages/guild';
import { tables } from '../../tables';
import { powerOf } from '../features/heroes';
import { roleInfoOf } from '../friends/friendLists';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { roleOf } from '../role';
import type { Guild, Member } from './guilds';
import { factionBaseOf, membersOf } from './members';

export const isFull = (guild: Guild): boolean => guild.members.length >= tables.SociatyUpCfg.get(guild.level)!.num;

/** When the member went offline; 0 while online. */
export const offlineTimeOf = (game: Game, { rid, awaySince }: Member): number =>
  awaySince ?? roleInfoOf(game.find(rid)!).lineTime ?? 0;

export const memberListOf = (game: Game, guild: Guild): GFactoinMember[] =>
  guild.members.map(member => {
    const { rid, post, donateSum } = member;
    const player = game.find(rid)!;
    const lastOfflineTime = offlineTimeOf(game, member);
    // People's power is on record. Adding it up anew for all their heroes took up to a quarter of a login.
    const power = roleOf(player).power || powerOf(player);
    return { role: roleBaseOf(player), lastOfflineTime, post, power, donateSum };
  });

/** Name and notice may change at any time here, so both time limits are 0. */
export function detailOf(game: Game, guild: Guild): GFactionDetail {
  const { notice, limitLevel, missionBid, level, riskStatus, autoJoin, autoJoinLv } = guild;
  return {
    faction: factionBaseOf(guild),
    people: guild.members.length,
    member: memberListOf(game, guild),
    notice,
    limitLevel,
    missionBid,
    level,
    riskStatus,
    autoJoin,
    autoJoinLv,
    noticeChangeCd: 0,
    nameChangeCd: 0,
  };
}

export const hallOf = (game: Game, guild: Guild) => ({
  detail: detailOf(game, guild),
  accuseTime: guild.impeachment?.time ?? 0,
});

/** Keeps the posts and the name right on the members' clients. The one who made the change has their reply. */
export function pushHall(game: Game, guild: Guild, except?: Player): void {
  const listeners = membersOf(game, guild).filter(member => member.connection && member !== except);
  if (!listeners.length) return;
  const hall = hallOf(game, guild);
  for (const listener of listeners) listener.push(ProtoDef.FactionHallReq, hall);
}
