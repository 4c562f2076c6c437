import { caption, image, item, itemRed, type Sample, twoLines } from '../../kit';

export default item('app/view/bootCamp/BootCampTab', { width: 140, height: 140, mouseEnabled: true }, [
  image({ src: 'pack/bootCamp/tab.png' }),
  image('img_selected', { src: 'pack/bootCamp/tab_on.png', visible: false }),
  image('img_icon', { centerX: 0, y: 12 }),
  caption('lbl_name', { ...twoLines(26, 120), bottom: 18 }),
  itemRed({ right: 2, top: 2 }),
]);

export const sample: Sample = { img_icon: { src: 'pack/bootCamp/bootCamp_icon_1.png' }, lbl_name: '装备锻造与洗练石' };
