import { caption, image, item, redPoint } from '../../../kit';

export default item('app/view/share/ShareTab', { width: 216, height: 52, mouseEnabled: true }, [
  image({ src: 'pack/share/share2_unselectTab.png', width: 216, height: 52 }),
  image('img_selected', { src: 'pack/share/share2_selectTab.png', width: 216, height: 52, visible: false }),
  caption('lbl_text', { centerX: 0, centerY: 0 }),
  redPoint('red', { right: 24, top: -6 }),
]);
