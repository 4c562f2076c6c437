import type { Sample } from '../../../kit';
import { missionList } from '../../../kit/activityGames';
import { sample as task } from './ActMissionListItem6222';

export default missionList('app/view/activity/missions/ActMission6222', '完成任务获得骰子');

export const sample: Sample = { lbl_time: '剩余时间：6天 05:42:18', list: Array(5).fill(task) };
