import { caption, comButton, frame, heading, label, note, popup } from '../../kit';
import { beforeAndAfter, costLine } from '../../kit/gear';

export default popup('app/view/ming/MingUpgrade', { title: 2024004, height: 760 }, [
  ...beforeAndAfter(56),
  caption('lbl_starNow', { fontSize: 21, color: '#cbd5f2', centerX: -150, y: 338 }),
  caption('lbl_starNext', { fontSize: 21, color: '#cbd5f2', centerX: 150, y: 338 }),
  frame('insetPaper', { left: 30, right: 30, y: 400, height: 124 }, [
    heading('lbl_skillTitle', { fontSize: 24, x: 20, y: 14 }),
    label('lbl_skill', { fontSize: 23, x: 20, y: 50 }),
    note('lbl_skillNote', { text: 2024015, x: 20, y: 86 }),
  ]),
  costLine('cost', { centerX: 0, y: 542 }),
  label('lbl_needStar', { color: 'bad', fontSize: 22, centerX: 0, y: 600 }),
  comButton('btn_up', { text: 1040005, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 40 }),
]);
