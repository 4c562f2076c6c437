import * as ComBigButton from '../components/ComBigButton';
import * as ComButton from '../components/ComButton';
import * as CouponIcon from '../components/CouponIcon';
import * as DiscountBtn from '../components/DiscountBtn';
import * as IconBigButton from '../components/IconBigButton';
import * as IconButton from '../components/IconButton';
import * as ImageBigButton from '../components/ImageBigButton';
import * as ImageButton from '../components/ImageButton';
import type { Sample } from '../kit';
import { exhibit, goods } from './exhibit';

/** The colours that buttons take. */
const colours = (words: string, size = ''): Record<string, Sample> =>
  Object.fromEntries(
    ['yellow', 'blue', 'red', 'gray'].map(colour => [colour, { text: words, currentState: colour + size }]),
  );

export const buttons = [
  exhibit(ComButton, {
    ...colours('领取', '_small'),
    'red point': { text: '领取', currentState: 'yellow_small', img_redpoint: { visible: true } },
  }),
  exhibit(ComBigButton, colours('一键领取')),
  exhibit(IconButton, {
    'too dear': { text: '召唤一次', ...goods('gems', 0, 100) },
    paid: { text: '刷新', currentState: 'blue_small', _normal: true, ...goods('gold', 0, 123456) },
  }),
  exhibit(IconBigButton, { paid: { text: '召唤一次', _normal: true, ...goods('gems', 0, 100) } }),
  exhibit(ImageButton, { '': { text: '召唤一次' } }),
  exhibit(ImageBigButton, { '': { text: '召唤一次' } }),
  exhibit(DiscountBtn, { price: { lab_cost: '￥30' }, coupon: DiscountBtn.sample }),
  exhibit(
    CouponIcon,
    {
      below: { setCoupon: 11021, leftTime: '59:05' },
      beside: { setCoupon: 11021, leftTime: '2天', setLayout: false },
    },
    { onPaper: true, room: { left: 10, right: 50 } },
  ),
];
