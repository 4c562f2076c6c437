import { claimButton, frame, item, part, rewardRow, rich, type Sample } from '../kit';

export default item('app/components/rewards/RewardTierRow', { width: 630, height: 156, ground: 'paper' }, [
  frame('row'),
  frame('rowDone', 'img_claimed', { visible: false }),
  rich('lbl_title', { wrap: false, x: 22, y: 12 }),
  rewardRow('rewards', { left: 20, right: 200, y: 50, height: 90 }),
  part('app/components/base/Progress', 'bar', { width: 160, right: 20, y: 18 }),
  claimButton('btn_claim', { right: 20, y: 66 }),
]);

export const sample: Sample = {
  lbl_title: '拥有3名5星英雄',
  rewards: { show: [{ attr: 7, id: 0, num: 300 }] },
  bar: { max: 3, value: 2, setText: '' },
};
