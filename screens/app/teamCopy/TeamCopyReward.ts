import { image, list, popup, type Sample } from '../../kit';
import { sample as tier } from './TeamCopyRewardItem';

export default popup('app/view/teamCopy/TeamCopyReward', { title: 1140048, width: 710, height: 940 }, [
  image({ src: 'res/assets/aimages/bg/teamCopy_spoils.png', width: 650, height: 150, centerX: 0, y: 56 }),
  list('list', { cell: 'app/view/teamCopy/TeamCopyRewardItem', gapY: 8, width: 650, centerX: 0, top: 214, bottom: 32 }),
]);

export const sample: Sample = { list: [tier, tier, tier] };
