import { caption, group, image, item, itemRed, type Sample } from '../../kit';

export default item('app/view/daily/DailyMainTabItem', { width: 170, height: 200, mouseEnabled: true }, [
  image('img_banner', { src: 'pack/daily/banner.png' }),
  image('img_selected', { src: 'pack/daily/banner_on.png', visible: false }),
  group('box_light', { x: 85, y: 70 }),
  image('img_icon', { centerX: 0, y: 22 }),
  image('img_lock', { src: 'pack/a__com_ui/com_lock.png', right: 22, y: 70, visible: false }),
  caption('lbl_name', { fontSize: 26, color: '#cab48e', strokeColor: '#40240d', centerX: 0, y: 118 }),
  itemRed({ right: 8, top: 16 }),
]);

export const sample: Sample = { img_icon: { src: 'pack/daily/daily_1.png' }, lbl_name: '金币副本' };
