import { group, list, popup, type Sample } from '../../../kit';
import { columnHead } from '../../../kit/activityGames';
import { sample as band } from './ActRewardPreviewListItem6210';

export default popup(
  'app/view/activity/boss/ActRewardPreview6210',
  { title: '挑战奖励预览', width: 670, height: 900 },
  [
    group({ width: 600, centerX: 0, y: 54, height: 36 }, [columnHead(6209112, 110), columnHead('奖励', 470)]),
    list('list', {
      cell: 'app/view/activity/boss/ActRewardPreviewListItem6210',
      gapY: 8,
      width: 600,
      centerX: 0,
      top: 96,
      bottom: 36,
    }),
  ],
);

export const sample: Sample = { list: Array(6).fill(band) };
