import { HeroData } from '#app/data/HeroData';
import { NeedType } from '#app/data/hero/materials';
import { HeroNav } from '#enums/event/HeroNav';

import type { Openings } from '.';

const hero = () => HeroData.getHeroByTeam(0, true)[0];
const anyFiveStars = { type: NeedType.Star, value: 5, num: 2 };
const picking = () => ({
  heroMS: HeroData.getHeroByStar(5),
  useHero: [],
  needNum: 2,
  needCardJson: anyFiveStars,
  cardId: hero().cardId,
});

export default {
  SelectHeroView: () => ({ ...picking(), backEvent: HeroNav.onHeroChangeSave }),
  HCSelectMaterials: () => ({ ...picking(), index: 2 }),
  HeroUpStarMaterialSelectView: () => ({
    id: hero().id,
    arrMaterial: HeroData.getHeroByStar(5),
    arrSelected: [],
    arrOtherSelected: [],
    maxNum: 2,
    index: 1,
    needCardJson: anyFiveStars,
  }),
} satisfies Openings;
