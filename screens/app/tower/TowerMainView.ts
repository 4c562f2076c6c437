import { caption, image, label, redDot, rewardRow, type Sample, towerScreen } from '../../kit';

const banner = image(
  'img_rew',
  { src: 'pack/tower/banner.png', width: 344, height: 220, centerX: 0, y: 56, visible: false, mouseEnabled: true },
  [
    caption('lbl_tar', { fontSize: 25, color: '#fff3cf', strokeColor: '#2a1250', centerX: 0, y: 34 }),
    rewardRow('box_achRew', { height: 92, centerX: 0, y: 72, mouseEnabled: false }),
    redDot('img_red', { right: 6, top: 12 }),
  ],
);

export default towerScreen('app/view/tower/TowerMainView', {
  title: 1080006,
  sky: 'tower_bg',
  cell: 'app/view/tower/TowerItem',
  top: [banner],
  counter: [
    image({ src: 'pack/tower/energy.png', x: 10, centerY: 0 }),
    caption('lbl_num', { fontSize: 34, centerX: -6, y: 6 }),
    label('lbl_time', { color: 'good', fontSize: 21, centerX: -6, y: 48 }),
  ],
});

export const sample: Sample = {
  m_pList: [42, 41, 40, 39].map(lbl_level => ({ lbl_level: String(lbl_level), img_door: { visible: lbl_level > 40 } })),
  img_rew: { visible: true },
  lbl_tar: '通关第40层',
  box_achRew: { show: [{ attr: 7, id: 0, num: 200 }] },
  lbl_num: '8',
  lbl_time: '00:12:45',
};
