import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { AchieveGoal, TaskState } from '#enums/tasks';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { isClaimable, markClaimed, type Progress, ProgressWatch, progressOf, type TaskStates } from '../goals';
import { reward } from '../goods';
import { measures } from '../measures';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';

type Row = Cfg<'AchieveCfg'>;

/** The rows of a chain have consecutive ids. */
const nextRow = ({ id }: Row): Row | undefined => tables.AchieveCfg.get(id + 1);

const measure = (player: Player, states: TaskStates, { id, typeId, num }: Row): Progress =>
  progressOf(player, states, id, num, measures[AchieveGoal[typeId] as keyof typeof AchieveGoal]);

/** The sample player has claimed all that they have reached, except the last of each chain. */
const statesOf = keep('achievements', player => {
  const states: TaskStates = {};
  if (player.isBeginner) return states;
  for (const row of tables.AchieveCfg.values()) {
    const next = nextRow(row);
    if (next && isClaimable(measure(player, {}, next))) states[row.id] = TaskState.Claimed;
  }
  return states;
});

export const achievementOf = (player: Player, id: number): Progress =>
  measure(player, statesOf(player), tables.AchieveCfg.get(id)!);

/** Of each chain the first row that is not claimed, or else the last. */
function currentRows(player: Player): Row[] {
  const states = statesOf(player);
  const isClaimed = (id: number) => states[id] === TaskState.Claimed;
  return [...tables.AchieveCfg.values()].filter(
    row => (!tables.AchieveCfg.has(row.id - 1) || isClaimed(row.id - 1)) && !(isClaimed(row.id) && nextRow(row)),
  );
}

const listOf = (player: Player) => ({ msgAchieve: currentRows(player).map(({ id }) => achievementOf(player, id)) });

/** Those that the client shows at the player's level. */
function shownOf(player: Player): Progress[] {
  if (!isOpen(player, EFuncType.Achievement)) return [];
  const shown = currentRows(player).filter(({ request }) => request <= roleOf(player).level);
  return shown.map(({ id }) => achievementOf(player, id));
}

const watch = new ProgressWatch(shownOf, (player, msgAchieve) =>
  player.push(ProtoDef.onSendAchieveDataResp_1318050, { msgAchieve }),
);

function claim(player: Player, id: number) {
  checkOpen(player, EFuncType.Achievement);
  const row = tables.AchieveCfg.get(id) ?? refuse(Refusal.BadRequest);
  const task = achievementOf(player, id);
  if (isClaimable(task) && !shownOf(player).some(shown => shown.id === id)) refuse(Refusal.NotReached);
  const claimed = markClaimed(statesOf(player), task);
  const newMsgAchieve = nextRow(row) && achievementOf(player, id + 1);
  watch.markSent(player, newMsgAchieve ?? claimed);
  reward(player, RewardType.GET_ITEM, row.reward);
  return { oldId: id, newMsgAchieve };
}

export default {
  answers: {
    [ProtoDef.onAchieveDataReq_1318000]: listOf,
    [ProtoDef.onRecAchieveRewReq_1318001]: (player, { id }) => claim(player, id),
  },
  redPoints: { [EFuncType.Achievement]: player => shownOf(player).some(isClaimable) },
  enter: player => watch.check(player),
  ...watch.hooks,
} satisfies Feature;
