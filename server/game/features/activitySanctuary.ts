import { EActivityType } from '#enums/activity';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { GItem, HeroNeed } from '#formats/records';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/stars';
import { activityKind } from '../activityKind';
import type { Feature } from '../feature';
import { pay, reward } from '../goods';
import { checkSpendable } from '../heroMaterials';
import { materialRefund } from '../heroRefunds';
import { refuse } from '../refuse';
import { baseOf, starOf } from '../startingHeroes';
import { removeHeroes } from './heroes';

const sanctuaries = activityKind(EActivityType.Sanctuary, 'BusActSanctuaryCfg', () => ({ done: [] as number[] }));

function fits(cardId: number, { team, job, star }: HeroNeed): boolean {
  const base = baseOf(cardId);
  return starOf(cardId) === star && base?.team === team && (!job || base.job === job);
}

export default {
  answers: {
    [ProtoDef.SanctuaryActiInfoReq]: (player, { activityId }) => {
      const { rows, state } = sanctuaries.get(player, activityId);
      return { activityId, exchanges: rows.map(({ id }) => ({ id, isExchange: state.done.includes(id) })) };
    },
    [ProtoDef.SanctuaryExchangeReq]: (player, { activityId, id, heroCode }) => {
      const { row, state } = sanctuaries.get(player, activityId);
      const needs = Object.values(row(id).need);
      if (state.done.includes(id)) refuse(Refusal.Received);
      const heroes = checkSpendable(player, heroCode);
      const places = needs.flatMap(need => ('team' in need ? Array<HeroNeed>(need.num).fill(need) : []));
      if (places.length !== heroes.length || !places.every((need, i) => fits(heroes[i].cardId, need)))
        refuse(refusals.codes.WrongMaterials);
      const costs = needs.filter((need): need is GItem => 'attr' in need);

      pay(player, costs);
      state.done.push(id);
      removeHeroes(player, heroes);
      reward(player, RewardType.GET_ITEM, [...row(id).reward, ...heroes.flatMap(materialRefund)]);
      return { activityId, id, heroCode };
    },
  },
} satisfies Feature;
