import { caption, heading, image, label, popup, row } from '../../kit';

export default popup('app/view/luckyQue/LuckyQueNotOpenView', { title: '幸运问答', width: 710, height: 440 }, [
  image({ src: 'res/assets/aimages/luckyQue/stage.png', width: 650, height: 280, centerX: 0, y: 48 }),
  caption({ text: 1301001, fontSize: 32, wrap: true, width: 300, x: 96, y: 130 }),
  row({ centerX: 0, y: 350 }, [label({ text: '答题倒计时：' }), heading('lbl_time', { fontSize: 34, color: 'good' })]),
]);
