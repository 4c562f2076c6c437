import { comButton, frame, heading, image, item, label, note, part, row, type Sample } from '../../kit';
import { headOf } from '../../kit/teamCopy';

const icon = () => part('app/components/extend/HeroIcon', { scaleX: 0.74, scaleY: 0.74, mouseEnabled: true });

export default item('app/view/teamCopy/TeamHireItem', { width: 620, height: 277, ground: 'paper' }, [
  frame('row'),
  headOf('com_head', 96, { x: 20, y: 18 }),
  heading('lbl_name', { x: 134, y: 26 }),
  row({ gap: 6, x: 132, y: 68 }, [
    image({ src: 'res/assets/icon/itemIcon/swords.png', width: 34, height: 34 }),
    label('lbl_power', { color: 'orange' }),
  ]),
  comButton('btn_hire', { kind: 'IconButton', text: '雇佣', state: 'yellow_small', width: 190, right: 20, y: 36 }),
  frame('insetPaper', { x: 14, y: 124, width: 592, height: 140 }),
  note({ text: '出场阵容', x: 28, y: 132 }),
  row('box_heroes', { gap: 6, x: 26, y: 162 }, Array.from({ length: 6 }, icon)),
]);

export const sample: Sample = { com_head: { setHead: 10005 }, lbl_name: '芝士就是力量', lbl_power: '33.7万' };
