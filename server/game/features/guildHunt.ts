import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { GuildRedPointType } from '#enums/guild';
import { GuildModeSetting } from '#enums/guildModes';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RequestOf } from '#formats/messages';
import type { FTreasure, FTreasureRank } from '#formats/messages/guildBosses';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { BossMail, bossRefusals, scaled } from '../../tables/guildBosses';
import { GUILD } from '../../tables/rules';
import type { Feature } from '../feature';
import { sendFight } from '../fight';
import { chance } from '../fight/chance';
import { checkOpen, isOpen } from '../functions';
import type { Game } from '../Game';
import { reward } from '../goods';
import { findMember, type Guild, guildOf, ownGuild, pushToMembers } from '../guild';
import {
  computerDamage,
  computersOf,
  fightBoss,
  hourlyForOnlineGuilds,
  hourOf,
  newBoss,
  percentOf,
  rankMembers,
  type SharedBoss,
  strike,
  takeDueHours,
  usualDamage,
} from '../guild/bosses';
import { sendMail } from '../mail';
import { keep, type Player, share } from '../Player';
import { recordFight } from '../playerActions';
import { roleBaseOf } from '../playerBrief';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { HOUR, startOfWeek } from '../time/calendar';

interface Find extends SharedBoss {
  /** The finder. */
  rid: number;
  thingId: number;
}

interface Hunt {
  finds: Find[];
  /** This week's, by role id. */
  points: Record<number, number>;
  week: number;
  hour: number;
}

const SEARCH_COOL_DOWN = GUILD.searchPauseHours * HOUR;
/** A boss's health, in usual fights of its finder, times its `thingType`. */
const FIGHTS_TO_KILL = 3;
/** Computer players search while fewer bosses than this are listed. */
const LISTED_BY_COMPUTERS = 3;
const HEAD_START_HOURS = 24;

const huntsOf = share('guildHunts', (): Record<number, Hunt> => ({}));
const hunterOf = keep('guildHunter', () => ({
  fatigue: setting(GuildModeSetting.FatigueMax),
  fatigueTime: 0,
  searchTime: 0,
}));

/** The player's fatigue and cool-down, with the points that have come back. */
function restedHunter(player: Player) {
  const hunter = hunterOf(player);
  const { now } = player.game;
  const max = setting(GuildModeSetting.FatigueMax);
  const step = setting(GuildModeSetting.FatigueHours) * HOUR;
  const gained = Math.floor((now - hunter.fatigueTime) / step);
  hunter.fatigue = Math.min(max, hunter.fatigue + gained);
  hunter.fatigueTime = hunter.fatigue === max ? now : hunter.fatigueTime + gained * step;
  return hunter;
}

const thingOf = ({ thingId }: Find) => tables.SociatyTreasureCfg.get(thingId)!;
const findOf = (hunt: Hunt, finder: number): Find | undefined => hunt.finds.find(({ rid }) => rid === finder);

/** One search in three finds the greater boss of the finder's level. */
function search(hunt: Hunt, finder: Player): void {
  const { level } = roleOf(finder);
  const thingType = chance(finder.game.state.nextId())() < 1 / 3 ? 2 : 1;
  const things = [...tables.SociatyTreasureCfg.values()].filter(thing => thing.thingType === thingType);
  const { thingId } = things.find(({ levelMax }) => level <= levelMax) ?? things.at(-1)!;
  hunt.finds.push({ ...newBoss(usualDamage(finder) * FIGHTS_TO_KILL * thingType), rid: finder.rid, thingId });
}

/** Returns the damage that counted. A kill pays the finder and all who helped. */
function strikeFind(hunt: Hunt, find: Find, player: Player, damage: number): number {
  const { gradeGet, endReward, helpEndReward } = thingOf(find);
  const dealt = strike(find, player, damage);
  hunt.points[player.rid] = (hunt.points[player.rid] ?? 0) + gradeGet;
  if (find.hp) return dealt;
  const { game } = player;
  const finder = game.find(find.rid)!;
  hunt.finds = hunt.finds.filter(other => other !== find);
  sendMail(finder, { tid: BossMail.HuntFinder, awards: endReward });
  for (const rid of Object.keys(find.damage).map(Number))
    if (rid !== find.rid)
      sendMail(game.find(rid)!, { tid: BossMail.HuntHelper, params: [roleOf(finder).nick], awards: helpEndReward });
  return dealt;
}

function payWeek(game: Game, guild: Guild, hunt: Hunt): void {
  for (const { player, rank } of rankMembers(game, guild, hunt.points)) {
    const band = [...tables.SociatyTreasureRankCfg.values()].find(({ minRanking }) => rank <= minRanking)!;
    sendMail(player, { tid: band.mailId, params: [rank], awards: band.killerReward });
  }
  hunt.points = {};
  hunt.week = startOfWeek(game.now);
}

