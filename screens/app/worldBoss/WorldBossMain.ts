import { backdrop, countdown, frame, group, image, part, type Sample, view } from '../../kit';

export default view('app/view/worldBoss/WorldBossMainView', [
  backdrop('bg/worldBoss_bg.jpg', 'img_bg'),
  group({ width: 750, height: 930, centerX: 0, bottom: 112, mouseThrough: true }, [
    image('img_title', { src: 'pack/worldBoss/wb_ad.png', width: 460, height: 120, x: 145, y: 20 }),
    frame('namePlate', 'img_openTime', { width: 380, height: 46, centerX: 0, y: 146, visible: false }),
    countdown('lbl_openTime', { fontSize: 24, centerX: 0, y: 151, visible: false }),
    ...[0, 1, 2].map(i =>
      part('app/view/worldBoss/WorldBossMainListItemView', `card${i + 1}`, { x: 20, y: 204 + i * 238, visible: false }),
    ),
  ]),
]);

export const sample: Sample = {
  card1: { visible: true },
  card2: { visible: true },
  card3: { visible: true },
  lbl_openTime: '距开启 01:59:59',
};
