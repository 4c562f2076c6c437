import { comButton, frame, heading, image, item, label, rich, row } from '../../kit';
import { previewButton, stageStars, totemCost } from '../../kit/totems';

export default item('app/view/totem/TotemSkillActiveView', { width: 738, height: 440, ground: 'paper' }, [
  stageStars('box_stars', { centerX: 0, y: 34 }),
  previewButton(),
  frame('row', { x: 34, y: 94, width: 670, height: 160 }),
  image('img_icon', { x: 54, y: 118, width: 110, height: 110 }),
  heading('lbl_name', { x: 184, y: 112, fontSize: 28 }),
  label('lbl_level', { right: 58, y: 114, color: 'orange' }),
  rich('lbl_des', { x: 184, y: 156, width: 500, fontSize: 22 }),
  totemCost({ centerX: 0, y: 272 }),
  comButton('btn_up', { kind: 'ComBigButton', text: 5000089, state: 'yellow', centerX: 0, y: 330 }),
  heading('lbl_max', { text: '已达最高等级', color: 'orange', fontSize: 30, centerX: 0, y: 320, visible: false }),
  row('box_lock', { gap: 8, centerX: 0, y: 310, visible: false }, [
    image({ src: 'pack/a__com_ui/com_lock.png', width: 52, height: 52 }),
    heading('lbl_lock', { color: 'bad' }),
  ]),
]);
