import { arenaPlayer, arenaPoints, frame, item, rankMark, type Sample } from '../../../../kit';

export default item('app/view/jjc/arena/JJCArenaRankListItemView2', { width: 694, height: 100, ground: 'paper' }, [
  frame('row'),
  ...rankMark(6, 3),
  ...arenaPlayer(106),
  arenaPoints({ right: 28 }, 5000207),
]);

export const sample: Sample = { badge: { rank: 1 }, lbl_name: '月下长歌', lbl_power: '386.24万', lbl_point: '1986' };
