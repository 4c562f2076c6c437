import { getHeroByTeam } from '#app/data/hero/lists';
import { tabsOf } from '#app/view/bag/verson2/tabs';
import { breakThrough } from '#app/view/hero/growthResult';
import { C } from '#core/config/C';
import { EFuncType } from '#enums/EFuncType';

import type { Openings } from '.';

const hero = () => getHeroByTeam(0, true)[0];

export default {
  BagTemplateView: () => ({ tabList: tabsOf(EFuncType.Hero), showFunType: 0, rootFunType: EFuncType.Hero }),
  HeroMainView: () => ({ cardIndex: 0, teamType: 0 }),
  HeroSkillTipsView: () => ({
    skillId: C.HeroCfg[hero().cardId]!.skill[0].skillId,
    isOpen: true,
    openLv: 1,
    showTips: false,
  }),
  HeroTuPoView: () => ({ heroInfo: hero() }),
  HeroUpgradeTipsView: () => breakThrough({ ...hero(), level: 41 }),
} satisfies Openings;
