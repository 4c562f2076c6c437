import { countDialogWithoutIcon, type Sample } from '../../kit';

export default countDialogWithoutIcon('app/view/tips/SimpleBuyTips');

export const sample: Sample = {
  popUp: { title: '扩充英雄背包' },
  com_selector: { lbl_num: '40' },
  box_cost: { visible: true },
  img_cost: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl_cost: '250',
  lbl_owned: '/12.8万',
  btn_sure: { text: '购买' },
};
