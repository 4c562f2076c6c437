import { caption, image, item, label } from '../../kit';

export default item('app/view/totem/TotemTalent', { width: 320, height: 110, ground: 'paper', mouseEnabled: true }, [
  image('img_bg', { x: 5, y: 5, width: 100, height: 100 }),
  image('img_icon', { x: 14, y: 14, width: 82, height: 82 }),
  image('img_selected', { src: 'pack/totem/totem_talent_on.png', width: 110, height: 110 }),
  caption('lbl_level', { fontSize: 20, x: 16, y: 74 }),
  label('lbl_des', { fontSize: 20, wrap: true, x: 118, width: 190, centerY: 0 }),
]);
