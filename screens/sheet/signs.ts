import * as MainCoinItem from '../components/MainCoinItem';
import * as MainCoinItem2 from '../components/MainCoinItem2';
import * as Selector from '../components/Selector';
import * as VerticalCoinList from '../components/VerticalCoinList';
import * as MainItem from '../prefabs/MainItem';
import * as MainBtnComp from '../prefabs/menu/MainBtnComp';
import { exhibit, made } from './exhibit';

export const signs = [
  made('app/components/redPoint/RedPoint', { width: 28, height: 30 }, { waiting: { setKey: 'something waits' } }),
  made('Toast', { width: 498, height: 60 }, { '': {} }),
  ...Object.entries({ power: '1286万', vip1: 'VIP5', jjcWin: '连胜3', guild: '42' }).map(([skinType, text]) =>
    made('app/components/base/ABMFont', { width: 190, height: 50 }, { [skinType]: { skinType, text } }),
  ),
  exhibit(MainItem),
  exhibit(MainCoinItem),
  exhibit(MainCoinItem2),
  exhibit(VerticalCoinList),
  exhibit(Selector),
  exhibit(MainBtnComp),
];

const figure = (model: number) => ({ model });
export const figures = [
  made(
    'Figure',
    { width: 270, height: 400 },
    {
      warrior: figure(1),
      mage: figure(2),
      ranger: figure(9),
      guard: figure(6),
      support: figure(4),
      'the house quill': figure(26),
    },
  ),
];
