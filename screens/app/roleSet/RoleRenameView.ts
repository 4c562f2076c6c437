import { caption, comButton, group, image, input, item, note, part, row, type Sample } from '../../kit';

/** What a new name costs, above the button that asks for it. */
const price = row('box_cost', { centerX: 0, bottom: 128, gap: 6 }, [
  image('img_cost', { width: 44, height: 44 }),
  caption('lbl_cost', { fontSize: 26 }),
]);

export default item('app/view/roleSet/RoleRenameView', { width: 600, height: 420, ground: 'paper' }, [
  part('app/components/pop/PopUpComp', 'popUp', { left: 0, right: 0, top: 0, bottom: 0 }),
  group({ left: 0, right: 0, top: 0, bottom: 0 }, [
    note('lbl_guide', { fontSize: 24, centerX: 0, y: 70 }),
    input('txt_name', { width: 420, height: 64, centerX: 0, y: 122, maxChars: 12 }),
    price,
    comButton('btn_rename', { kind: 'ComBigButton', centerX: 0, bottom: 40 }),
  ]),
]);

export const sample: Sample = {
  popUp: { title: '更改名字', showClose: null },
  lbl_guide: '给自己起一个响亮的名字',
  txt_name: '沼地的旅人',
  img_cost: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl_cost: '200',
  btn_rename: { text: '确定', currentState: 'yellow' },
};
