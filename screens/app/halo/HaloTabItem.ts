import { caption, frame, item } from '../../kit';

export default item('app/view/halo/HaloTabItem', { width: 134, height: 74, mouseEnabled: true }, [
  frame('navTab', 'tab_normal', [caption('lbl_normalName', { centerX: 0, centerY: 0 })]),
  frame('navTabOn', 'tab_select', { visible: false }, [caption('lbl_selectName', { centerX: 0, centerY: 0 })]),
]);
