import { column, digits, frame, group, image, item, label, note, rich, row, type Sample, sprite } from '../../kit';

export default item('app/view/chat/quiz/AnswerDetail', { width: 630, height: 196, ground: 'paper' }, [
  frame('row'),
  rich('lbl_title', { fontSize: 25, leading: 6, x: 26, y: 20, width: 530 }),
  sprite('help', 'btn_rules', { right: 14, top: 12, pressed: true }),
  group('box_options', { x: 26, y: 70 }),
  group('box_counters', { left: 26, right: 26, y: 88, height: 92 }, [
    image({ src: 'pack/chat/chat_quiz.png', x: 0, centerY: 0, width: 76, height: 76 }),
    column({ x: 92, centerY: 0, gap: 6 }, [label('lbl_right', { color: 'good' }), note('lbl_rush', { fontSize: 22 })]),
    image('img_right', {
      src: 'pack/chat/chat_right.png',
      right: 130,
      centerY: 0,
      width: 120,
      height: 70,
      visible: false,
    }),
    row({ right: 0, centerY: 0, gap: 4 }, [digits('lbl_seconds', { font: 'answer' }), label({ text: '秒' })]),
  ]),
]);

export const sample: Sample = {
  lbl_title: '第3/10题：世界上最大的动物是什么？',
  lbl_right: '已答对：2/10',
  lbl_rush: '抢答成功：4/10',
  lbl_seconds: { text: '28' },
  img_right: { visible: true },
};
