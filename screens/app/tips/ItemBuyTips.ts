import { countDialog, part, type Sample } from '../../kit';

export default countDialog('app/view/tips/ItemBuyTips', [
  part('app/view/tips/GetPathView', 'm_pPathComp', { centerX: 0, y: 488, visible: false }),
]);

export const sample: Sample = {
  popUp: { title: '高级召唤券' },
  itemIcon: { setItemJSON: { attr: 2, id: 11018, num: 40 } },
  com_selector: { lbl_num: '40' },
  box_cost: { visible: true },
  img_cost: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl_cost: '1250',
  lbl_owned: '/12.8万',
  btn_sure: { text: '购买' },
};
