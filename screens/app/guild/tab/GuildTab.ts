import { caption, image, item, label, part, type Sample } from '../../../kit';

const ground = { x: -1, y: 0, width: 132, height: 59 };

export default item('app/view/guild/tab/GuildTab', { width: 130, height: 59, mouseEnabled: true }, [
  image('img_bg', { src: 'pack/guild/com_tab18.png', ...ground }),
  image('img_select', { src: 'pack/guild/com_tab19.png', ...ground, visible: false }),
  caption('lbl_normal', { color: '#c9d3f2', centerX: 0, centerY: -1 }),
  label('lbl_select', { color: '#4a210c', bold: true, centerX: 0, centerY: -1, visible: false }),
  part('app/components/redPoint/RedPoint', 'img_red', { right: -4, top: -9 }),
]);

export const sample: Sample = { lbl_normal: '公会列表' };
