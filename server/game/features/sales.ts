import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import { diamonds, give } from '../../tables/give';
import type { Feature } from '../feature';
import { reward } from '../goods';

/** Hands over what was paid for. Whoever is away gets it after the next login. */
export const sales: Feature = {
  tick(game) {
    for (const order of game.state.orders) {
      const player = game.find(Number(order.rid));
      const goods = [...tables.RechargeCfg.values()].find(({ shopId }) => shopId === Number(order.goods_id));
      if (order.stage !== 'paid' || !player?.connection || !goods) continue;
      order.stage = 'delivered';
      reward(player, RewardType.RECHARGE, [diamonds(goods.dia), give(RoleAttrEnum.Vip, goods.vipExp)]);
      game.state.changed();
    }
  },
};

export default sales;
