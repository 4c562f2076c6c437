import { group, heading, label, panel, part, popup } from '../../kit';

const EMBLEM = 'app/view/battleSet/comp/BattleHaloComp2';

export default popup('app/view/tips/HaloFormation', { title: '阵型光环', height: 768 }, [
  panel('night', { left: 36, right: 36, top: 60, height: 248 }, [
    part(EMBLEM, 'com_halo', { x: 20, centerY: 0, scaleX: 2, scaleY: 2 }),
    group('box_attr', { x: 224, y: 74, width: 326, height: 110 }),
    label('lbl_inactive', { text: '上阵6名英雄后生效', fontSize: 20, color: 'gold', x: 224, bottom: 40 }),
  ]),
  heading({ text: '同阵营人数', x: 48, y: 330 }),
  group('box_number', { x: 48, y: 372, width: 540, height: 150 }),
  heading({ text: '阵营加成', x: 48, y: 542 }),
  group('box_camp', { x: 48, y: 584, width: 540, height: 150 }),
]);