/** The guild's hunt. Each hour one computer player fights the oldest boss, and searches if few are listed. */
function huntOf(game: Game, guild: Guild): Hunt {
  const hour = hourOf(game.now) - (guild.isSample ? HEAD_START_HOURS : 0);
  huntsOf(game)[guild.id] ??= { finds: [], points: {}, week: startOfWeek(game.now), hour };
  const hunt = huntsOf(game)[guild.id];
  hunt.finds = hunt.finds.filter(({ rid }) => findMember(guild, rid));
  if (hunt.week !== startOfWeek(game.now)) payWeek(game, guild, hunt);
  for (const hour of takeDueHours(hunt, game.now)) {
    const computers = computersOf(game, guild);
    const computer = computers[hour % computers.length];
    if (!computer) break;
    if (hunt.finds.length) strikeFind(hunt, hunt.finds[0], computer, computerDamage(computer, hour));
    if (hunt.finds.length < LISTED_BY_COMPUTERS && !findOf(hunt, computer.rid)) search(hunt, computer);
  }
  return hunt;
}

function ownHunt(player: Player): Hunt {
  const guild = ownGuild(player);
  checkOpen(player, EFuncType.GuildExplore);
  return huntOf(player.game, guild);
}

const treasureOf = (game: Game, find: Find): FTreasure => ({
  rid: find.rid,
  bossId: find.thingId,
  name: roleOf(game.find(find.rid)!).nick,
  hp: percentOf(find),
});

const infoOf = (player: Player, hunt: Hunt) => ({
  ...restedHunter(player),
  bossId: findOf(hunt, player.rid)?.thingId ?? 0,
  treasure: hunt.finds.map(find => treasureOf(player.game, find)),
});

/** A sweep fights until its count is reached or the boss falls, and uses only the fatigue of those fights. */
function challenge(player: Player, { rid, isSweep, sweepCount }: RequestOf<ProtoDef.TreasureBossFightReq>): null {
  const hunt = ownHunt(player);
  const hunter = restedHunter(player);
  const find = findOf(hunt, rid) ?? refuse(bossRefusals.codes.Dead);
  const count = isSweep ? sweepCount : 1;
  if (count < 1) refuse(Refusal.BadRequest);
  if (count > hunter.fatigue) refuse(bossRefusals.codes.NoFatigue);

  const thing = thingOf(find);
  const battles = [];
  let sumHit = 0;
  while (battles.length < count && find.hp) {
    const battle = fightBoss(player, FormationType.FACTION_EXPLORER_ATK, thing.monsterId, find);
    battles.push(battle);
    hunter.fatigue--;
    sumHit += strikeFind(hunt, find, player, battle.damage);
  }

  if (isSweep) {
    reward(player, RewardType.GUILD_EXPLORE_SWEEP, scaled(thing.reward, battles.length));
    for (const { report, isWon } of battles) recordFight(player, report.f, isWon);
  }
  player.push(ProtoDef.TreasureBossFightReq, { isSweep, sumHit: isSweep ? sumHit : 0 });
  if (!isSweep) sendFight(player, battles[0], [RewardType.GUILD_EXPLORE_BATTLE, thing.reward]);
  pushToMembers(player.game, ownGuild(player), ProtoDef.PushFTreasureResp, { treasure: treasureOf(player.game, find) });
  player.push(ProtoDef.TreasureInfoReq, infoOf(player, hunt));
  return null;
}

const searchEachHour = hourlyForOnlineGuilds(huntOf);

/** An open list requests the new fatigue only when all points are back. */
function pushRecovery(player: Player): void {
  const guild = guildOf(player);
  const max = setting(GuildModeSetting.FatigueMax);
  const { fatigue } = hunterOf(player);
  if (!guild || fatigue === max) return;
  const rested = restedHunter(player).fatigue;
  if (rested > fatigue && rested < max)
    player.push(ProtoDef.TreasureInfoReq, infoOf(player, huntOf(player.game, guild)));
}

const isRested = (player: Player): boolean => hunterOf(player).searchTime <= player.game.now;

export default {
  answers: {
    [ProtoDef.TreasureInfoReq]: player => infoOf(player, ownHunt(player)),
    [ProtoDef.TreasureSearchReq]: player => {
      const hunt = ownHunt(player);
      if (findOf(hunt, player.rid)) refuse(bossRefusals.codes.OwnBossAlive);
      if (!isRested(player)) refuse(Refusal.Waiting);
      hunterOf(player).searchTime = player.game.now + SEARCH_COOL_DOWN;
      search(hunt, player);
      player.push(ProtoDef.TreasureSearchReq, {});
      player.push(ProtoDef.TreasureInfoReq, infoOf(player, hunt));
      return null;
    },
    [ProtoDef.TreasureBossFightReq]: challenge,
    [ProtoDef.TreasureRankReq]: player => {
      const { points } = ownHunt(player);
      const rank = rankMembers(player.game, ownGuild(player), points).map(
        (row): FTreasureRank => ({ rank: row.rank, role: roleBaseOf(row.player), point: row.score }),
      );
      return { rank, my: rank.find(({ role }) => role.rid === player.rid) };
    },
  },
  guildRedPoints: {
    [GuildRedPointType.GUILD_TREASURE]: (player, guild) =>
      isOpen(player, EFuncType.GuildExplore) && isRested(player) && !findOf(huntOf(player.game, guild), player.rid),
  },
  tick(game, now, before) {
    searchEachHour(game, now, before);
    for (const player of game.online) pushRecovery(player);
  },
} satisfies Feature;
