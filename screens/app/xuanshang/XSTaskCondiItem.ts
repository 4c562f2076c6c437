import { caption, image, item } from '../../kit';

export default item('app/view/xuanshang/XSTaskCondiItem', { width: 63, height: 63 }, [
  image('img_icon', { src: 'pack/xuanshang/xs_starBg.png', width: 63, height: 63 }),
  caption('lbl_star', { fontSize: 26, strokeColor: '#4a210c', centerX: 0, centerY: 1 }),
  image('img_tick', { src: 'pack/battleSet/bs_g.png', width: 38, height: 34, right: -8, bottom: -6, visible: false }),
]);
