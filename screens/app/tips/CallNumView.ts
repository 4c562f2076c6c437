import { countDialog, type Sample } from '../../kit';

export default countDialog('app/view/tips/CallNumView');

export const sample: Sample = {
  popUp: { title: '选择召唤数量' },
  itemIcon: { setItemJSON: { attr: 2, id: 11018, num: 40 } },
  com_selector: { lbl_num: '40' },
  btn_sure: { text: '召唤' },
};
