import { EFuncType } from '#enums/EFuncType';
import { diamonds } from './give';
import { bright, finishing, guideRows, pass, point, talk } from './guideRows';
import { inWords } from './lines';
import { EXPLORED_HOURS } from './rules';

export default [
  // Three a day for everybody, and up to three more with the month cards.
  { FastExpCfg: [0, 50, 80, 100, 150, 200].map((price, i) => ({ id: i + 1, cost: [diamonds(price)] })) },
  guideRows('FastExp', { sort: 100, start: 6, end: 20, funType: EFuncType.FastExp }, [
    pass(0),
    point(5, '回到“战役”。'),
    talk(10, `等不及宝箱装满？快速探索能立刻带回${inWords(EXPLORED_HOURS)}小时的挂机奖励，每天第一次免费。`),
    point(15),
    point(20),
    finishing(bright(talk(25, '满载而归，你的等级也提升了！主城里又有地方亮起了灯，一会儿去看看吧。'))),
    bright(point(30)),
  ]),
];
