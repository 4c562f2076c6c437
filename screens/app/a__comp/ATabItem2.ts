import { frame, image, item, redPoint } from '../../kit';

export default item('app/components/extend/ATabItem2', { width: 150, height: 76 }, [
  frame('tab', { top: 6 }),
  frame('tabOn', 'img_sel', { visible: false }),
  image('img_text', { centerX: 0, centerY: 3 }),
  redPoint('img_red', { right: 4, top: 0 }),
]);
