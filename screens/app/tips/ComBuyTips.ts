import { countDialog, type Sample } from '../../kit';

export default countDialog('app/view/tips/ComBuyTips');

export const sample: Sample = {
  popUp: { title: '铸灵之魂' },
  itemIcon: { setItemJSON: { attr: 2, id: 11018, num: 40 } },
  com_selector: { lbl_num: '40' },
  box_cost: { visible: true },
  img_cost: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl_cost: '250',
  lbl_owned: '/12.8万',
  btn_sure: { text: '购买' },
};
