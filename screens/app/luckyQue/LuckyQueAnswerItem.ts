import { heading, image, item, note } from '../../kit';

const SIZE = { width: 630, height: 86 };

export default item('app/view/luckyQue/LuckyQueAnswerItemView', { ...SIZE, ground: 'paper', mouseEnabled: true }, [
  image('img_bg', { src: 'pack/luckyQue/luckyQue_normal.png', ...SIZE }),
  image('img_letter', { src: 'pack/luckyQue/luckyQue_A.png', x: 12, centerY: 0, width: 64, height: 64 }),
  heading('lbl_answer', { fontSize: 28, x: 94, centerY: 0, maxWidth: 240 }),
  image('img_right', { src: 'pack/battleSet/bs_g.png', x: 340, centerY: 0, visible: false }),
  note('lbl_share', { fontSize: 22, right: 30, centerY: 0 }),
]);
