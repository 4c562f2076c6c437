import { list, popup, SAMPLE_REWARDS, type Sample } from '../../kit';

export default popup('app/view/moonCard/MoonCardRewardView', { title: 1802008, width: 716, height: 860 }, [
  list('list', {
    cell: 'app/view/moonCard/MoonCardRewardItem',
    columns: 2,
    gapX: 8,
    gapY: 8,
    width: 658,
    centerX: 0,
    top: 60,
    bottom: 32,
  }),
]);

export const sample: Sample = {
  list: [1, 2, 3, 4, 5, 6].map(level => ({
    lbl_level: `VIP${level}`,
    rewards: { show: SAMPLE_REWARDS },
  })),
};
