import { rewardBadge } from '../../../kit';

export default rewardBadge('OnlineAdvRewIcon', '观影有礼');
