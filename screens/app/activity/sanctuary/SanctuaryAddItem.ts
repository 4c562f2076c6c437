import { caption, group, image, item, type Sample, sprite } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

export default item('app/view/activity/sanctuary/SanctuaryAddItem', { width: 131, height: 160, ground: 'paper' }, [
  group('box_hero', { x: 5, y: 4, width: 121, height: 156, mouseEnabled: true }, [
    sizedIcon('icon_hero', 121, { mouseEnabled: false }),
    image('img_job', { width: 34, height: 34, right: 4, y: 4 }),
    sprite('more', 'img_add', { centerX: 0, y: 36 }),
    caption('lbl_count', { fontSize: 22, centerX: 0, bottom: 2 }),
  ]),
  sizedIcon('icon_cost', 121, { x: 5, y: 4, visible: false }),
]);

export const sample: Sample = { lbl_count: '0/2' };
