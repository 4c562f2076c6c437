import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { GuildRedPointType, GuildRiskBossType } from '#enums/guild';
import { GuildModeSetting, RiskBoxState } from '#enums/guildModes';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { FRisk } from '#formats/messages/guildBosses';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import { bossRefusals } from '../../tables/guildBosses';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { sendFight } from '../fight';
import { checkOpen, isOpen } from '../functions';
import { pay, reward, sum } from '../goods';
import { guildOf, ownGuild } from '../guild';
import { claimsOf, openBox, rankReward, type Stage, stagesOf, strikeStage } from '../guild/adventure';
import { damageRanksOf, fightBoss, hourlyForOnlineGuilds, percentOf } from '../guild/bosses';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { startOfDay } from '../time/calendar';
import { keepDaily } from '../time/periodic';

const todayOf = keepDaily('guildAdventureFights', () => ({ count: 0 }));

/** The diamonds for the player's next fight; nothing when the day's fights are used. */
const nextPrice = (player: Player): number | undefined =>
  tables.GlobalCfg.get(GuildModeSetting.RiskPrices)!.listValue!.map(Number)[todayOf(player).count];

const fightsOf = (player: Player) => ({ count: todayOf(player).count, time: startOfDay(player.game.now, 1) });

function ownStages(player: Player): Stage[] {
  const guild = ownGuild(player);
  checkOpen(player, EFuncType.GuildRisk);
  return stagesOf(player.game, guild);
}

const stageOf = (player: Player, id: number): Stage => ownStages(player)[id - 1] ?? refuse(Refusal.NotReached);

function riskOf(player: Player, stages: readonly Stage[], id: number): FRisk {
  const stage = stages[id - 1];
  if (!stage || stage.hp)
    return { id, type: stage ? GuildRiskBossType.Unlock : 0, isRepair: false, boxType: RiskBoxState.Locked };
  const { rewards, boxes } = claimsOf(player);
  const boxType = boxes.includes(id) ? RiskBoxState.Claimed : RiskBoxState.Claimable;
  return { id, type: GuildRiskBossType.Kill, isRepair: !rewards.includes(id), boxType };
}

function risksOf(player: Player): FRisk[] {
  const stages = ownStages(player);
  return [...tables.SociatyRiskCfg.values()].map(({ riskId }) => riskOf(player, stages, riskId));
}

function boxesOf(player: Player, riskId: number) {
  const { boxes } = stageOf(player, riskId);
  const hasOpened = (rid: number) => boxes.some(box => box.rid === rid);
  const showOpenBox = ownGuild(player).members.filter(({ rid }) => !hasOpened(rid)).length;
  return { riskId, showOpenBox, boxs: boxes.map(({ name, kind }) => ({ rname: name, boxId: kind })) };
}

function challenge(player: Player, id: number): null {
  const stage = stageOf(player, id);
  if (!stage.hp) refuse(bossRefusals.codes.Dead);
  const price = nextPrice(player) ?? refuse(Refusal.Times);
  const { bossId, endReward } = tables.SociatyRiskCfg.get(id)!;
  const battle = fightBoss(player, FormationType.FACTION_RISK_ATK, bossId, stage);
  if (price) pay(player, [diamonds(price)]);
  todayOf(player).count++;
  strikeStage(player.game, ownGuild(player), ownStages(player), player, battle.damage);
  player.push(ProtoDef.RiskBossFightReq, {});
  sendFight(player, battle, [RewardType.GUILD_RISK, endReward]);
  return null;
}

function claimBox(player: Player, riskId: number): null {
  const stage = stageOf(player, riskId);
  const { boxes } = claimsOf(player);
  if (stage.hp) refuse(Refusal.NotReached);
  if (boxes.includes(riskId)) refuse(Refusal.Received);
  boxes.push(riskId);
  const { boxReward1, boxReward2, boxReward3 } = tables.SociatyRiskCfg.get(riskId)!;
  reward(player, RewardType.GET_ITEM, [boxReward1, boxReward2, boxReward3][openBox(stage, player) - 1]);
  player.push(ProtoDef.onRewardRiskBossBoxReq_128055, { rs: true });
  player.push(ProtoDef.onRiskBossBoxReq_128054, boxesOf(player, riskId));
  return null;
}

function buyMissedRewards(player: Player): void {
  const missed = risksOf(player).flatMap(({ id, isRepair }) => (isRepair ? [id] : []));
  if (!missed.length) refuse(Refusal.Received);
  pay(player, [diamonds(setting(GuildModeSetting.RiskRepairPrice))]);
  claimsOf(player).rewards.push(...missed);
  reward(player, RewardType.GET_ITEM, sum(missed.flatMap(id => rankReward(id, Infinity))));
}

export default {
  answers: {
    [ProtoDef.RiskInfoReq_128023]: player => ({ risk: risksOf(player), ...fightsOf(player) }),
    [ProtoDef.RiskBossRankReq]: (player, { id }) => ({
      member: damageRanksOf(player.game, ownGuild(player), stageOf(player, id)),
    }),
    [ProtoDef.RiskBossReq]: (player, { id }) => {
      const stage = stageOf(player, id);
      return {
        id,
        hp: percentOf(stage),
        member: damageRanksOf(player.game, ownGuild(player), stage),
        ...fightsOf(player),
      };
    },
    [ProtoDef.RiskBossFightReq]: (player, { id }) => challenge(player, id),
    [ProtoDef.RiskBossFastReq]: player => {
      buyMissedRewards(player);
      return {};
    },
    [ProtoDef.onRiskBossBoxReq_128054]: (player, { riskId }) => boxesOf(player, riskId),
    [ProtoDef.onRewardRiskBossBoxReq_128055]: (player, { riskId }) => claimBox(player, riskId),
  },
  guildRedPoints: {
    [GuildRedPointType.GUILD_RISK]: (player, guild) => {
      const stages = stagesOf(player.game, guild);
      const hasBox = stages.some(({ hp }, i) => !hp && !claimsOf(player).boxes.includes(i + 1));
      return isOpen(player, EFuncType.GuildRisk) && (hasBox || (!guild.riskStatus && nextPrice(player) === 0));
    },
  },
  commands: {
    /** Kills so many of the guild's bosses, in the player's name. */
    guildRisk: withNumbers((player, count = 1) => {
      for (let i = 0; i < count && ownStages(player).at(-1)!.hp; i++)
        strikeStage(player.game, ownGuild(player), ownStages(player), player, Infinity);
    }),
  },
  enter(player) {
    // The hall's reply contains whether the mission is open, which follows from the stages.
    const guild = guildOf(player);
    if (guild) stagesOf(player.game, guild);
  },
  tick: hourlyForOnlineGuilds(stagesOf),
} satisfies Feature;
