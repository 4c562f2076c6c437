import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { DARK_WALK_DAYS, DARK_WALK_FINAL, DarkWalkMission, TaskState } from '#enums/tasks';
import type { DarkActInfo } from '#formats/messages/loginRewards';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/payments';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { setting } from '../setting';
import { daysBetween } from '../time/calendar';
import { achievementOf } from './achievements';
import { campaignOf, lastWonStageOf } from './campaign';
import { sevenLoginOf } from './sevenLogin';

const stateOf = keep('darkWalker', () => ({ isTaken: false }));

const isOver = ({ record, game }: Player): boolean => daysBetween(record.created, game.now) >= setting(DARK_WALK_DAYS);

/** A mission's own reward is that of another feature, and is claimed there. */
function missionsOf(player: Player): DarkActInfo[] {
  const { stage, loginDay, achievement } = DarkWalkMission;
  const { day, rewardDays } = sevenLoginOf(player);
  const { state } = achievementOf(player, achievement);
  return [
    { type: 1, finish: lastWonStageOf(player) >= stage, reward: campaignOf(player).claimed.includes(stage) },
    { type: 2, finish: day >= loginDay, reward: rewardDays.includes(loginDay) },
    { type: 3, finish: state !== TaskState.Open, reward: state === TaskState.Claimed },
  ];
}

function claim(player: Player) {
  checkOpen(player, EFuncType.DarkWalk);
  if (stateOf(player).isTaken) refuse(Refusal.Received);
  if (isOver(player)) refuse(refusals.codes.Ended);
  if (!missionsOf(player).every(({ finish }) => finish)) refuse(Refusal.NotReached);
  stateOf(player).isTaken = true;
  reward(
    player,
    RewardType.GET_ITEM,
    [...tables.DarkActCfg.values()].find(({ type }) => type === DARK_WALK_FINAL)!.show,
  );
  return {};
}

function isRed(player: Player): boolean {
  if (!isOpen(player, EFuncType.DarkWalk) || stateOf(player).isTaken || isOver(player)) return false;
  const missions = missionsOf(player);
  return missions.every(({ finish }) => finish) || missions.some(mission => mission.finish && !mission.reward);
}

export default {
  answers: {
    [ProtoDef.DarkActInfoResp]: player => {
      const { isTaken } = stateOf(player);
      const final = { type: DARK_WALK_FINAL, finish: isTaken, reward: isTaken };
      return { infos: [...missionsOf(player), final], startTime: player.record.created };
    },
    [ProtoDef.DarkActRewardResp]: claim,
  },
  redPoints: { [EFuncType.DarkWalk]: isRed },
} satisfies Feature;
