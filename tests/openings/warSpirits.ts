import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { WarSpiritFrom } from '#enums/warSpirits';
import type { Openings } from '.';

const hero = () => getHeroByTeam(0, true)[0];
const piece = () => HeroWarSpiritData.getInfoByQuailty(5, 1)[0];

export default {
  HeroWarSpiritAttrTips: () => ({ part: 1, star: 2 }),
  HeroWarSpiritUseSelect: () => ({ heroInfo: hero(), part: 1, type: 0, quality: 5 }),
  WarSpiritAttrPreview: () => ({ heroInfo: hero() }),
  WarSpiritComposeSelView: () => [],
  WarSpiritResolve: () => ({ id: piece().id }),
  WarSpiritRiskInfoView: () => ({ lv: 1 }),
  WarSpiritRiskMainView: () => 1,
  WarSpiritRiskStarRewTips1: () => 1,
  WarSpiritTips: () => ({ heroInfo: null, propCode: piece().id, tid: piece().tid, from: WarSpiritFrom.Bag }),
  WarSpiritXiLian: () => ({ id: piece().id }),
  StrongerCheckHero: () => ({ heroInfo: { cardId: hero().cardId } }),
} satisfies Openings;
