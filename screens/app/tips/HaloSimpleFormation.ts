import { closeHint, frame, group, item, label, part, type Sample } from '../../kit';

export default item('app/view/tips/HaloSimpleFormation', { width: 640, height: 200, ground: 'night' }, [
  frame('night', { mouseEnabled: true }),
  part('app/view/battleSet/comp/BattleHaloComp2', 'com_halo', { x: 36, centerY: 0, scaleX: 1.2, scaleY: 1.2 }),
  group('box_attr', { x: 184, y: 34, width: 440, height: 110 }),
  label('lbl_inactive', { text: '上阵6名英雄后生效', fontSize: 22, color: 'gold', x: 184, bottom: 24 }),
  closeHint(),
]);

const words = (text: string) => ({ type: 'Label', text, fontSize: 25, color: '#5dd035' });

export const sample: Sample = { box_attr: ['生命+6.0%', '攻击+7.5%', '速度+3.0%'].map(words) };
