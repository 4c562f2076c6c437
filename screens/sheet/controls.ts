import * as BattleStarItem from '../components/BattleStarItem';
import * as BtnList from '../components/BtnList';
import * as ComCombo from '../components/ComCombo';
import * as ItemCost from '../components/ItemCost';
import * as ItemNum from '../components/ItemNum';
import * as NumInput from '../components/NumInput';
import * as ACheckBox from '../prefabs/ACheckBox';
import * as NumSelector from '../prefabs/NumSelector';
import * as Progress from '../prefabs/Progress';
import { exhibit, goods } from './exhibit';

export const controls = [
  exhibit(
    NumSelector,
    { amount: { ignoreMax: true, value: 12 }, large: { ignoreMax: true, value: 123456 } },
    { onPaper: true },
  ),
  exhibit(
    ACheckBox,
    { ticked: { text: '今日不再提示', check: true }, free: { text: '今日不再提示', check: false } },
    { onPaper: true },
  ),
  exhibit(Progress, {
    part: { max: 100, value: 62, setText: '' },
    full: { max: 100, value: 120, setText: '已满', color: 'gold' },
  }),
  exhibit(ItemCost, { free: goods('gold', 0, 0), 'too dear': goods('gems', 0, 150000) }),
  exhibit(ItemNum),
  exhibit(
    BattleStarItem,
    {
      won: BattleStarItem.sample,
      lost: { lbl_des: '没有英雄阵亡', img_star: { src: 'pack/a__com_main/com_star9.png' } },
    },
    { line: 600 },
  ),
  exhibit(ComCombo, { '': { setData: { arr: ['最高战力', '最近登录', '等级'], index: 1 } } }),
  exhibit(NumInput),
  exhibit(BtnList, {
    '': { updateList: { list: ['私聊', '加为好友', '查看信息'].map((text, type) => ({ text, type })) } },
  }),
];
