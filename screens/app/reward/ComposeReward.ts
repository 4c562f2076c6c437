import { rewardWindow, type Sample } from '../../kit';

export default rewardWindow('app/view/reward/ComposeReward', 'app/view/reward/ComposeRewardItem');

const made = (cardId: number) => ({ hero: { setData: { cardId, star: 5 } }, lbl_num: 'X 1' });
export const sample: Sample = {
  list: [made(1160105), made(2460105), made(3360105)],
  lbl_string: { text: '合成成功', visible: true },
  img_light: { visible: true },
  btn_sure: { visible: true },
};
