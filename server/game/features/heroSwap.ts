import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { hero as heroCard } from '../../tables/give';
import { NeedType } from '../../tables/stars';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { pay, reward } from '../goods';
import { checkMaterials, checkSpendable, meetsNeed } from '../heroMaterials';
import { materialRefund, rollbackRefund } from '../heroRefunds';
import { refuse } from '../refuse';
import { baseOf, starOf } from '../startingHeroes';
import { addHeroes, removeHeroes } from './heroes';

/** The two ways to part with a hero of ten stars or more: swap and rollback. */
export default {
  answers: {
    [ProtoDef.SummonHeroReplaceReq]: (player, { cardId, oldHeroId, heroIds = [] }) => {
      checkOpen(player, EFuncType.HeroChange);
      const row = tables.HeroSExCfg.get(cardId);
      if (!row?.isShow) refuse(Refusal.BadRequest);
      const [old] = checkSpendable(player, [oldHeroId]);
      const isPeer = meetsNeed(old.cardId, { type: NeedType.Camp, value: starOf(cardId), num: 1 }, cardId);
      if (!isPeer || old.cardId === cardId) refuse(Refusal.BadRequest);
      const need = { type: NeedType.Card, value: row.cardCon, num: row.cardNum };
      const materials = checkMaterials(player, old, heroIds, [need]);
      pay(player, [row.otherCon]);
      removeHeroes(player, [old, ...materials]);
      // The new hero takes over level, gear and talents. `removeHeroes` has released the skin and the war spirits.
      const id = player.game.state.nextId();
      addHeroes(player, [{ ...old, id, cardId, guiseId: 0, guiseTemId: 0, guiseShow: false, warSpirits: [] }]);
      reward(player, RewardType.DECOMPOSE_HERO, materials.flatMap(materialRefund));
      return { cardId };
    },
    [ProtoDef.HeroBackReq]: (player, { heroId }) => {
      checkOpen(player, EFuncType.HeroBack);
      const [hero] = checkSpendable(player, [heroId]);
      const base = baseOf(hero.cardId)!;
      const row = [...tables.HeroRebornCfg.values()].find(
        ({ star, team }) => star === starOf(hero.cardId) && team === base.team,
      );
      if (!row) refuse(Refusal.BadRequest);
      const cards = [...tables.HeroCfg.values()];
      const heroes = row.back.map(need =>
        heroCard(cards.find(({ cardId }) => meetsNeed(cardId, need, hero.cardId))!.cardId, need.num),
      );
      pay(player, row.cost.slice(0, 1));
      removeHeroes(player, [hero]);
      reward(player, RewardType.Back_Hero, [...heroes, ...rollbackRefund(hero)]);
    },
  },
} satisfies Feature;
