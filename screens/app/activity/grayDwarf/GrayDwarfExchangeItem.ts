import { caption, group, image, item, type Sample, sprite } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

export default item('app/view/activity/forge/GrayDwarfExchangeItem', { width: 112, height: 252, ground: 'paper' }, [
  sizedIcon('icon_need', 100, { x: 6, y: 4 }),
  caption('lbl_count', { fontSize: 22, right: 10, y: 4 }),
  image({ src: 'pack/activity/trade/arrowDown.png', width: 36, height: 36, centerX: 0, y: 106 }),
  group({ x: 6, y: 144, width: 100, height: 100 }, [
    sizedIcon('icon_result', 100),
    group('box_select', { width: 64, height: 64, centerX: 0, centerY: 0, mouseEnabled: true, pressed: true }, [
      sprite('more', { centerX: 0, centerY: 0 }),
    ]),
  ]),
]);

export const sample: Sample = { icon_need: { setItemJSON: { attr: 3, id: 6010, num: 0 } }, lbl_count: '0/1' };
