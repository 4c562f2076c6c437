import type { Sample } from '../../kit';
import { teamCard } from '../../kit/teamCopy';

export default teamCard('TeamInviteItem');

export const sample: Sample = { lbl_title: '噩梦地宫第20关', lbl_text: '芝士就是力量邀请你加入队伍' };
