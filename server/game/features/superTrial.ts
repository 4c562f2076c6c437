import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { DAILY_ROAD_FIGHTS, MilestoneState, ROAD_ID_STEP, ROADS } from '#enums/trials';
import type { MsgCheckReward, MsgSmelt } from '#formats/messages/trials';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/trials';
import type { Feature } from '../feature';
import { sendFight } from '../fight';
import { checkOpen, isOpen } from '../functions';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { pushWhenDue } from '../pushWhenDue';
import { topPlayers } from '../ranking';
import { refuse } from '../refuse';
import { keepDaily } from '../time/periodic';
import { trialFight } from '../trialFight';
import { powerOf } from './heroes';

const checksOf = (road: number) => [...tables.TrialOneCfg.values()].filter(({ type }) => type === road);

/** A computer player has beaten the checks that a part of their power beats. */
function firstCleared(player: Player, road: number): number {
  if (!player.isComputer || !isOpen(player, EFuncType.jobTask)) return 0;
  const power = powerOf(player) * (0.3 + ((player.rid * road) % 5) / 15);
  return checksOf(road).filter(({ battleNum }) => battleNum <= power).length;
}

export const roadsOf = keep('superTrial', player =>
  ROADS.map(road => ({ cleared: firstCleared(player, road), claimed: [] as number[] })),
);
const todayOf = keepDaily('superTrialFights', () => ({ fought: 0 }));

const progressOf = (player: Player, road: number) => roadsOf(player)[road - 1] ?? refuse(Refusal.BadRequest);
const fightsLeft = (player: Player): number => DAILY_ROAD_FIGHTS - todayOf(player).fought;

function milestonesOf(player: Player, road: number): MsgCheckReward[] {
  const { cleared, claimed } = progressOf(player, road);
  return checksOf(road)
    .filter(row => row.reward.length)
    .map(({ id }) => id % ROAD_ID_STEP)
    .filter(check => check <= cleared)
    .map(check => ({ check, state: claimed.includes(check) ? MilestoneState.Claimed : MilestoneState.Reached }));
}

const recordOf = (player: Player): MsgSmelt => ({
  surplusNum: fightsLeft(player),
  msgCheckInfo: ROADS.map(type => ({
    type,
    adoptNum: progressOf(player, type).cleared,
    msgCheckReward: milestonesOf(player, type),
  })),
});

/** A lost fight counts too. */
function challenge(player: Player, road: number): void {
  checkOpen(player, EFuncType.jobTask);
  const progress = progressOf(player, road);
  const check = checksOf(road)[progress.cleared] ?? refuse(refusals.codes.RoadFinished);
  if (fightsLeft(player) < 1) refuse(Refusal.Times);
  const battle = trialFight(player, check.lockType, check.monsterId);

  todayOf(player).fought++;
  if (battle.isWon) progress.cleared++;
  player.push(ProtoDef.ChallSmeltResp, { msgSmelt: recordOf(player) });
  const prize = battle.isWon ? tables.DropCfg.get(check.dropId)!.dropItems : [];
  sendFight(player, battle, [RewardType.SUPERTASK_REWARD, prize]);
}

function claim(player: Player, road: number, check: number): MsgCheckReward {
  const milestone = milestonesOf(player, road).find(one => one.check === check) ?? refuse(Refusal.NotReached);
  if (milestone.state === MilestoneState.Claimed) refuse(Refusal.Received);
  progressOf(player, road).claimed.push(check);
  reward(player, RewardType.GET_ITEM, checksOf(road)[check - 1].reward);
  return { check, state: MilestoneState.Claimed };
}

const canFight = (player: Player): boolean =>
  fightsLeft(player) > 0 && ROADS.some(road => progressOf(player, road).cleared < checksOf(road).length);

const hasMilestoneToClaim = (player: Player): boolean =>
  ROADS.some(road => milestonesOf(player, road).some(({ state }) => state === MilestoneState.Reached));

export default {
  answers: {
    [ProtoDef.SmeltDataResp]: player => ({ msgSmelt: recordOf(player) }),
    [ProtoDef.ChallSmeltResp]: (player, { type }) => {
      challenge(player, type);
      return null;
    },
    [ProtoDef.RecSmeltRewResp]: (player, { type, check }) => ({ type, msgCheckReward: claim(player, type, check) }),
    [ProtoDef.SmeltRankResp]: (player, { type }) => ({
      type,
      msgSmeltRank: topPlayers(player, other => progressOf(other, type).cleared).map(entry => ({
        ranking: entry.rank,
        check: entry.score,
        roleBase: roleBaseOf(entry.player),
      })),
    }),
  },
  ...pushWhenDue(
    player => isOpen(player, EFuncType.jobTask) && (canFight(player) || hasMilestoneToClaim(player)),
    player => player.push(ProtoDef.SendSmeltRedResp, {}),
  ),
} satisfies Feature;
