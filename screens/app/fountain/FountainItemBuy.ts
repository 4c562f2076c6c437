import { countDialog, type Sample } from '../../kit';

export default countDialog('app/view/fountain/FountainItemBuy');

export const sample: Sample = {
  popUp: { title: '幸运币' },
  itemIcon: { setItemJSON: { attr: 2, id: 11013, num: 1 } },
  com_selector: { lbl_num: '10' },
  box_cost: { visible: true },
  img_cost: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl_cost: '400',
  lbl_owned: '/1250',
  btn_sure: { text: '购买' },
};
