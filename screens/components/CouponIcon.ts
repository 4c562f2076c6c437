import { image, item, label, type Sample } from '../kit';

export default item('app/components/extend/CouponIcon', { width: 100, height: 100, ground: 'paper' }, [
  image('icon', { x: 50, y: 36, width: 72, height: 72, anchorX: 0.5, anchorY: 0.5 }),
  label('leftTime', { fontSize: 28, color: '#187800', centerX: 0, bottom: 0 }),
]);

export const sample: Sample = { setCoupon: 11021, leftTime: '59:05' };
