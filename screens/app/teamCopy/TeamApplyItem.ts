import type { Sample } from '../../kit';
import { teamCard } from '../../kit/teamCopy';

export default teamCard('TeamApplyItem');

export const sample: Sample = { lbl_title: '噩梦地宫第20关', lbl_text: '芝士就是力量申请加入队伍' };
