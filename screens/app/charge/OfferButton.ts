import { caption, frame, group, item, part, type Sample, strikeThrough } from '../../kit';

export default item('app/components/offers/OfferButton', { width: 240, height: 72, ground: 'night' }, [
  frame('yellowBig', 'btn_pay', { pressed: true }, [
    caption('lbl_price', { fontSize: 28, strokeColor: '#5d3600', centerX: 0, centerY: -3 }),
  ]),
  group('box_full', { width: 140, height: 28, right: 4, y: -29, visible: false }, [
    caption('lbl_full', { fontSize: 22, centerX: 0, centerY: 0 }, [strikeThrough()]),
  ]),
  // The icon shows itself while its time runs, so its box is what hides it.
  group('box_coupon', { visible: false }, [
    part<object>('app/components/extend/CouponIcon', 'coupon', {
      x: -4,
      y: -62,
      scaleX: 0.62,
      scaleY: 0.62,
      textSize: 30,
      textColor: '#b8ff8a',
    }),
  ]),
]);

export const sample: Sample = { lbl_price: '￥618' };
