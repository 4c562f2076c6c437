import { GuildPermiss } from '#enums/guild';
import { tables } from '../../tables';
import { GuildLogText } from '../../tables/guild';
import { Channels, postAs } from '../chat';
import type { Feature } from '../feature';
import type { Game } from '../Game';
import { addLog, type Guild, guildsOf, hasRight, membersOf, presidentOf } from '../guild';
import { addBox } from '../guild/boxes';
import { isFull } from '../guild/hall';
import {
  accept,
  addDonation,
  apply,
  dropApplication,
  hasApplied,
  nickOf,
  obstacleToJoining,
} from '../guild/membership';
import type { Player } from '../Player';
import { DAY, HOUR, hasPassed, startOfDay } from '../time/calendar';
import { keepDaily } from '../time/periodic';

// What computer players do in guilds, so that a lone player sees a living one.

const ANSWER_SECONDS = 15;
const APPLICANT_SECONDS = 20;
/** No more computer players apply while so many applications wait. */
const WAITING_APPLICATIONS = 3;
const CHAT_SECONDS = 150;

const LINES = [
  '今天的捐献别忘了，公会马上就能升级',
  '冒险首领还剩一点血，谁来补一刀？',
  '宝库里有新箱子，手快有手慢无[1]',
  '公会科技先点主力职业，提升最明显',
  '争霸开战记得出手，每一场都算分',
  '刚在寻宝里碰到个首领，求帮忙[10]',
];

/** The guilds that a computer player has applied to today. */
const appliedTodayOf = keepDaily('guildComputerApplications', (): number[] => []);

const activeComputersOf = (game: Game, guild: Guild): Player[] =>
  guild.members
    .filter(({ awaySince }) => !awaySince)
    .flatMap(({ rid }) => game.find(rid) ?? [])
    .filter(({ isComputer }) => isComputer);

/** Computer officers answer people. They leave the applications of computer players to the people in the guild. */
function answerApplications(game: Game, guild: Guild): void {
  for (const { rid, time } of guild.applications) {
    const applicant = game.find(rid)!;
    if (applicant.isComputer || game.now < time + ANSWER_SECONDS) continue;
    if (!activeComputersOf(game, guild).some(member => hasRight(member, GuildPermiss.Appy))) return;
    if (isFull(guild)) dropApplication(guild, rid);
    else accept(applicant, guild);
    game.state.changed();
  }
}

/**
 * A guild draws applicants while a person leads it, and for a while after a recruitment call. Without a call, nobody applies
 * a second time on the same day: whoever refuses them has peace.
 */
function sendApplicant(game: Game, guild: Guild): void {
  const isCalling = game.now < guild.recruited + 3 * APPLICANT_SECONDS;
  if ((presidentOf(game, guild).isComputer && !isCalling) || guild.applications.length >= WAITING_APPLICATIONS) return;
  const free = game.computers.filter(
    player =>
      !obstacleToJoining(player, guild) &&
      !hasApplied(player, guild) &&
      (isCalling || !appliedTodayOf(player).includes(guild.id)),
  );
  if (!free.length) return;
  const applicant = free[Math.floor(game.now / APPLICANT_SECONDS) % free.length];
  appliedTodayOf(applicant).push(guild.id);
  apply(applicant, guild);
  game.state.changed();
}

/** Each computer player donates once a day, at an hour of its own. A president then also buys a treasury box. */
function doChores(game: Game, guild: Guild, before: number): void {
  for (const member of activeComputersOf(game, guild)) {
    const today = startOfDay(game.now) + (7 + (member.rid % 16)) * HOUR;
    if ((today <= game.now ? today : today - DAY) <= before) continue;
    addDonation(member, guild, tables.SociatyDonateCfg.get(1 + (member.rid % 3))!.expUp);
    if (member !== presidentOf(game, guild)) continue;
    addBox(guild, member.rid, game.now);
    addLog(game, guild, GuildLogText.BoxBought, nickOf(member));
  }
}

function chat(game: Game, guild: Guild): void {
  const speakers = activeComputersOf(game, guild);
  if (!speakers.length || !membersOf(game, guild).some(({ connection }) => connection)) return;
  const turn = Math.floor(game.now / CHAT_SECONDS);
  postAs(speakers[turn % speakers.length], Channels.Guild, LINES[turn % LINES.length]);
}

export default {
  tick(game, now, before) {
    for (const guild of guildsOf(game)) {
      answerApplications(game, guild);
      if (hasPassed(APPLICANT_SECONDS, now, before)) sendApplicant(game, guild);
      doChores(game, guild, before);
      if (game.options.hasChatter && hasPassed(CHAT_SECONDS, now, before)) chat(game, guild);
    }
  },
} satisfies Feature;
