import { caption, image, item, itemRed, type Sample } from '../../kit';

export default item('app/view/vip/VipLevelItem', { width: 130, height: 90, mouseEnabled: true }, [
  image('img_bg', { src: 'pack/vip/taskBg.png' }),
  caption('lbl_level', { fontSize: 28, color: '#ffe08a', strokeColor: '#2a1440', centerX: 0, y: 10 }),
  caption('lbl_des', { fontSize: 20, strokeColor: '#2a1440', centerX: 0, y: 50, maxWidth: 114 }),
  itemRed({ right: -2, top: 0 }),
]);

export const sample: Sample = { lbl_level: 'VIP15', lbl_des: '虚空远征复活次数' };
