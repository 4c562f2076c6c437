import { list, offerPage, type Sample } from '../../kit';

export default offerPage('app/view/charge/ChargeView', 'charge', [
  list('list', {
    cell: 'app/view/charge/ChargeItem',
    columns: 3,
    gapX: 12,
    gapY: 8,
    left: 21,
    right: 21,
    top: 244,
    bottom: 0,
    emptyText: '暂时没有可购买的商品',
  }),
]);

export const sample: Sample = {
  list: [60, 300, 980, 1980, 3280, 6480].map((amount, i) => ({
    img_goods: { src: `res/assets/icon/chargeIcon/${i + 1}.png` },
    lbl_diamonds: String(amount),
    lbl_bonus: String(amount),
    lbl_vipExp: `VIP经验+${amount}`,
  })),
};
