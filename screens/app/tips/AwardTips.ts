import { rewardWindow, type Sample } from '../../kit';

export default rewardWindow('app/view/tips/AwardTips', 'app/view/reward/AwardItem');

const prize = (attr: number, id: number, num: number, lbl_name: string) => ({
  icon: { setItemJSON: { attr, id, num } },
  lbl_name,
});
export const sample: Sample = {
  list: [
    prize(2, 11003, 1, '高级招募令'),
    prize(1, 1160105, 1, '绯绫'),
    prize(2, 11018, 5, '墨环'),
    prize(7, 0, 300, '紫晶'),
    prize(6, 0, 120000, '金币'),
    prize(2, 11007, 40, '英雄经验'),
  ],
  lbl_string: { text: '恭喜获得', visible: true },
  img_light: { visible: true },
  btn_sure: { visible: true },
};
