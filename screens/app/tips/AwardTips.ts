import { rewardWindow, type Sample } from '../../kit';

export default rewardWindow('app/view/tips/AwardTips', 'app/view/bag/comp/RewardItem');

const prize = (attr: number, id: number, num: number) => ({ icon: { setItemJSON: { attr, id, num } } });
export const sample: Sample = {
  list: [
    prize(2, 11003, 1),
    prize(1, 1160105, 1),
    prize(2, 11018, 5),
    prize(7, 0, 300),
    prize(6, 0, 120000),
    prize(2, 11007, 40),
  ],
  lbl_string: { text: '恭喜获得', visible: true },
  img_light: { visible: true },
  btn_sure: { visible: true },
};
