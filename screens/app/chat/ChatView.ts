import { column, comButton, frame, group, image, input, item, label, list, part, type Sample } from '../../kit';
import { sampleRole } from '../../kit/chatLine';

const PAGE = { left: 92, right: 28 };
const STRIP = { ...PAGE, top: 20, height: 65, direction: 'horizontal', gapX: 4, headroom: 8, visible: false } as const;
const SHADE = { src: 'pack/chat/chat_shade.png', slice: '14,14,14,14', left: 0, right: 0, top: 0, bottom: 0 };

const sendBar = group('box_send', { ...PAGE, bottom: 20, height: 72 }, [
  image(SHADE),
  image('btn_em', { src: 'pack/chat/chat_em.png', x: 10, y: 8, width: 56, height: 56, pressed: true }),
  input('input', { left: 74, right: 156, top: 9, height: 54 }),
  comButton('btn_send', { text: '发送', state: 'yellow_small', width: 138, right: 8, top: 6 }),
  image('img_sendMask', { ...SHADE, mouseEnabled: true, visible: false }, [
    image({ src: 'pack/a__com_ui/com_lock.png', right: 170, centerY: 0, scaleX: 0.7, scaleY: 0.7 }),
  ]),
]);

const banner = frame('insetPaper', 'box_partner', { ...PAGE, top: 104, height: 52, visible: false }, [
  label('lbl_partner', { fontSize: 22, x: 20, centerY: 0 }),
  comButton('btn_delete', { text: '删除对话', state: 'red_small', width: 132, height: 48, right: 4, top: 3 }),
]);

export default item('app/view/chat/ChatView', { width: 750, height: 1040, ground: 'paper' }, [
  image('btn_gear', { src: 'pack/chat/chat_gear.png', x: 604, y: -54, width: 76, height: 60, pressed: true }),
  frame('paper', { left: 70, right: 6, mouseEnabled: true }),
  list('list_tabs', { cell: 'app/view/chat/ChatBtnItem', x: 4, y: 10, width: 84, height: 1026 }),
  list('list_subTabs', { cell: 'app/view/chat/ChatFriendItem', ...STRIP }),
  list('list_partners', { cell: 'app/view/chat/ChatFriendItem', ...STRIP }),
  image('img_divider', { src: 'pack/chat/chat_divider.png', ...PAGE, top: 95, height: 2, visible: false }),
  banner,
  part('app/view/chat/quiz/AnswerNotice', 'quizNotice', { x: 92, y: 22, visible: false }),
  part('app/view/chat/quiz/AnswerDetail', 'quizQuestion', { x: 92, y: 22, visible: false }),
  part('app/view/chat/MessageArea', 'messages', { ...PAGE, top: 24, bottom: 100 }),
  column('box_tips', { left: 96, bottom: 100, gap: 5 }),
  image('btn_gift', { src: 'pack/chat/chat_gift.png', right: 24, bottom: 96, width: 68, height: 68, pressed: true }),
  sendBar,
]);

const said = (chatData: string) => ({ type: 2, time: 0, msg: { role: sampleRole, time: 0, chatData } });
export const sample: Sample = {
  list_tabs: ['系统', '跨服', '世界', '公会', '组队', '私聊'].map(lbl_text => ({ lbl_text })),
  messages: { load: [said('有人一起下地宫吗'), said('今晚八点公会战，请提前更换阵容，别忘了带图腾！[10]')] },
  input: { prompt: '长按头像可以@对方' },
};
