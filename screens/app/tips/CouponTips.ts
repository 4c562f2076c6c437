import { caption, rich, type Sample, tipsCard } from '../../kit';

export default tipsCard('app/view/tips/CouponTips', {
  body: [
    rich('lbl_des', { fontSize: 24, color: '#fffdf5', width: 396, leading: 7 }),
    caption('lbl_time', { fontSize: 22, color: 'good', visible: false }),
  ],
});

export const sample: Sample = {
  lbl_name: '98元档八折券',
  lbl_num: '拥有：1',
  lbl_des: '购买时自动抵扣，券后只需78元。',
  lbl_time: { text: '2天 03:12:45后过期', visible: true },
  btn_2: { text: '前往使用', visible: true },
};
