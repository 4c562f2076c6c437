import { EActivityType, EActValueType } from '#enums/activity';
import { BOARD_END } from '#enums/activityGames';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { prop } from '../../tables/give';
import { activityKind } from '../activityKind';
import { activitySetting } from '../activitySetting';
import { activityTasks } from '../activityTasks';
import type { Feature } from '../feature';
import { canPay, pay, reward } from '../goods';
import type { Player } from '../Player';
import { anyOf } from '../summonDraws';

const FACES = [1, 2, 3, 4, 5, 6];

const tasks = activityTasks('FishRiskTaskCfg');
const boards = activityKind(EActivityType.Act6222, 'FishRiskRewardCfg', player => ({
  local: 0,
  tasks: tasks.begin(player),
}));

const throwCost = (aid: number) => [prop(activitySetting(aid, EActValueType.Param))];

const taskInfo = (player: Player, aid: number) => ({ aid, tasks: tasks.list(player, boards.get(player, aid)) });

export default {
  answers: {
    [ProtoDef.onFishRiskInfoReq_1360002]: (player, { aid }) => ({ aid, local: boards.get(player, aid).state.local }),
    [ProtoDef.onFishRiskThrowReq_1360003]: (player, { aid }) => {
      const { rows, state } = boards.get(player, aid);
      pay(player, throwCost(aid));
      // The end cell has no reward, so no throw stops there.
      const faces = FACES.filter(face => state.local + face !== BOARD_END);
      const point = anyOf(faces);
      const isReset = state.local + point > BOARD_END;
      state.local = (state.local + point) % BOARD_END;
      reward(player, RewardType.Act6222, rows.find(({ local }) => local === state.local)?.reward ?? []);
      return { aid, local: state.local, isReset, point };
    },
    [ProtoDef.onFishRiskTaskReq_1360001]: (player, { aid }) => taskInfo(player, aid),
    [ProtoDef.onFishRiskTaskRewardReq_1360004]: (player, { aid, tid }) => {
      tasks.claim(player, boards.get(player, aid), tid);
      return taskInfo(player, aid);
    },
  },
  activityFlags: {
    [EActivityType.Act6222]: (player, { activityId }) =>
      tasks.isAnyDone(player, boards.get(player, activityId)) || canPay(player, throwCost(activityId)),
  },
} satisfies Feature;
