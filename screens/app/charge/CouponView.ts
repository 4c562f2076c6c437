import { caption, comButton, goldCaption, image, item, rich, type Sample, sprite } from '../../kit';

export default item('app/view/charge/CouponView', { width: 228, height: 331, ground: 'night' }, [
  image({ src: 'pack/charge/couponCard.png', width: 228, height: 331, mouseEnabled: true }),
  goldCaption({ text: '优惠券', fontSize: 28, centerX: 0, y: 16 }),
  image('img_icon', { width: 116, height: 116, centerX: 0, y: 48 }),
  rich('lbl_des', {
    fontSize: 20,
    color: '#fffdf5',
    wrap: true,
    align: 'center',
    width: 196,
    x: 16,
    y: 166,
  }),
  caption('lbl_time', { fontSize: 17, color: '#b8ff8a', centerX: 0, y: 226 }),
  comButton('btn_go', { text: '前往使用', state: 'yellow_small', centerX: 0, bottom: 16 }),
  sprite('close', 'btn_close', { right: -12, top: -16, pressed: true }),
]);

export const sample: Sample = {
  img_icon: { src: 'res/assets/icon/itemIcon/coupon_blue.png' },
  lbl_des: { text: '使用98元减10元券可以优惠购买' },
  lbl_time: '剩余时间：2天 23:59:58',
};
