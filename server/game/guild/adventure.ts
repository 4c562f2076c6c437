/** A guild's progress through the adventure. */
import type { RiskBoxKind } from '#enums/guildModes';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { BossMail, RISK_BOXES } from '../../tables/guildBosses';
import { upTo } from '../../tables/upTo';
import type { Game } from '../Game';
import { sendMail } from '../mail';
import { keep, type Player, share } from '../Player';
import { roleOf } from '../role';
import { drawByWeight } from '../summonDraws';
import { weekdayOf } from '../time/calendar';
import {
  computerDamage,
  computersOf,
  hourOf,
  newBoss,
  rankMembers,
  type SharedBoss,
  strike,
  takeDueHours,
} from './bosses';
import type { Guild } from './guilds';
import { pushGuildUpdate } from './members';

export interface Stage extends SharedBoss {
  boxes: { rid: number; name: string; kind: RiskBoxKind }[];
}

interface Adventure {
  /** From stage 1 to the living boss, or to the last stage. */
  stages: Stage[];
  hour: number;
}

/** One computer player of a guild fights every so many hours. */
const HOURS_BETWEEN_STRIKES = 3;
/** A sample guild starts with so many hours of fights against its living boss. */
const HEAD_START_HOURS = 12;
const SAMPLE_CLAIMED_STAGES = 5;

const newStage = (stage: number): Stage => ({ ...newBoss(1_000_000 * stage ** 2.2), boxes: [] });

/** The stages whose rank reward and box a player has had, in whatever guild: a change of guild pays nothing twice. */
export const claimsOf = keep('guildAdventureClaims', player => {
  const last = player.isBeginner || player.isComputer ? 0 : SAMPLE_CLAIMED_STAGES;
  return { rewards: upTo(last), boxes: upTo(last) };
});

const adventuresOf = share('guildAdventures', (): Record<number, Adventure> => ({}));

/** The guild's stages, after its computer players have caught up. */
export function stagesOf(game: Game, guild: Guild): Stage[] {
  adventuresOf(game)[guild.id] ??= firstAdventure(game, guild);
  const adventure = adventuresOf(game)[guild.id];
  const { stages } = adventure;
  openNext(stages);
  for (const hour of takeDueHours(adventure, game.now)) {
    const computers = computersOf(game, guild);
    const fighter = computers[(hour / HOURS_BETWEEN_STRIKES) % computers.length];
    if (fighter && stages.at(-1)!.hp) strikeStage(game, guild, stages, fighter, computerDamage(fighter, hour));
  }
  updateGuild(game, guild, stages);
  return stages;
}

/** Opens the stage after a dead boss, also one that was added since. */
function openNext(stages: Stage[]): void {
  const next = stages.length + 1;
  if (!stages.at(-1)!.hp && tables.SociatyRiskCfg.has(next)) stages.push(newStage(next));
}

/** A sample guild has killed one boss more than its level. */
function firstAdventure(game: Game, guild: Guild): Adventure {
  const computers = computersOf(game, guild);
  const killed = guild.isSample && computers.length ? guild.level + 1 : 0;
  const stages = Array.from({ length: killed + 1 }, (_, i) => newStage(i + 1));
  for (const [i, stage] of stages.slice(0, killed).entries()) {
    const damages = computers.map(computer => computerDamage(computer, i));
    const share = stage.maxHp / damages.reduce((sum, damage) => sum + damage);
    for (const [place, computer] of computers.entries()) strike(stage, computer, Math.ceil(damages[place] * share));
    openComputersBoxes(game, guild, stage);
  }
  return { stages, hour: hourOf(game.now) - (killed ? HEAD_START_HOURS : 0) };
}

/** Hurts the living boss. Its death pays the ranking and opens the next stage. */
export function strikeStage(game: Game, guild: Guild, stages: Stage[], player: Player, damage: number): void {
  const riskId = stages.length;
  const stage = stages[riskId - 1];
  strike(stage, player, damage);
  if (stage.hp) return;
  if (!claimsOf(player).rewards.includes(riskId))
    sendMail(player, {
      tid: BossMail.RiskKiller,
      params: [riskId],
      awards: tables.SociatyRiskCfg.get(riskId)!.killReward,
    });
  for (const { player: member, rank } of rankMembers(game, guild, stage.damage)) {
    const { rewards } = claimsOf(member);
    if (rewards.includes(riskId)) continue;
    rewards.push(riskId);
    sendMail(member, { tid: BossMail.RiskRank, params: [riskId, rank], awards: rankReward(riskId, rank) });
  }
  openComputersBoxes(game, guild, stage);
  openNext(stages);
  updateGuild(game, guild, stages);
}

/** Ranks below the last band get that band's reward. */
export function rankReward(riskId: number, rank: number): GItem[] {
  const bands = [...tables.SociatyRewardCfg.values()].filter(({ risId }) => risId === riskId);
  return (bands.find(({ maxRanking }) => rank <= maxRanking) ?? bands.at(-1)!).killerReward;
}

export function openBox(stage: Stage, player: Player): RiskBoxKind {
  const { kind } = drawByWeight(RISK_BOXES);
  stage.boxes.push({ rid: player.rid, name: roleOf(player).nick, kind });
  return kind;
}

/** Two of three computer players open theirs. */
function openComputersBoxes(game: Game, guild: Guild, stage: Stage): void {
  for (const [i, computer] of computersOf(game, guild).entries()) if (i % 3 !== 2) openBox(stage, computer);
}

/** Today's mission boss: there is one for each weekday. */
export const missionAt = (time: number) => tables.SociatyMissionCfg.get(weekdayOf(time) + 1)!;

/** The first kill opens the mission, and the last one passes the adventure. */
function updateGuild(game: Game, guild: Guild, stages: readonly Stage[]): void {
  const missionBid = stages[0].hp ? 0 : missionAt(game.now).bossId;
  const riskStatus = stages.at(-1)!.hp === 0;
  if (guild.missionBid === missionBid && guild.riskStatus === riskStatus) return;
  Object.assign(guild, { missionBid, riskStatus });
  pushGuildUpdate(game, guild);
}
