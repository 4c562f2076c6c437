import { item, label, type Sample } from '../../../kit';

export default item('app/view/activity/cards/ActRuleListItem6223', { width: 530, height: 30, ground: 'night' }, [
  label('lbl_name', { fontSize: 22, x: 0, centerY: 0 }),
  label('lbl_num', { fontSize: 22, right: 8, centerY: 0 }),
]);

export const sample: Sample = { lbl_name: '【大奖】高级召唤券x10', lbl_num: '1' };
