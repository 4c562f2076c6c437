import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { GuildLoadType, GuildRedPointType } from '#enums/guild';
import { GuildModeSetting } from '#enums/guildModes';
import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { bossRefusals } from '../../tables/guildBosses';
import type { Feature } from '../feature';
import { sendFight } from '../fight';
import { checkOpen, isOpen } from '../functions';
import type { Game } from '../Game';
import { type Guild, membersOf, ownGuild, pushToMembers } from '../guild';
import { missionAt, stagesOf } from '../guild/adventure';
import {
  computerDamage,
  computersOf,
  damageRanksOf,
  fightBoss,
  hourlyForOnlineGuilds,
  newBoss,
  percentOf,
  rankMembers,
  type SharedBoss,
  strike,
  usualDamage,
} from '../guild/bosses';
import { sendMail } from '../mail';
import { type Player, share } from '../Player';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { DAY, startOfDay } from '../time/calendar';
import { keepDaily } from '../time/periodic';

interface Mission extends SharedBoss {
  day: number;
  computerFights: number;
}

/** Computer players leave their last fight unused, so that the boss falls only when people help. */
const COMPUTER_FIGHTS = 2;
/** What each person adds to the boss's health, in usual fights. Computer players add only what they will deal. */
const PERSON_FIGHTS = 2.6;

const todayOf = keepDaily('guildMissionFights', () => ({ count: 0 }));
const missionsOf = share('guildMissions', (): Record<number, Mission> => ({}));

const hasFight = (player: Player): boolean => todayOf(player).count < setting(GuildModeSetting.MissionFights);

function payRanks(game: Game, guild: Guild, mission: Mission): void {
  for (const { player, rank } of rankMembers(game, guild, mission.damage)) {
    const band = [...tables.MissionRewardCfg.values()].find(({ maxRanking }) => rank <= maxRanking);
    if (band) sendMail(player, { tid: band.mailId, params: [rank], awards: band.killerReward });
  }
}

function strikeMission(game: Game, guild: Guild, mission: Mission, player: Player, damage: number): void {
  strike(mission, player, damage);
  if (!mission.hp) payRanks(game, guild, mission);
}

/** The fights of the computer players are spread over the day. */
function catchUp(game: Game, guild: Guild, mission: Mission): void {
  const computers = computersOf(game, guild);
  const due = Math.floor(Math.min(1, (game.now - mission.day) / DAY) * computers.length * COMPUTER_FIGHTS);
  for (; mission.hp && mission.computerFights < due; mission.computerFights++) {
    const fighter = computers[mission.computerFights % computers.length];
    strikeMission(game, guild, mission, fighter, computerDamage(fighter, mission.day + mission.computerFights));
  }
}

/** Today's boss, once the adventure has opened the mission. One that outlived its day pays its ranking now. */
function missionOf(game: Game, guild: Guild): Mission | undefined {
  if (stagesOf(game, guild)[0].hp) return undefined;
  const missions = missionsOf(game);
  const former: Mission | undefined = missions[guild.id];
  const day = startOfDay(game.now);
  if (former?.day !== day) {
    if (former) catchUp(game, guild, former);
    if (former?.hp) payRanks(game, guild, former);
    const health = membersOf(game, guild).reduce(
      (sum, member) => sum + usualDamage(member) * (member.isComputer ? COMPUTER_FIGHTS : PERSON_FIGHTS),
      0,
    );
    missions[guild.id] = { ...newBoss(health), day, computerFights: 0 };
  }
  catchUp(game, guild, missions[guild.id]);
  return missions[guild.id];
}

const ownMission = (player: Player): Mission =>
  missionOf(player.game, ownGuild(player)) ?? refuse(bossRefusals.codes.NoMission);

const pushReload = (game: Game, guild: Guild): void =>
  pushToMembers(game, guild, ProtoDef.PushLoadInfoResp, { type: GuildLoadType.Task });

export default {
  answers: {
    [ProtoDef.MissionInfoReq]: player => {
      const mission = ownMission(player);
      return {
        tid: missionAt(mission.day).id,
        hp: percentOf(mission),
        fightCount: todayOf(player).count,
        member: damageRanksOf(player.game, ownGuild(player), mission),
      };
    },
    [ProtoDef.MissionBossFightReq]: player => {
      const guild = ownGuild(player);
      const mission = ownMission(player);
      checkOpen(player, EFuncType.GuildTask);
      if (!mission.hp) refuse(bossRefusals.codes.Dead);
      if (!hasFight(player)) refuse(Refusal.Times);
      const battle = fightBoss(player, FormationType.FACTION_TASK_ATK, missionAt(mission.day).bossId, mission);
      strikeMission(player.game, guild, mission, player, battle.damage);
      player.push(ProtoDef.MissionBossFightReq, { fightCount: ++todayOf(player).count });
      sendFight(player, battle);
      pushReload(player.game, guild);
      return null;
    },
  },
  guildRedPoints: {
    [GuildRedPointType.GUILD_MISSION]: (player, guild) =>
      isOpen(player, EFuncType.GuildTask) && hasFight(player) && Boolean(missionOf(player.game, guild)?.hp),
  },
  tick: hourlyForOnlineGuilds((game, guild) => {
    if (missionOf(game, guild)) pushReload(game, guild);
  }),
} satisfies Feature;
