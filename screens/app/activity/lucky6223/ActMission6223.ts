import { missionList } from '../../../kit/activityGames';

export default missionList('app/view/activity/missions/ActMission6223', '完成任务获得翻牌次数');

export { sample } from '../fish6222/ActMission6222';
