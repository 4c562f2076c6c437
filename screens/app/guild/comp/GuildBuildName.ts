import { caption, frame, item, redDot, type Sample } from '../../../kit';

export default item('app/view/guild/comp/GuildBuildName', { width: 164, height: 42, mouseEnabled: true }, [
  frame('namePlate', 'img_bg', { x: 0, width: 164 }),
  caption('lbl_name', { color: '#fff3cf', centerX: 0, centerY: -1 }),
  redDot('img_red', { centerX: 72, centerY: -15 }),
]);

export const sample: Sample = { lbl_name: '公会大厅', img_red: { visible: true } };
