import { column, comButton, frame, image, item, label, rewardRow, row, type Sample } from '../../../kit';

export default item('app/view/activity/trade/ExchangeActivityItem', { width: 730, height: 140, ground: 'paper' }, [
  frame('row'),
  row({ x: 22, y: 20, gap: 4 }, [
    rewardRow('costs', { width: 210, height: 97 }),
    image({ src: 'pack/activity/trade/arrow.png', width: 40, height: 40 }),
    rewardRow('rewards', { width: 260, height: 97 }),
  ]),
  column({ right: 22, centerY: 0, gap: 4, align: 'center' }, [
    row('box_limit', { gap: 0 }, [label({ text: '限购：', fontSize: 22 }), label('lbl_left', { fontSize: 22 })]),
    comButton('btn_exchange', { text: '兑换', state: 'yellow_small' }),
  ]),
]);

const coins = { attr: 6, id: 0, num: 100_000 };

export const sample: Sample = {
  costs: { show: [coins, coins] },
  rewards: { show: [{ attr: 2, id: 11003, num: 2 }] },
  lbl_left: '10',
};
