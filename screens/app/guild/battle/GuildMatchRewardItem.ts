import { frame, heading, image, item, rewardRow, type Sample, sampleSeasonRewards } from '../../../kit';

export default item('app/view/guild/battle/GuildMatchRewardItem', { width: 627, height: 155, ground: 'paper' }, [
  frame('row'),
  image('img_league', { x: 20, centerY: -2, width: 112, height: 112 }),
  heading('lbl_title', { x: 152, y: 14 }),
  rewardRow('rewards', { left: 150, right: 16, y: 52, height: 85 }),
]);

export const sample: Sample = sampleSeasonRewards()[2];
