import { image, item, label, type Sample } from '../../../kit';
import { sizedIcon } from '../../../kit/activityGames';

const SIZE = { width: 148, height: 166, ground: 'paper', mouseEnabled: true } as const;

export default item('app/view/activity/cards/ActSelectListItem6223', SIZE, [
  sizedIcon('itemIcon', 121, { x: 14, y: 8, mouseEnabled: false }),
  image('img_selected', {
    src: 'pack/activity/trade/selected.png',
    x: 6,
    y: 0,
    width: 137,
    height: 137,
    visible: false,
  }),
  label('lbl_name', { fontSize: 19, centerX: 0, bottom: 2, maxWidth: 142 }),
]);

export const sample: Sample = { itemIcon: { setItemJSON: { attr: 2, id: 11003, num: 10 } }, lbl_name: '高级召唤券' };
