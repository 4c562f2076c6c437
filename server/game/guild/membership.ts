import { EFuncType } from '#enums/EFuncType';
import { GuildPosition, GuildSetting } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Template } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { GuildLogText, GuildMail, guildRefusals } from '../../tables/guild';
import { Channels, postAs, segment, template } from '../chat';
import { heldMentionsOf } from '../chat/post';
import { pushPower } from '../features/heroes';
import { isOpen } from '../functions';
import type { Game } from '../Game';
import { sendMail } from '../mail';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { enrol, type Guild, guildOf, guildsOf } from './guilds';
import { isFull, pushHall } from './hall';
import { addLog, findMember, membersOf, presidentOf, pushGuildUpdate } from './members';

/** Ideographs, and ASCII letters and digits. */
const NAME_LETTERS = /^[\u4e00-\u9fff0-9A-Za-z]+$/;

export const nickOf = (player: Player): string => roleOf(player).nick;

/** The guilds of the player's server, the highest first. */
export const guildsNear = ({ game, record }: Player): Guild[] =>
  guildsOf(game)
    .filter(({ isSample, serverId }) => isSample || serverId === record.serverId)
    .sort((a, b) => b.level - a.level || b.exp - a.exp || a.id - b.id);

export function checkName(player: Player, name: string): void {
  if (name.length > setting(GuildSetting.NameLength) || !NAME_LETTERS.test(name)) refuse(Refusal.BadName);
  if (guildsNear(player).some(guild => guild.name === name)) refuse(Refusal.NameTaken);
}

export function checkNotice(notice: string): void {
  if (!notice.trim() || notice.length > setting(GuildSetting.NoticeLength)) refuse(guildRefusals.codes.BadNotice);
}

export function checkFlag(flagId: number): void {
  if (!tables.SociatyFlagCfg.has(flagId)) refuse(Refusal.BadRequest);
}

// --- Joining ---------------------------------------------------------------------------------

export const hasApplied = (player: Player, guild: Guild): boolean =>
  guild.applications.some(({ rid }) => rid === player.rid);

export function dropApplication(guild: Guild, rid: number): void {
  guild.applications = guild.applications.filter(application => application.rid !== rid);
}

/** Why the player may not join or apply, if anything stands in the way. */
export function obstacleToJoining(player: Player, guild: Guild): Refusal | undefined {
  if (guildOf(player)) return guildRefusals.codes.InGuild;
  if (!isOpen(player, EFuncType.Guild)) return Refusal.Level;
  if (roleOf(player).level < guild.limitLevel) return Refusal.Level;
  return isFull(guild) ? Refusal.Full : undefined;
}

/** Adds a member, and withdraws all their applications. It checks and pushes no membership. */
export function addMember(player: Player, guild: Guild, post: GuildPosition): void {
  for (const other of guildsOf(player.game)) dropApplication(other, player.rid);
  enrol(guild, player, post);
  addLog(
    player.game,
    guild,
    post === GuildPosition.President ? GuildLogText.Founded : GuildLogText.Joined,
    nickOf(player),
  );
  // The player's guild skills count again.
  pushPower(player);
}

function admit(player: Player, guild: Guild): void {
  addMember(player, guild, GuildPosition.Member);
  player.push(ProtoDef.JoinResp, { factionId: guild.id });
  pushHall(player.game, guild, player);
}

/** Admits an applicant, who may be offline and so also gets a mail. */
export function accept(applicant: Player, guild: Guild): void {
  admit(applicant, guild);
  sendMail(applicant, { tid: GuildMail.Accepted, params: [guild.name] });
}

export const isAdmittedAtOnce = (player: Player, guild: Guild): boolean =>
  guild.autoJoin && roleOf(player).level >= guild.autoJoinLv;

/** Joins at once where the guild admits automatically, and then returns true. It checks nothing. */
export function apply(player: Player, guild: Guild): boolean {
  const isAdmitted = isAdmittedAtOnce(player, guild);
  if (isAdmitted) admit(player, guild);
  else guild.applications.push({ rid: player.rid, time: player.game.now });
  return isAdmitted;
}

export function postRecruitment(sender: Player, { id, name, limitLevel }: Guild): void {
  const line = template(Template.GuildRecruit, segment.text(name), segment.text(limitLevel), segment.guild(id));
  postAs(sender, Channels.GuildRecruit, line);
}

// --- Leaving ---------------------------------------------------------------------------------

export function removeMember(player: Player, guild: Guild): void {
  guild.members = guild.members.filter(({ rid }) => rid !== player.rid);
  if (guild.impeachment?.rid === player.rid) {
    guild.impeachment = undefined;
    pushHall(player.game, guild);
  }
  delete heldMentionsOf(player)[Channels.Guild.type];
  pushPower(player);
}

/** Removes a member who did not ask for it. `mail` is the template that tells why. */
export function expel(player: Player, guild: Guild, mail: number): void {
  removeMember(player, guild);
  player.push(ProtoDef.KickOutResp, { factionId: guild.id });
  sendMail(player, { tid: mail, params: [guild.name] });
}

export function dissolve(president: Player, guild: Guild): void {
  const guilds = guildsOf(president.game);
  const others = membersOf(president.game, guild).filter(member => member !== president);
  guilds.splice(guilds.indexOf(guild), 1);
  for (const member of others) expel(member, guild, GuildMail.Dissolved);
  removeMember(president, guild);
}

// --- Posts and experience --------------------------------------------------------------------

/** The former president becomes a plain member, and a running impeachment ends. */
export function handOver(game: Game, guild: Guild, rid: number): void {
  findMember(guild, presidentOf(game, guild).rid)!.post = GuildPosition.Member;
  findMember(guild, rid)!.post = GuildPosition.President;
  guild.impeachment = undefined;
}

/** Adds experience. A new level is logged and pushed to the members. */
export function addGuildExp(game: Game, guild: Guild, exp: number): void {
  const levels = tables.SociatyUpCfg;
  const before = guild.level;
  guild.exp += exp;
  while (levels.has(guild.level + 1) && guild.exp >= levels.get(guild.level)!.upNum) {
    guild.exp -= levels.get(guild.level)!.upNum;
    guild.level++;
  }
  guild.exp = Math.min(guild.exp, levels.get(guild.level)!.upNum);
  if (guild.level === before) return;
  addLog(game, guild, GuildLogText.LevelReached, guild.level);
  pushGuildUpdate(game, guild);
}

/** Books a paid donation. */
export function addDonation(player: Player, guild: Guild, exp: number): void {
  findMember(guild, player.rid)!.donateSum += exp;
  addLog(player.game, guild, GuildLogText.Donated, nickOf(player), exp);
  addGuildExp(player.game, guild, exp);
}
