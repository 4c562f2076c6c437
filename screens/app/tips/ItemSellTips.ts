import { countDialog, type Sample } from '../../kit';

export default countDialog('app/view/tips/ItemSellTips');

export const sample: Sample = {
  popUp: { title: '赤焰之刃' },
  itemIcon: { setItemJSON: { attr: 2, id: 11018, num: 40 } },
  com_selector: { lbl_num: '40' },
  box_cost: { visible: true },
  img_cost: { src: 'res/assets/icon/itemIcon/coin.png' },
  lbl_cost: '36000',
  lbl_owned: '',
  btn_sure: { text: '出售' },
};
