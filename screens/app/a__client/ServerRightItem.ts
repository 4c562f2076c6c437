import { frame, group, image, item, label, note, type Sample } from '../../kit';

// As high as the server's own line, or more than twice that with the player's role below it.
export default item('client/loading/view/ServerRightItem', { width: 380, height: 160, ground: 'paper' }, [
  frame('row'),
  frame('insetPaper', 'img_title', { left: 8, right: 8, top: 4, height: 40, alpha: 0.5 }),
  image('img_corner', { src: 'pack/a__launch/ld_corner.png', right: 0, top: 0 }),
  image('img_point', { src: 'pack/a__launch/ld_point1.png', x: 20, y: 12 }),
  label('lbl_server', { x: 52, y: 12 }),
  label('lbl_state', { fontSize: 22, right: 60, y: 14 }),
  group('node_role', { x: 0, y: 56, width: 380, height: 100 }, [
    image('img_icon', { x: 26, y: 8, width: 80, height: 80 }),
    image({ src: 'pack/a__launch/ld_head.png', x: 16, y: -2 }),
    label('lbl_name', { x: 130, y: 18 }),
    note('lbl_level', { x: 130, y: 52 }),
  ]),
]);

export const sample: Sample = {
  lbl_server: 'S12 石楠谷',
  lbl_state: '流畅',
  lbl_name: '渡鸦与长夜的旅人',
  lbl_level: 'Lv.128',
};
