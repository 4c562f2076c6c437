import { frame, heading, image, item, note, rewardRow, SAMPLE_REWARDS, type Sample } from '../../kit';

export default item('app/view/moonCard/MoonCardRewardItem', { width: 325, height: 150, ground: 'paper' }, [
  frame('row'),
  heading('lbl_level', { x: 18, y: 10 }),
  note({ text: 1802016, right: 16, y: 15 }),
  rewardRow('rewards', { x: 18, y: 50, width: 290, height: 86 }),
  image('img_own', { src: 'pack/moonCard/own.png', x: 108, y: 12, visible: false }),
]);

export const sample: Sample = {
  lbl_level: 'VIP15',
  rewards: { show: SAMPLE_REWARDS },
};
