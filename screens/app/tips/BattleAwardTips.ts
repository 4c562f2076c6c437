import { rewardWindow, type Sample } from '../../kit';

export default rewardWindow('app/view/tips/BattleAwardTips', 'app/components/extend/SpAwardItem');

const won = (attr: number, id: number, num: number) => ({ itemIcon: { setItemJSON: { attr, id, num } } });
export const sample: Sample = {
  list: [won(2, 11007, 400), won(6, 0, 120000), won(2, 11008, 20)],
  lbl_string: { text: '战斗胜利', visible: true },
  lbl_tips: { text: '本轮总伤害：128万', visible: true },
  btn_sure: { visible: true },
};
