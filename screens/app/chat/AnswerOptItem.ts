import { item, label, type Sample } from '../../kit';

export default item('app/view/chat/quiz/AnswerOptItem', { width: 285, height: 44, ground: 'paper' }, [
  label('lbl_text', { fontSize: 23, x: 16, centerY: 0, maxWidth: 262 }),
]);

export const sample: Sample = { lbl_text: 'A.蓝鲸' };
