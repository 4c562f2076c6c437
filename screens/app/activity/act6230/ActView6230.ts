import { claimPage, edgeButton, row } from '../../../kit';

export default claimPage('race/ActView6230', [
  row({ right: 6, y: 158, gap: 0 }, [
    edgeButton('img_rank', 'cup', '详细排行'),
    edgeButton('img_rew', 'chest', '排名奖励'),
  ]),
]);
