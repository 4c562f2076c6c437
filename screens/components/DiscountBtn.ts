import { caption, frame, group, image, item, type Sample, strikeThrough } from '../kit';

const line = '#5d3600';

export default item('app/components/extend/DiscountBtn', { width: 240, height: 80 }, [
  frame('yellowBig', 'buy', { left: 0, right: 0, top: 0, bottom: 0, pressed: true }, [
    group('box_normal', { left: 0, right: 0, top: 0, bottom: 0 }, [
      caption('lab_cost', { fontSize: 30, strokeColor: line, centerX: 0, centerY: -3 }),
    ]),
    group('box_coupon', { left: 0, right: 0, top: 0, bottom: 0, visible: false }, [
      group({ left: 18, width: 80, top: 0, bottom: 6 }, [
        caption('lab_normalCost', { fontSize: 24, strokeColor: line, centerX: 0, centerY: 0 }, [strikeThrough()]),
      ]),
      image({ src: 'pack/a__com_main/com_arrow1.png', width: 28, height: 25, x: 102, centerY: -3 }),
      caption('lab_couponCost', { fontSize: 28, color: '#9eff36', strokeColor: line, x: 136, centerY: -3 }),
    ]),
  ]),
]);

export const sample: Sample = {
  box_normal: { visible: false },
  box_coupon: { visible: true },
  lab_normalCost: '￥648',
  lab_couponCost: '￥618',
};
