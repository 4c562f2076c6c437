import { BattleType } from '#enums/battle';
import { FormationType } from '#enums/formation';
import { GuildBattleState, GuildLevel, GuildLoadType, GuildRedPointType } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { EVideo } from '#enums/replays';
import type { GFactionBase } from '#formats/messages/guild';
import type { FBattleBox, FBattleFaction, FBattleInfo, FBattleRank } from '#formats/messages/guildWar';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { gold } from '../../tables/give';
import { guildCoins } from '../../tables/guildBosses';
import { warRefusals } from '../../tables/guildWar';
import type { Feature } from '../feature';
import { campOf, fight, sendFight } from '../fight';
import { chance } from '../fight/chance';
import type { Game } from '../Game';
import { reward } from '../goods';
import { factionBaseOf, findGuild, type Guild, isOfficer, ownGuild, pushToMembers } from '../guild';
import { computersOf, hourlyForOnlineGuilds } from '../guild/bosses';
import { attacksLeft, canDefend, type Fighter, pointsOf, recordAttack, type Team } from '../guild/warRound';
import {
  type Entry,
  entryOf,
  groupRanking,
  leagueOf,
  leagueRanking,
  pointOf,
  WAR,
  type War,
  warOf,
} from '../guild/warSeason';
import type { Player } from '../Player';
import { lineUpOf, roleBaseOf } from '../playerBrief';
import { refuse } from '../refuse';
import { keepReplay } from '../replayGallery';
import { roleOf } from '../role';
import { keepDaily, shareDaily } from '../time/periodic';
import { powerOf } from './heroes';

const { UnOpen, Apply, Fighting, FightEnd } = GuildBattleState;
const FORMATION = FormationType.FACTION_CROSSWAR_ATK;
const BOX_LEAGUES = [GuildLevel.Silver, GuildLevel.Platinum, GuildLevel.King];

const phaseOf = (game: Game): GuildBattleState => WAR.at(game.now).name;

const pushReload = (game: Game, guild: Guild): void =>
  pushToMembers(game, guild, ProtoDef.PushLoadInfoResp, { type: GuildLoadType.Battle });

// --- The match ---------------------------------------------------------------------------------

function matchOf(war: War, guild: Guild): { own?: Team; enemy?: Team } {
  const match = war.matches.find(teams => teams.some(({ guildId }) => guildId === guild.id)) ?? [];
  return { own: match.find(team => team.guildId === guild.id), enemy: match.find(team => team.guildId !== guild.id) };
}

const fighterIn = (team: Team | undefined, rid: number): Fighter | undefined =>
  team?.fighters.find(fighter => fighter.rid === rid);

/** A guild that still exists shows its present name and flag. */
function factionOf(game: Game, { faction }: Entry): GFactionBase {
  const guild = findGuild(game, faction.id);
  return guild ? factionBaseOf(guild) : faction;
}

const standingOf = (game: Game, war: War, entry: Entry, index: number): FBattleRank => ({
  faction: factionOf(game, entry),
  rank: index + 1,
  power: entry.rids.reduce((sum, rid) => sum + powerOf(game.find(rid)!), 0),
  point: pointOf(war, entry),
});

function fighterInfo(
  game: Game,
  { rid, point, attacks, defences, isBeaten, seats }: Fighter,
  index: number,
): FBattleInfo {
  const player = game.find(rid)!;
  const heroes = seats ?? lineUpOf(player, FORMATION).entities.map(hero => ({ ...hero, hp: 1, maxHp: 1 }));
  const hero = heroes.map(({ cardId, level, hp, maxHp }) => ({
    cardId,
    level,
    curHp: isBeaten ? 0 : Math.ceil((hp / maxHp) * 100),
  }));
  const curHpP = Math.ceil(hero.reduce((sum, { curHp }) => sum + curHp, 0) / (hero.length || 1));
  const role = roleBaseOf(player);
  return { rank: index + 1, role, point, attk: attacks, guard: defences, power: powerOf(player), hero, curHpP };
}

/** A side shows its place in the group and the points of this round. */
function sideOf(game: Game, war: War, team: Team): FBattleFaction {
  const entry = entryOf(war, team.guildId)!;
  const fighters = [...team.fighters].sort((a, b) => b.point - a.point);
  return {
    ...standingOf(game, war, entry, groupRanking(war, entry.groupId).indexOf(entry)),
    point: pointsOf(team),
    info: fighters.map((fighter, i) => fighterInfo(game, fighter, i)),
  };
}

