import {
  GuildAnswer,
  GuildPosition,
  GuildRedPointType,
  GuildSetting,
  RECRUIT_PAUSE_SECONDS,
  GuildPermiss as Right,
} from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestOf } from '#formats/messages';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds, prop } from '../../tables/give';
import { GuildLogText, GuildMail, guildRefusals } from '../../tables/guild';
import { GUILD } from '../../tables/rules';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import type { Game } from '../Game';
import { canPay, pay } from '../goods';
import {
  addLog,
  findMember,
  type Guild,
  guildsOf,
  guildWithRight,
  hasRight,
  type Member,
  ownGuild,
  postOf,
  presidentOf,
} from '../guild';
import { isFull, offlineTimeOf, pushHall } from '../guild/hall';
import {
  accept,
  checkFlag,
  checkName,
  checkNotice,
  dropApplication,
  expel,
  handOver,
  hasApplied,
  isAdmittedAtOnce,
  nickOf,
  obstacleToJoining,
  postRecruitment,
} from '../guild/membership';
import { sendMail } from '../mail';
import type { Player } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { HOUR } from '../time/calendar';
import { powerOf } from './heroes';

// What needs a right of the post table, and the impeachment, which needs none.

const { codes } = guildRefusals;

const IMPEACHMENT_SECONDS = GUILD.impeachmentHours * HOUR;

/** What giving each post needs, and its line in the record. */
const POST_CHANGES: Partial<Record<number, { right: Right; log: GuildLogText }>> = {
  [GuildPosition.President]: { right: Right.Retire, log: GuildLogText.HandedOver },
  [GuildPosition.Official]: { right: Right.Appoint, log: GuildLogText.Appointed },
  [GuildPosition.Member]: { right: Right.Demotion, log: GuildLogText.Demoted },
};

/** Refuses unless the member holds a lower post than the player. */
function subordinateOf(player: Player, guild: Guild, rid: number): Member {
  const member = findMember(guild, rid) ?? refuse(Refusal.Gone);
  return member.post > postOf(player)! ? member : refuse(Refusal.NoRight);
}

function setPost(player: Player, { target, post }: RequestOf<ProtoDef.SetPostReq>) {
  const { game } = player;
  const { right, log } = POST_CHANGES[post] ?? refuse(Refusal.BadRequest);
  const guild = guildWithRight(player, right);
  const member = subordinateOf(player, guild, target);
  if (member.post === post) refuse(Refusal.BadRequest);
  if (post === GuildPosition.President) handOver(game, guild, target);
  else member.post = post;
  addLog(game, guild, log, nickOf(player), nickOf(game.find(target)!));
  pushHall(game, guild, player);
  return { target, post };
}

function kickOut(player: Player, target: number) {
  const guild = guildWithRight(player, Right.KickOut);
  const member = player.game.find(subordinateOf(player, guild, target).rid)!;
  expel(member, guild, GuildMail.Expelled);
  addLog(player.game, guild, GuildLogText.Expelled, nickOf(player), nickOf(member));
  return { target };
}

/** An application that another officer or guild has answered meanwhile is refused as gone. */
function answer(player: Player, { target, type }: RequestOf<ProtoDef.CheckJoinFactionReq>) {
  const guild = guildWithRight(player, Right.Appy);
  const applicant = player.game.find(target);
  if (!(type in GuildAnswer)) refuse(Refusal.BadRequest);
  if (!applicant || !hasApplied(applicant, guild)) refuse(codes.NoApplication);
  if (type === GuildAnswer.Refuse) dropApplication(guild, target);
  else if (isFull(guild)) refuse(Refusal.Full);
  else accept(applicant, guild);
  return { target, resp: true };
}

function applicantsOf(player: Player) {
  const applicants = ownGuild(player).applications.map(({ rid }) => player.game.find(rid)!);
  return { list: applicants.map(applicant => ({ role: roleBaseOf(applicant), power: powerOf(applicant) })) };
}

/** Makes the handler of a request that changes the guild's settings and is echoed. */
const edit =
  <Request>(right: Right, change: (guild: Guild, request: Request, player: Player) => void) =>
  (player: Player, request: Request): Request => {
    const guild = guildWithRight(player, right);
    change(guild, request, player);
    pushHall(player.game, guild, player);
    return request;
  };

/** The name costs a card, or diamonds without one. */
function rename(guild: Guild, { name }: RequestOf<ProtoDef.ChangeNameReq>, player: Player): void {
  checkName(player, name);
  const card = [prop(setting(GuildSetting.RenameCard))];
  pay(player, canPay(player, card) ? card : [diamonds(setting(GuildSetting.RenamePrice))]);
  guild.name = name;
  addLog(player.game, guild, GuildLogText.Renamed, nickOf(player), name);
}

function setNotice(guild: Guild, { notice }: RequestOf<ProtoDef.NoticeChangeReq>, player: Player): void {
  checkNotice(notice);
  guild.notice = notice;
  addLog(player.game, guild, GuildLogText.NoticeChanged, nickOf(player));
}

function setJoinLevel(guild: Guild, { limitLevel }: RequestOf<ProtoDef.JoinChangeReq>): void {
  if (!tables.RoleUpCfg.has(limitLevel)) refuse(Refusal.BadRequest);
  guild.limitLevel = limitLevel;
}

