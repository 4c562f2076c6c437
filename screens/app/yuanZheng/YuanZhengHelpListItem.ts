import { comButton, frame, heading, image, item, label, note, part, row, type Sample } from '../../kit';

export default item('app/view/yuanZheng/YuanZhengHelpListItem', { width: 600, height: 150, ground: 'paper' }, [
  frame('row'),
  part('app/components/extend/HeroIcon', 'icon', { x: 16, y: 15 }),
  heading('lbl_name', { x: 156, y: 22 }),
  row({ gap: 6, x: 154, y: 60 }, [
    image({ src: 'res/assets/icon/itemIcon/swords.png', width: 34, height: 34 }),
    label('lbl_power', { color: 'orange' }),
  ]),
  note('lbl_lender', { x: 156, y: 104 }),
  comButton('btn_choose', { text: '选择', state: 'yellow_small', right: 20, centerY: 0 }),
]);

export const sample: Sample = {
  icon: { setHeroCardId: 1160105 },
  lbl_name: '荆棘林守望者',
  lbl_power: '68420',
  lbl_lender: '派遣者:芝士就是力量',
};