const mayApply = (player: Player): boolean => phaseOf(player.game) === Apply && isOfficer(player);

function infoOf(player: Player) {
  const { game } = player;
  const guild = ownGuild(player);
  const war = warOf(game);
  const phase = WAR.at(game.now);
  const entry = entryOf(war, guild.id);
  const { own, enemy } = matchOf(war, guild);
  const isCalledOff = phase.name !== Apply && !war.entries.length;
  return {
    faction: [own, enemy].flatMap(team => (team ? [sideOf(game, war, team)] : [])),
    time: isCalledOff ? WAR.next(Apply, game.now).begins : phase.ends,
    grade: phase.name === Apply ? leagueOf(war, guild.id) : (entry?.league ?? 0),
    fightCount: war.round,
    stage: war.season,
    status: isCalledOff ? UnOpen : phase.name,
    isApply: entry !== undefined || war.applied.includes(guild.id),
    isOpenApply: mayApply(player),
    groupGrade: war.groups.find(({ id }) => id === entry?.groupId)?.league ?? 0,
  };
}

/** The defender's heroes keep their wounds for the round; the attacker's always start fresh. */
function attack(player: Player, rid: number): null {
  const { game } = player;
  const guild = ownGuild(player);
  const war = warOf(game);
  const { own, enemy } = matchOf(war, guild);
  if (phaseOf(game) !== Fighting || !own || !enemy) refuse(warRefusals.codes.NotFighting);
  const attacker = fighterIn(own, player.rid) ?? refuse(warRefusals.codes.NoFighter);
  const defender = fighterIn(enemy, rid) ?? refuse(Refusal.BadRequest);
  if (!attacksLeft(attacker)) refuse(Refusal.Times);
  if (!canDefend(defender)) refuse(defender.isBeaten ? warRefusals.codes.Beaten : warRefusals.codes.NoDefences);

  const camp = campOf(game.find(rid)!, FORMATION);
  const battle = fight(player, {
    type: BattleType.FACTION_CROSSWAR,
    formation: FORMATION,
    enemy: { ...camp, seats: defender.seats ?? camp.seats },
  });
  const { isWon } = battle;
  defender.seats = battle.enemy;
  recordAttack(game, war.logs, { own, enemy, attacker, defender, isWon, time: game.now });
  keepReplay(game, EVideo.Sociaty, battle.report);

  player.push(ProtoDef.BattleFightReq, {});
  sendFight(player, battle, [RewardType.GUILD_BATTLE, isWon ? [guildCoins(150), gold(50_000)] : [guildCoins(50)]]);
  for (const side of [guild, findGuild(game, enemy.guildId)]) if (side) pushReload(game, side);
  return null;
}

// --- Boxes -------------------------------------------------------------------------------------

const allBoxesOf = shareDaily('guildWarBoxes', (): Record<number, FBattleBox[]> => ({}));
/** The leagues whose box a player has opened today, in whatever guild. */
const openedOf = keepDaily('guildWarOpenedBoxes', (): number[] => []);

/** The highest league whose boxes the guild may open: its own, while it takes part in the rounds. */
function boxLeagueOf(game: Game, guild: Guild): number {
  const phase = phaseOf(game);
  return phase === Fighting || phase === FightEnd ? (entryOf(warOf(game), guild.id)?.league ?? 0) : 0;
}

const placesOf = (guild: Guild): number => tables.SociatyUpCfg.get(guild.level)?.num ?? 0;

function openBox({ box, type }: FBattleBox, player: Player, post: number) {
  const rows = [...tables.SociatyBattleBodCfg.values()].filter(({ battleBoxType }) => battleBoxType === type);
  const row = rows[Math.floor(chance(player.game.state.nextId())() * rows.length)];
  box.push({ id: row.battleBoxId, rid: player.rid, rname: roleOf(player).nick, post });
  return row.battleBoxReward;
}

/** Today's opened boxes. Every third computer player has been quicker than the people. */
function boxesOf(game: Game, guild: Guild): FBattleBox[] {
  allBoxesOf(game)[guild.id] ??= BOX_LEAGUES.map(type => {
    const boxes: FBattleBox = { type, box: [] };
    if (type <= boxLeagueOf(game, guild))
      for (const [i, computer] of computersOf(game, guild).entries())
        if ((i + type) % 3 === 0) openBox(boxes, computer, i + 1);
    return boxes;
  });
  return allBoxesOf(game)[guild.id];
}

