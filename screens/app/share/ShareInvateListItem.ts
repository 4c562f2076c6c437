import { caption, frame, heading, image, item } from '../../kit';
import { headOf } from '../../kit/teamCopy';

export default item('app/view/share/ShareInvateListItem', { width: 557, height: 120, ground: 'paper' }, [
  frame('row'),
  headOf('head', 96, { x: 16, y: 11 }),
  heading('lbl_name', { x: 132, centerY: 0 }),
  image('img_vip', { right: 24, centerY: 0, width: 124, height: 46 }, [
    caption('lbl_vip', { fontSize: 25, x: 76, centerY: 0, strokeColor: '#3a1a08' }),
  ]),
]);
