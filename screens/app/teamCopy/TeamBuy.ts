import { column, comButton, image, label, popup, row, type Sample } from '../../kit';

export default popup('app/view/teamCopy/TeamBuyView', { title: '奖励次数', width: 580, height: 350 }, [
  column({ centerX: 0, top: 84, gap: 20, align: 'center' }, [
    row([
      label({ text: '本次购买将花费' }),
      image({ src: 'res/assets/icon/itemIcon/gem.png', width: 40, height: 40 }),
      label('lbl_cost', { color: 'info' }),
      label({ text: '，是否购买？' }),
    ]),
    row([label({ text: '今日剩余购买次数：' }), label('lbl_count')]),
  ]),
  comButton('btn_buy', { kind: 'ComBigButton', text: 1140019, state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = { lbl_cost: '50', lbl_count: '3' };
