import { image, item, note, rich, row } from '../../../kit';
import { MINE } from '../../../kit/mine';
import { headOf } from '../../../kit/teamCopy';

export default item(`${MINE}listItem/MineChatListItem`, { width: 410, height: 100, ground: 'paper' }, [
  headOf('com_head', 76, { y: 4 }),
  row('box_sender', { x: 86, y: 2 }, [note('lbl_name', { fontSize: 18 }), note('lbl_time', { fontSize: 16 })]),
  image('img_bubble', { src: 'pack/chat/chat_bubble.png', slice: '35,28,19,28', x: 76, y: 32, width: 254, height: 60 }),
  rich('lbl_text', { fontSize: 22, leading: 4, x: 106, y: 44, width: 255 }),
]);
