import { arenaRankRow, type Sample } from '../../../../kit';

export default arenaRankRow('app/view/jjc/arena/JJCArenaRankListItemView2', 694);

export const sample: Sample = {
  badge: { rank: 1 },
  lbl_name: '芝士就是力量',
  lbl_power: '386.24万',
  lbl_point: '1986',
};
