import { item, part, type Sample } from '../../kit';

export default item('app/view/chat/ChatRedSetItem', { width: 280, height: 40, ground: 'paper' }, [
  part('app/components/base/ACheckBox', 'check', { x: 0, y: 0 }),
]);

export const sample: Sample = { check: { text: '屏蔽地宫队伍招募红点', check: true } };
