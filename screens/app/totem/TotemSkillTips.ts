import { heading, image, item, label, panel, rich } from '../../kit';

export default item('app/view/totem/TotemSkillTipsView', { width: 600, height: 290 }, [
  panel('night', 'box', { width: 600, height: 290, mouseEnabled: true }, [
    image('img_icon', { x: 36, y: 34, width: 100, height: 100 }),
    heading('lbl_name', { x: 156, y: 42, fontSize: 28, color: 'gold' }),
    label('lbl_level', { x: 156, y: 90 }),
    label('lbl_tag', { right: 36, y: 44, color: 'info' }),
    rich('lbl_des', { x: 36, y: 156, width: 528 }),
  ]),
]);
