import { column, image, label, note, popup, rewardRow, type Sample } from '../../kit';

export default popup('app/view/chat/quiz/ChatAnswerView', { title: 1910008, width: 620, height: 520 }, [
  column({ centerX: 0, top: 48, gap: 16, align: 'center' }, [
    image({ src: 'res/assets/aimages/luckyQue/asker.png', width: 200, height: 150 }),
    label({ text: 1910009, fontSize: 22, wrap: true, width: 540, align: 'center' }),
    label('lbl_start', { fontSize: 28, color: 'info' }),
    note({ text: '抢先答对一题可得' }),
    rewardRow('rewards', { width: 520, height: 92, align: 'center' }),
  ]),
]);

export const sample: Sample = { lbl_start: '今日开始时间：20:30:00' };
