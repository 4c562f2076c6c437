import { caption, comButton, group, image, popup, rich } from '../../../kit';

export default popup('app/view/share/ShareMainView', { title: '邀请好友', width: 660, height: 1060 }, [
  image({ src: 'res/assets/aimages/share/header.png', width: 600, height: 220, centerX: 0, y: 48 }),
  caption('lbl_header', { fontSize: 26, color: '#ffe08a', x: 56, y: 74, width: 240, wrap: true }),
  rich('lbl_count', { fontSize: 22, wrap: false, color: '#fffdf5', stroke: 3, strokeColor: '#0b0d20', x: 56, y: 152 }),
  comButton('btn_rules', { text: '邀请说明', state: 'blue_small', x: 52, y: 192 }),
  group('box_tabs', { x: 31, y: 278, width: 598, height: 52 }),
  group('box_pages', { x: 40, y: 340, width: 580, height: 690 }),
]);
