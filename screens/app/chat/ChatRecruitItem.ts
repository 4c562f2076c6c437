import { comButton, image, item, type Sample } from '../../kit';
import { LINE, lineParts, sampleRole } from '../../kit/chatLine';

export default item('app/view/chat/lines/ChatRecruitItem', { ...LINE, height: 208 }, [
  ...lineParts(),
  image('img_sign', { y: 54, width: 56, height: 56 }),
  comButton('btn_join', { text: '加入', state: 'yellow_small', width: 124, height: 50 }),
]);

const chatData = '地宫第12层，缺一名治疗<br>战力 24万 以上';
export const sample: Sample = {
  setInfo: { type: 5, time: 0, msg: { role: sampleRole, time: 0, templateId: 2, chatData } },
};
