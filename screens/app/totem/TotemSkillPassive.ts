import { comButton, heading, item, list } from '../../kit';
import { previewButton, totemCost } from '../../kit/totems';

export default item('app/view/totem/TotemSkillPassiveView', { width: 738, height: 440, ground: 'paper' }, [
  list('list', {
    cell: 'app/view/totem/TotemTalent',
    columns: 2,
    gapY: 6,
    selectEnable: true,
    x: 26,
    y: 32,
    width: 640,
    height: 226,
  }),
  previewButton(),
  totemCost({ centerX: 0, y: 272 }),
  comButton('btn_up', { kind: 'ComBigButton', text: 5000089, state: 'yellow', centerX: 0, y: 330 }),
  heading('lbl_max', { text: '已达最高等级', color: 'orange', fontSize: 30, centerX: 0, y: 320, visible: false }),
  heading('lbl_lock', { color: 'bad', centerX: 0, y: 320 }),
]);
