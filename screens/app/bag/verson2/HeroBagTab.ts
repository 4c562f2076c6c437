import { caption, group, image, item, itemRed, type Sample } from '../../../kit';

export default item('app/view/bag/verson2/HeroBagTab', { width: 125, height: 86 }, [
  group('box', { width: 125, height: 86 }, [
    image('img_bg', { src: 'pack/heroBag/heroBag_tab2.png' }),
    caption('lbl_tab', { fontSize: 25, centerX: 0, top: 46 }),
    itemRed({ right: -4, top: 0 }),
  ]),
]);

export const sample: Sample = { lbl_tab: '碎片', img_red: { visible: true } };
