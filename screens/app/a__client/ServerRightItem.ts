import { group } from '../../kit/boxes';
import { frame, image } from '../../kit/pictures';
import { item } from '../../kit/start';
import { label, note } from '../../kit/texts';

// 70 high, and 160 with the player's role below the server.
export default item('client/loading/view/ServerRightItem', { width: 380, height: 160, ground: 'paper' }, [
  frame('row'),
  frame('tab', 'img_title', { left: 6, right: 6, top: 5, height: 46 }),
  image('img_corner', { src: 'pack/a__launch/ld_corner.png', right: 0, top: 0 }),
  image('img_point', { src: 'pack/a__launch/ld_point1.png', x: 20, y: 25 }),
  label('lbl_server', { x: 52, y: 12 }),
  label('lbl_state', { fontSize: 22, right: 60, y: 14 }),
  group('node_role', { x: 0, y: 56, width: 380, height: 100 }, [
    frame('insetPaper', { x: 18, y: 4, width: 88, height: 88 }),
    image('img_icon', { x: 22, y: 8, width: 80, height: 80 }),
    label('lbl_name', { x: 124, y: 18 }),
    note('lbl_level', { x: 124, y: 54 }),
  ]),
]);
