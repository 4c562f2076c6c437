import { group, image, item, type Sample } from '../../../kit';

export default item('app/view/guild/risk/GuildRiskBoss', { width: 220, height: 260, mouseEnabled: true }, [
  group('point_model', { x: 110, y: 220, width: 2, height: 2 }),
  image('img_stamp', {
    src: 'pack/guild/risk/defeated.png',
    width: 190,
    height: 110,
    anchorX: 0.5,
    anchorY: 0.5,
    x: 110,
    y: 170,
    visible: false,
  }),
]);

export const sample: Sample = { img_stamp: { visible: true } };
