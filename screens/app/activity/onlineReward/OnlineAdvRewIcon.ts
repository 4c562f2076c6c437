import { rewardBadge } from '../../../kit';

export default rewardBadge('OnlineAdvRewIcon', '视频有礼');
