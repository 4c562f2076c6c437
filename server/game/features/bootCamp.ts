import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { CampGoal } from '#enums/tasks';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { isClaimable, markClaimed, type Progress, ProgressWatch, progressOf, type TaskStates } from '../goals';
import { reward } from '../goods';
import { type Measure, measures } from '../measures';
import { keep, type Player } from '../Player';
import { actionTotal, PlayerAction } from '../playerActions';
import { refuse } from '../refuse';

const SUMMONS: Record<number, EFuncType> = {
  1: EFuncType.NormalMatrix,
  2: EFuncType.ClassMatrix,
  4: EFuncType.FZ_XKSummon,
};

/** The camp's rows name summons and wishing pools by numbers of their own. */
const campMeasures = {
  ...measures,
  Summon: (player, pool) => actionTotal(player, PlayerAction.Summon, SUMMONS[pool]),
  Wish: (player, pool) =>
    actionTotal(player, PlayerAction.Wish, pool === 1 ? EFuncType.CommonFountain : EFuncType.RareFountain),
} satisfies Record<string, Measure>;

const statesOf = keep('bootCamp', (): TaskStates => ({}));

const taskOf = (player: Player, { id, type, con }: Cfg<'TrainingCampCfg'>): Progress =>
  progressOf(player, statesOf(player), id, con, campMeasures[CampGoal[type] as keyof typeof CampGoal]);

const tasksOf = (player: Player): Progress[] => [...tables.TrainingCampCfg.values()].map(row => taskOf(player, row));

const watch = new ProgressWatch(tasksOf, (player, msgTrain) =>
  player.push(ProtoDef.onSendTrainDataResp_1319050, { msgTrain }),
);

function claim(player: Player, id: number): Progress {
  checkOpen(player, EFuncType.BootCamp);
  const row = tables.TrainingCampCfg.get(id) ?? refuse(Refusal.BadRequest);
  const task = markClaimed(statesOf(player), taskOf(player, row));
  watch.markSent(player, task);
  reward(player, RewardType.GET_ITEM, row.rew);
  return task;
}

export default {
  answers: {
    [ProtoDef.onTrainDataReq_1319000]: player => ({ msgTrain: tasksOf(player) }),
    [ProtoDef.onRecTrainRewReq_1319001]: (player, { id }) => ({ msgTrain: claim(player, id) }),
  },
  redPoints: {
    [EFuncType.BootCamp]: player => isOpen(player, EFuncType.BootCamp) && tasksOf(player).some(isClaimable),
  },
  enter: player => watch.check(player),
  ...watch.hooks,
} satisfies Feature;
