import { frame, image, item, label, rich } from '../../kit';

export default item('app/view/totem/TotemSkillPreviewListItem', { width: 640, height: 120, ground: 'paper' }, [
  frame('row'),
  image('img_icon', { x: 16, y: 14, width: 92, height: 92 }),
  label('lbl_level', { x: 134, centerY: 0, color: 'orange' }),
  rich('lbl_des', { x: 236, width: 388, fontSize: 21, centerY: 0 }),
]);
