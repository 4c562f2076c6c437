import { frame, image, item, rich, type Sample } from '../../kit';

export default item('app/view/chat/quiz/AnswerNotice', { width: 630, height: 120, ground: 'paper' }, [
  frame('row'),
  image({ src: 'pack/chat/chat_quiz.png', x: 20, centerY: -2, width: 96, height: 96 }),
  rich('lbl_text', { fontSize: 26, leading: 10, x: 136, y: 22, width: 470 }),
]);

export const sample: Sample = { lbl_text: '全服答题将在<color=#e01b06>5分钟</color>后开始<br>查看奖励' };
