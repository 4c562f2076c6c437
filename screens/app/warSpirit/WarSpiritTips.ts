import { column, comButton, group, label, note, type Part, row, tipsCard } from '../../kit';
import { skillIcon } from '../../kit/gear';

const WIDTH = 396;

const bonus = (name: string): Part =>
  group({ width: WIDTH, height: 28 }, [
    label(name, { fontSize: 22, left: 0 }),
    label(`${name}Need`, { fontSize: 20, right: -10, y: 2 }),
  ]);

export default tipsCard('app/view/warSpirit/WarSpiritTips', {
  body: [
    label('lbl_base', { color: '#ffffff' }),
    column('box_random', { width: WIDTH }),
    column('box_suit', { width: WIDTH, gap: 6 }, [
      label('lbl_suit', { color: '#fff299' }),
      bonus('lbl_two'),
      bonus('lbl_four'),
      row('box_skill', { gap: 10, visible: false }, [
        skillIcon('skill'),
        label('lbl_skill', { fontSize: 20, wrap: true, width: WIDTH - 100 }),
      ]),
      note('lbl_effect', { fontSize: 19, wrap: true, width: WIDTH }),
    ]),
  ],
  corner: [
    comButton('btn_range', {
      text: '类型预览',
      state: 'blue_small',
      width: 140,
      right: 8,
      y: 50,
      scaleX: 0.85,
      scaleY: 0.85,
    }),
  ],
  extraButton: 'btn_4',
});
