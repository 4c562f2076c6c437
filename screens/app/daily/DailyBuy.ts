import { column, comButton, image, label, note, popup, row, type Sample } from '../../kit';

export default popup('app/view/daily/DailyBuyView', { title: '购买次数', width: 580, height: 380 }, [
  column({ centerX: 0, top: 84, gap: 20, align: 'center' }, [
    row([
      label({ text: 1111001 }),
      image({ src: 'res/assets/icon/itemIcon/gem.png', width: 40, height: 40 }),
      label('lbl_cost', { color: 'info' }),
      label({ text: 1111002 }),
    ]),
    row([label({ text: 1111003 }), label('lbl_count')]),
    note('lbl_vip'),
  ]),
  comButton('btn_buy', { kind: 'ComBigButton', text: 1210034, state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = { lbl_cost: '50', lbl_count: '2', lbl_vip: 'VIP12每天可购买6次' };
