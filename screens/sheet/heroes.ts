import * as HeroStarComp from '../app/hero/HeroStarComp';
import * as HeadComp from '../components/HeadComp';
import * as HeadFrame from '../components/HeadFrame';
import * as HeroBigIcon from '../components/HeroBigIcon';
import * as HeroIcon from '../components/HeroIcon';
import { exhibit } from './exhibit';

const hero = (cardId: number, level: number, star: number) => ({ setData: { cardId, level, star } });
const head = (id: number, level: number, frame: number) => ({ setHead: id, setLv: level, setHeadFrameId: frame });
export const heroes = [
  exhibit(HeroIcon, {
    '5 stars': hero(1160105, 100, 5),
    '8 stars': hero(2460105, 160, 8),
    '10 stars': hero(3360105, 240, 10),
    '13 stars': hero(4560105, 300, 13),
    any: { setData: { star: 6, team: 2 } },
    empty: { setEmpty: null },
    add: { setEmpty: null, showAdd: null },
    grey: { ...hero(5160105, 80, 5), setGray: true },
  }),
  exhibit(HeroStarComp, Object.fromEntries([3, 5, 7, 10, 12].map(stars => [`${stars}`, { setData: stars }]))),
  exhibit(HeadComp, {
    '': head(10001, 86, 0),
    framed: head(10002, 7, 3),
    fine: head(10009, 120, 7),
    grey: { ...head(10004, 60, 1), setGray: true },
  }),
  exhibit(HeadFrame, Object.fromEntries([1, 2, 4, 6].map(frame => [`${frame}`, { setFrameId: frame }])), {
    room: { top: 8 },
  }),
  exhibit(HeroBigIcon, {
    own: HeroBigIcon.sample,
    card: { setHeroCardId: 2460105 },
    great: { setHeroData: { cardId: 3360105, level: 300, star: 12, job: 3 } },
    empty: { setEmpty: null },
    grey: { setHeroCardId: 4560105, setGray: true },
  }),
];
