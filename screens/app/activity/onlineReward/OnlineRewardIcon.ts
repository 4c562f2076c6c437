import { rewardBadge } from '../../../kit';

export default rewardBadge('OnlineRewardIcon', '在线奖励');
