import { item, type Sample } from '../../kit';
import { LINE, lineParts, sampleRole } from '../../kit/chatLine';

export default item('app/view/chat/lines/ChatItem', LINE, lineParts());

export const sample: Sample = {
  setInfo: { type: 2, time: 0, msg: { role: sampleRole, time: 0, chatData: '今晚八点公会战，别迟到[10]' } },
};
