import { label, part } from '../../kit';
import { SHARE_VIEWS, shareList, sharePage } from '../../kit/share';

export default sharePage('ShareBeinvateReward', [
  label('lbl_inviter', { centerX: 0, y: 4 }),
  part(`${SHARE_VIEWS}ShareInvateListItem`, 'card', { centerX: 0, y: 44, visible: false }),
  shareList('ShareInvateRewardItem', { top: 44 }),
  part(`${SHARE_VIEWS}ShareInputCodeComp`, 'com_code', { x: 0, y: 550 }),
]);
