import { caption, frame, group, item } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}listItem/MineChatTabItem`, { width: 124, height: 52 }, [
  frame('navTab'),
  frame('navTabOn', 'img_sel', { visible: false }),
  caption('lbl_text', { centerX: 0, centerY: -1 }),
  group('box_red', { width: 24, height: 24, right: 0, top: -6 }),
]);
