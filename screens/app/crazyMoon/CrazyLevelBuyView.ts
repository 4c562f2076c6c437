import { comButton, frame, image, label, popup, rich, row, type Sample, stepper } from '../../kit';
import { CARNIVAL_VIEWS, rewardGrid } from '../../kit/carnival';

const LINE = { wrap: false, centerX: 0 };

export default popup(`${CARNIVAL_VIEWS}CrazyLevelBuyView`, { title: 6206018, width: 620, height: 768 }, [
  rich('lbl_rewards', { ...LINE, y: 62 }),
  frame('insetPaper', { left: 34, right: 34, y: 106, height: 336 }),
  rewardGrid('grid', { y: 120, height: 308 }),
  rich('lbl_count', { ...LINE, y: 462 }),
  row({ centerX: 0, y: 510, gap: 12 }, [
    comButton('btn_lessFive', { text: '-5', state: 'blue_small', width: 100 }),
    stepper({ less: 'btn_less', more: 'btn_more', value: 'input_count', maxChars: 3 }),
    comButton('btn_max', { text: '最大', state: 'blue_small', width: 100 }),
  ]),
  row({ centerX: 0, y: 592 }, [label('lbl_total'), image('img_cost', { width: 38, height: 38 })]),
  comButton('btn_buy', { kind: 'IconBigButton', text: 6206022, state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = {
  lbl_rewards: '升到12级，立即获得5种奖励',
  lbl_count: '购买5级，升到12级',
  lbl_total: '总价：500',
};
