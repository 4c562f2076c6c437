import { ProtoDef } from '#enums/ProtoDef';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds } from '../../tables/give';
import type { Feature } from '../feature';
import { pay } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';

/** Hero slots before any purchase, and without VIP. */
const FREE_SLOTS = 100;

const boughtOf = keep('heroRoom', () => ({ count: 0 }));

/** The table's rows of some purchases, counted from 1. */
const purchases = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i) => {
    const number = first + i;
    const row = [...tables.BagExCfg.values()].find(({ min, max }) => number >= min && number <= max);
    return row ?? refuse(Refusal.SoldOut);
  });

/** How many heroes the player can keep. */
export function roomOf(player: Player): { num: number; buyCount: number } {
  const { count } = boughtOf(player);
  const free = FREE_SLOTS + (tables.VIPCfg.get(roleOf(player).vipLevel)?.hBNum ?? 0);
  return { num: purchases(1, count).reduce((sum, { num }) => sum + num, free), buyCount: count };
}

const heroRoom: Feature = {
  answers: {
    [ProtoDef.PackageCapacityBuyReq]: (player, { count }) => {
      if (count < 1 || count > 1000) refuse(Refusal.BadRequest);
      const bought = boughtOf(player);
      const price = purchases(bought.count + 1, bought.count + count).reduce((sum, { price }) => sum + price, 0);
      pay(player, [diamonds(price)]);
      bought.count += count;
      player.push(ProtoDef.onHeroBagChange, roomOf(player));
      return { isBuy: true };
    },
  },
};

export default heroRoom;
