import { frame } from '../../kit/pictures';
import { item } from '../../kit/start';
import { label } from '../../kit/texts';

export default item('client/loading/view/ServerLeftItem', { width: 162, height: 75 }, [
  frame('tab', { top: 8 }),
  frame('tabOn', 'img_sel', { visible: false }),
  label('lbl_name', { fontSize: 22, centerX: 0, centerY: 2 }),
]);
