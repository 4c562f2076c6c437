import { getHeroByCardId, getHeroByStar, getHeroByTeam } from '#app/data/hero/lists';
import { NeedType } from '#app/data/hero/materials';
import { HeroNav } from '#enums/event/HeroNav';
import { RewardType } from '#enums/RewardType';

import type { Openings } from '.';

const hero = () => getHeroByTeam(0, true)[0];
const anyFiveStars = { type: NeedType.Star, value: 5, num: 2 };
const picking = () => ({
  heroMS: getHeroByStar(5),
  useHero: [],
  needNum: 2,
  needCardJson: anyFiveStars,
  cardId: hero().cardId,
});

const card = () => ({ cardId: hero().cardId });
const goods = [{ attr: 2, id: 11007, num: 500 }];

export default {
  HeroPreviewWindowView: card,
  HeroTujianPreview: card,
  HeroTujianRewardView: () => ({ cardId: 1160105 }),
  HeroAttrPreview: card,
  HeroGrowthView: card,
  HeroGrowthView1: () => ({ cardId: 4260101 }),
  HeroGrowthView2: () => ({ cardId: 6260104 }),
  HeroGrowthView3: card,
  HeroDetailView: () => ({ ...hero(), properties: [{ attr: 101, value: 612_430 }] }),
  HeroDiscussView: () => ({ ...card(), type: 0, openDiscuss: true }),
  HeroDiscussAccusationView: () => ({ id: 1, heroId: hero().heroId, commont: '好看' }),
  HeroShareView: hero,
  HeroUpStarSkillSelectView: () => ({ heroInfo: hero() }),
  HCSuccess: () => ({ heroInfo: [hero()], costBack: goods }),
  HeroGetTips: () => [hero()],
  HeroChangeSucc: () => ({ heroId: hero().cardId }),
  HeroFallBackTips: () => ({ heroList: [{ attr: 1, id: 1160105, num: 6 }], resList: goods }),
  HeroFallBackSure: () => ({ heroId: (getHeroByCardId(1260210)[0] ?? hero()).id }),
  HeroFallBackSucc: () => ({ type: RewardType.Back_Hero, awards: goods.map(item => ({ item })) }),
  SelectHeroView: () => ({ ...picking(), backEvent: HeroNav.onHeroChangeSave }),
  HCSelectMaterials: () => ({ ...picking(), index: 2 }),
  HeroUpStarMaterialSelectView: () => ({
    id: hero().id,
    cardId: hero().cardId,
    arrMaterial: getHeroByStar(5),
    arrSelected: [],
    arrOtherSelected: [],
    maxNum: 2,
    index: 1,
    needCardJson: anyFiveStars,
  }),
} satisfies Openings;
