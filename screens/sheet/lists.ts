import * as TabItem from '../app/a__comp/ATabItem';
import * as TabItemB from '../app/a__comp/ATabItem1';
import * as SortComp from '../components/SortComp';
import * as SortItemList from '../components/SortItemList';
import * as TabItem1 from '../components/TabItem1';
import * as TabItem2 from '../components/TabItem2';
import * as TabItem3 from '../components/TabItem3';
import * as TabItem4 from '../components/TabItem4';
import type { Sample } from '../kit';
import * as SortTypeSelect from '../prefabs/comp/SortTypeSelect';
import * as TypeSelectList from '../prefabs/comp/TypeSelectList';
import * as TypeSelectList2 from '../prefabs/comp/TypeSelectList2';
import { exhibit } from './exhibit';

/** A tab, and one that is chosen. */
const tabs = (text: string): Record<string, Sample> => ({
  free: { updateCell: { text } },
  chosen: { updateCell: { text }, selected: true },
});
export const lists = [
  exhibit(TabItem, { free: { nameLb: '设置' }, chosen: { nameLb: '设置', selected: true } }),
  exhibit(TabItemB, tabs('日常')),
  exhibit(TabItem1, tabs('周常')),
  exhibit(TabItem2, tabs('成就')),
  exhibit(TabItem3, tabs('属性')),
  exhibit(TabItem4, tabs('好友')),
  exhibit(TypeSelectList, { camps: { init: 1 }, colours: { init: 3 } }),
  exhibit(TypeSelectList2, { runes: { init: 5, showRed: { 2: 1 } } }),
  exhibit(SortTypeSelect, { stars: { setStarBaseIndex: 5, init: [4, 1] } }),
  exhibit(SortItemList),
  exhibit(SortComp, { open: { init: [1, 5], m_SortPanel: { visible: true } } }, { room: { top: 170 } }),
];
