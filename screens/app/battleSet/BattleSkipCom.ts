import { item, part, type Sample } from '../../kit';

export default item('app/view/battleSet/comp/BattleSkipCom', { width: 150, height: 56, ground: 'paper' }, [
  part<object>('app/components/base/ACheckBox', 'box_check', { text: '跳过战斗', x: 0, centerY: 0 }),
]);

export const sample: Sample = { box_check: { check: true } };
