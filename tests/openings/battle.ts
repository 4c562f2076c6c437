import { BattleData } from '#app/data/BattleData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { FormationType } from '#enums/formation';
import { fight } from '../sampleFights';

import type { Openings } from '.';

const cards = () =>
  getHeroByTeam(0, true)
    .slice(0, 6)
    .map(({ cardId }) => cardId);

export default {
  BattleAwardTips: () => ({ hurt: 7, rewards: { awards: [] } }),
  BattleResult: () => BattleData.createBattle(fight(1)) && undefined,
  BattleSetView: () => ({ formationType: FormationType.THRESHOLD_ATK }),
  BattleView: () => BattleData.createBattle(fight(1)) && undefined,
  HaloFormation: cards,
  HaloSimpleFormation: cards,
  TotemSelectView: () => ({ craftId: 0, filterCraftId: [], formationType: FormationType.THRESHOLD_ATK }),
} satisfies Openings;