/** Those who wait already are admitted like those who come later. */
function setAutoJoin(guild: Guild, request: RequestOf<ProtoDef.AutoJoinReq>, { game }: Player): void {
  const { autoJoin, autoJoinLv } = request;
  if (autoJoinLv < 1 || autoJoinLv > setting(GuildSetting.MaxAutoJoinLevel)) refuse(Refusal.BadRequest);
  guild.autoJoin = autoJoin;
  guild.autoJoinLv = autoJoinLv;
  for (const { rid } of guild.applications) {
    const applicant = game.find(rid)!;
    if (isAdmittedAtOnce(applicant, guild) && !obstacleToJoining(applicant, guild)) accept(applicant, guild);
  }
}

function setFlag(guild: Guild, { flagId }: RequestOf<ProtoDef.ChangeFlagReq>): void {
  checkFlag(flagId);
  guild.flagId = flagId;
}

function recruit(player: Player) {
  const guild = guildWithRight(player, Right.Recruit);
  // One second less than the client's pause, whose clock may run a little ahead.
  if (player.game.now < guild.recruited + RECRUIT_PAUSE_SECONDS - 1) refuse(Refusal.Waiting);
  guild.recruited = player.game.now;
  postRecruitment(player, guild);
  return {};
}

// --- Impeachment -----------------------------------------------------------------------------

function isPresidentAway(game: Game, guild: Guild): boolean {
  const since = offlineTimeOf(game, findMember(guild, presidentOf(game, guild).rid)!);
  return since > 0 && game.now - since >= setting(GuildSetting.AbsenceHours) * HOUR;
}

function impeach(player: Player) {
  const { game } = player;
  const guild = ownGuild(player);
  if (!isPresidentAway(game, guild)) refuse(codes.PresidentActive);
  if (!guild.impeachment) {
    guild.impeachment = { rid: player.rid, time: game.now + IMPEACHMENT_SECONDS };
    addLog(game, guild, GuildLogText.ImpeachmentBegun, nickOf(player));
    pushHall(game, guild, player);
  }
  return { accuseTime: guild.impeachment.time };
}

/** The impeachment ends when the president returns. Otherwise the member who began it takes over. */
function runImpeachment(game: Game, guild: Guild, { rid, time }: { rid: number; time: number }): void {
  if (!isPresidentAway(game, guild)) guild.impeachment = undefined;
  else if (game.now < time) return;
  else {
    sendMail(presidentOf(game, guild), { tid: GuildMail.Impeached, params: [guild.name] });
    handOver(game, guild, rid);
    addLog(game, guild, GuildLogText.Impeached, nickOf(game.find(rid)!));
  }
  game.state.changed();
  pushHall(game, guild);
}

// --- Console ---------------------------------------------------------------------------------

/** A president who steps down hands over to the next member. */
function takePost(player: Player, post: number): void {
  const { game, rid } = player;
  const guild = ownGuild(player);
  if (!(post in GuildPosition)) refuse(Refusal.BadRequest);
  if (post === GuildPosition.President) handOver(game, guild, rid);
  else if (presidentOf(game, guild) === player)
    handOver(game, guild, guild.members.find(member => member.rid !== rid)?.rid ?? refuse(Refusal.BadRequest));
  findMember(guild, rid)!.post = post;
  pushHall(game, guild);
}

function sendPresidentAway(player: Player): void {
  const { game } = player;
  const guild = ownGuild(player);
  const president = presidentOf(game, guild);
  if (!president.isComputer) refuse(Refusal.BadRequest);
  findMember(guild, president.rid)!.awaySince = game.now - setting(GuildSetting.AbsenceHours) * HOUR;
}

function beExpelled(player: Player): void {
  if (postOf(player) === GuildPosition.President) refuse(Refusal.BadRequest);
  expel(player, ownGuild(player), GuildMail.Expelled);
}

export default {
  answers: {
    [ProtoDef.FactionAppyForReq]: applicantsOf,
    [ProtoDef.CheckJoinFactionReq]: answer,
    [ProtoDef.KickOutFactoinReq]: (player, { target }) => kickOut(player, target),
    [ProtoDef.SetPostReq]: setPost,
    [ProtoDef.ChangeNameReq]: edit(Right.FixName, rename),
    [ProtoDef.NoticeChangeReq]: edit(Right.Notice, setNotice),
    [ProtoDef.JoinChangeReq]: edit(Right.JoinLevel, setJoinLevel),
    [ProtoDef.AutoJoinReq]: edit(Right.JoinLevel, setAutoJoin),
    [ProtoDef.ChangeFlagReq]: edit(Right.FixFlag, setFlag),
    [ProtoDef.FRecruitReq]: recruit,
    [ProtoDef.FAccuseReq]: impeach,
  },
  guildRedPoints: {
    [GuildRedPointType.APPLY_JOIN_GUILD]: (player, guild) =>
      guild.applications.length > 0 && hasRight(player, Right.Appy),
  },
  tick(game) {
    for (const guild of guildsOf(game)) if (guild.impeachment) runImpeachment(game, guild, guild.impeachment);
  },
  commands: { guildPost: withNumbers(takePost), guildAway: sendPresidentAway, guildKick: beExpelled },
} satisfies Feature;
