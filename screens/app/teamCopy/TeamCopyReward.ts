import { list, popup, type Sample } from '../../kit';
import { sample as tier } from './TeamCopyRewardItem';

export default popup('app/view/teamCopy/TeamCopyReward', { title: 1140048, width: 710, height: 940 }, [
  list('list', { cell: 'app/view/teamCopy/TeamCopyRewardItem', gapY: 8, width: 650, centerX: 0, top: 56, bottom: 32 }),
]);

export const sample: Sample = { list: [tier, tier, tier] };
