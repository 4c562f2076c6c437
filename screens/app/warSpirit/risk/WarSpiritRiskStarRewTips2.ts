import { frame, item, mask, rewardRow } from '../../../kit';

export default item('app/view/warSpirit/risk/WarSpiritRiskStarRewTips2', { width: 750, height: 1224 }, [
  mask('img_mask'),
  frame('rowNight', 'box_strip', { x: 0, y: 0, width: 240, height: 128, mouseEnabled: true }, [
    rewardRow('rewards', { x: 20, y: 16 }),
  ]),
]);
