import { copyBox, shareList, sharePage } from '../../kit/share';

export default sharePage('ShareInvateRewardView', [shareList('ShareInvateRewardItem'), copyBox()]);
