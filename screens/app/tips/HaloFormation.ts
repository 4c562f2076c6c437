import { group, heading, label, panel, part, popup, type Sample } from '../../kit';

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

const words = (text: string, color = '#585858') => ({ type: 'Label', text, fontSize: 21, color, height: 30 });

export const sample: Sample = {
  box_attr: ['+6.0%生命', '+7.5%攻击', '+3.0%速度'].map(text => words(text, '#fffdf5')),
  box_number: [2, 3, 4, 5].map((count, i) =>
    words(`${count}名同阵营英雄：+${count * 2}.0%生命 +${count * 2}.0%攻击`, i === 1 ? '#5fc03e' : undefined),
  ),
  box_camp: [1, 3, 5].map(team => ({
    type: 'Image',
    width: 40,
    height: 50,
    src: `pack/heroType/heroType_${team}.png`,
  })),
};
