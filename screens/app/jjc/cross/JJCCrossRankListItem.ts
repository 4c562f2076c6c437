import { arenaPlayer, arenaPoints, digits, frame, item, rankMark, type Sample } from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

export default item(`${CROSS}JJCCrossRankListItemView`, { width: 630, height: 100, ground: 'paper' }, [
  frame('row'),
  ...rankMark(6, 3),
  ...arenaPlayer(106),
  digits('lbl_vip', { font: 'vip', rowSpace: -3, x: 400, y: 18 }),
  arenaPoints({ right: 24 }, '乱斗积分：'),
]);

export const sample: Sample = {
  badge: { rank: 1 },
  lbl_name: '芝士就是力量',
  lbl_power: '386.24万',
  lbl_vip: 'v5',
  lbl_point: '1986',
};