function claimBox(player: Player, post: number, type: number): null {
  const guild = ownGuild(player);
  const all = boxesOf(player.game, guild);
  const boxes = all.find(one => one.type === type) ?? refuse(Refusal.BadRequest);
  if (post < 1 || post > placesOf(guild)) refuse(Refusal.BadRequest);
  if (type > boxLeagueOf(player.game, guild)) refuse(Refusal.NotReached);
  if (openedOf(player).includes(type)) refuse(Refusal.Received);
  if (boxes.box.some(box => box.post === post)) refuse(warRefusals.codes.BoxTaken);
  openedOf(player).push(type);
  reward(player, RewardType.GET_ITEM, openBox(boxes, player, post));
  player.push(ProtoDef.BattleBoxOpenReq, {});
  pushToMembers(player.game, guild, ProtoDef.BattleBoxReq, { box: all });
  return null;
}

export default {
  answers: {
    [ProtoDef.BattleInfoReq_128033]: infoOf,
    [ProtoDef.BattleApplyReq]: player => {
      const guild = ownGuild(player);
      const { applied } = warOf(player.game);
      if (!mayApply(player)) refuse(isOfficer(player) ? Refusal.NotOpen : Refusal.NoRight);
      if (!applied.includes(guild.id)) applied.push(guild.id);
      return { isApply: true };
    },
    [ProtoDef.BattleFightReq]: (player, { rid }) => attack(player, rid),
    [ProtoDef.BattleBoxReq]: player => ({ box: boxesOf(player.game, ownGuild(player)) }),
    [ProtoDef.BattleBoxOpenReq]: (player, { post, type }) => claimBox(player, post, type),
    [ProtoDef.BattleLogReq]: player => warOf(player.game).logs[ownGuild(player).id] ?? { attk: [], guard: [] },
    [ProtoDef.BattleMatchRankReq]: (player, { groupId }) => {
      const war = warOf(player.game);
      const wanted = groupId > 0 ? groupId : entryOf(war, ownGuild(player).id)?.groupId;
      const { id, league, num } = war.groups.find(group => group.id === wanted) ?? refuse(Refusal.Gone);
      const rank = groupRanking(war, id).map((entry, i) => standingOf(player.game, war, entry, i));
      return { rank, grade: league, group: num };
    },
    [ProtoDef.BattleRankReq]: (player, { getGgrade }) => {
      const war = warOf(player.game);
      const { id } = ownGuild(player);
      const rank = leagueRanking(war, getGgrade).map((entry, i) => standingOf(player.game, war, entry, i));
      const ranking = rank.find(({ faction }) => faction.id === id)?.rank ?? 0;
      return { rank, grade: entryOf(war, id)?.league ?? leagueOf(war, id), ranking, getGgrade };
    },
    [ProtoDef.onFBattleAllGroupReq_128056]: (player, { grade }) => {
      const war = warOf(player.game);
      const ownId = entryOf(war, ownGuild(player).id)?.groupId;
      const groups = war.groups.filter(({ league }) => league === grade);
      return {
        grade,
        groups: groups.map(({ id, num }) => ({ groupId: id, groupNum: num })),
        groupNum: groups.find(({ id }) => id === ownId)?.num ?? 0,
      };
    },
    [ProtoDef.BattleHonourReq]: ({ game }, request) => {
      const war = warOf(game);
      const { honours } = war;
      const stage = request.stage || honours.length;
      const honour = (honours[stage - 1] ?? refuse(Refusal.BadRequest)).map((entry, i) => {
        const { faction, rank, power } = standingOf(game, war, entry, i);
        return { faction, rank, power, serverId: faction.serverId, rname: entry.president };
      });
      return { stage, honour, maxStage: honours.length };
    },
  },
  guildRedPoints: {
    [GuildRedPointType.GUILD_BATTLE_RED]: ({ game, rid }, guild) => {
      const { own, enemy } = matchOf(warOf(game), guild);
      const fighter = phaseOf(game) === Fighting ? fighterIn(own, rid) : undefined;
      return Boolean(fighter && attacksLeft(fighter) && enemy?.fighters.some(canDefend));
    },
    [GuildRedPointType.GUILD_BATTLE_BOX]: (player, guild) =>
      BOX_LEAGUES.some(league => league <= boxLeagueOf(player.game, guild) && !openedOf(player).includes(league)),
    [GuildRedPointType.GUILD_BATTLE_APPLY]: (player, guild) =>
      mayApply(player) && !warOf(player.game).applied.includes(guild.id),
  },
  tick: hourlyForOnlineGuilds((game, guild) => {
    warOf(game);
    pushReload(game, guild);
  }),
} satisfies Feature;
