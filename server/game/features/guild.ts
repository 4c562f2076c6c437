import { EFuncType } from '#enums/EFuncType';
import { GuildListType, GuildPermiss, GuildPosition, GuildSetting } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestOf } from '#formats/messages';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import { GuildLogText, guildRefusals } from '../../tables/guild';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { pay } from '../goods';
import {
  addLog,
  factionBaseOf,
  type Guild,
  guildOf,
  guildsOf,
  guildWithRight,
  membersOf,
  ownGuild,
  postOf,
} from '../guild';
import { detailOf, hallOf, memberListOf } from '../guild/hall';
import {
  addMember,
  apply,
  checkFlag,
  checkName,
  checkNotice,
  dissolve,
  guildsNear,
  hasApplied,
  nickOf,
  obstacleToJoining,
  removeMember,
} from '../guild/membership';
import { emptyGuild } from '../guild/samples';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';

// Finding, founding, joining and leaving a guild, and what every member may read.

const { codes } = guildRefusals;

function found(player: Player, { name, flagId, notice }: RequestOf<ProtoDef.CreateFactionReq>) {
  const { game, record } = player;
  checkOpen(player, EFuncType.GuildCreate);
  if (guildOf(player)) refuse(codes.InGuild);
  if (roleOf(player).vipLevel < setting(GuildSetting.FoundingVip)) refuse(Refusal.Vip);
  checkName(player, name);
  checkNotice(notice);
  checkFlag(flagId);
  pay(player, [diamonds(setting(GuildSetting.FoundingPrice))]);
  const id = game.state.nextId();
  const guild: Guild = { ...emptyGuild(), id, serverId: record.serverId, isSample: false, name, flagId, notice };
  guildsOf(game).push(guild);
  addMember(player, guild, GuildPosition.President);
  return { detail: detailOf(game, guild) };
}

function list(player: Player, type: number) {
  if (!(type in GuildListType)) refuse(Refusal.BadRequest);
  const entries = guildsNear(player).map((guild, place) => ({
    faction: factionBaseOf(guild),
    rank: place + 1,
    people: guild.members.length,
    level: guild.level,
    limitLevel: guild.limitLevel,
    isApply: hasApplied(player, guild),
  }));
  const isShown = ({ limitLevel }: { limitLevel: number }) =>
    type === GuildListType.Ranking || limitLevel <= roleOf(player).level;
  return { type, list: entries.filter(isShown) };
}

function join(player: Player, id: number) {
  checkOpen(player, EFuncType.Guild);
  const guild = guildsNear(player).find(guild => guild.id === id) ?? refuse(codes.NoSuchGuild);
  const obstacle = obstacleToJoining(player, guild);
  if (obstacle) refuse(obstacle);
  if (hasApplied(player, guild)) refuse(codes.AlreadyApplied);
  return { id, name: guild.name, isJoin: apply(player, guild) };
}

function dissolveOwn(player: Player) {
  dissolve(player, guildWithRight(player, GuildPermiss.Dismiss));
  return { resp: true };
}

/** A president who leaves dissolves the guild, as the client's question says. */
function quit(player: Player) {
  if (postOf(player) === GuildPosition.President) return dissolveOwn(player);
  const guild = ownGuild(player);
  removeMember(player, guild);
  addLog(player.game, guild, GuildLogText.Left, nickOf(player));
  return { resp: true };
}

export default {
  answers: {
    [ProtoDef.CreateFactionReq]: found,
    [ProtoDef.FactionListReq]: (player, { type }) => list(player, type),
    [ProtoDef.JoinFactionReq]: (player, { id }) => join(player, id),
    [ProtoDef.QuitFactionReq]: quit,
    [ProtoDef.DissolveFactionReq]: dissolveOwn,
    [ProtoDef.FactionHallReq]: player => hallOf(player.game, ownGuild(player)),
    [ProtoDef.FactionMemberListReq]: player => ({ list: memberListOf(player.game, ownGuild(player)) }),
    [ProtoDef.GFactoinLogReq]: player => ({ records: ownGuild(player).log.toReversed() }),
  },
  chatGroups: {
    guild(player) {
      const guild = guildOf(player);
      return guild && { id: guild.id, members: membersOf(player.game, guild) };
    },
  },
} satisfies Feature;
