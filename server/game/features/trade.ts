import { PropType as T } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { give } from '../../tables/give';
import type { Feature } from '../feature';
import { chosenFrom, openGift } from '../gifts';
import { pay, reward } from '../goods';
import type { Player } from '../Player';
import { wholeOf } from '../pieces';
import { refuse } from '../refuse';
import { isSupply, useSupply } from '../temple/supplies';
import { heroesOf } from './heroes';
import { roomOf } from './heroRoom';
import { clearExpired, stackOf, takeFrom } from './props';

const times = (count: number, make: () => GItem[]): GItem[] => Array.from({ length: count }, make).flat();
const multiplied = (goods: readonly GItem[], by: number): GItem[] =>
  goods.map(({ attr, id, num }) => give(attr, num * by, id));

/** The most units of one purchase. */
const MAX_BOUGHT = 1000;

/** Sells a prop at the price in its row. */
export function buyProp(player: Player, id: number, num: number): void {
  const price = tables.PropCfg.get(id)?.buyPrice;
  if (!price?.num || num < 1 || num > MAX_BOUGHT) refuse(Refusal.BadRequest);
  pay(player, multiplied([price], num));
  reward(player, RewardType.ITEM_BUY, [give(Kind.Prop, num, id)]);
}

/** Gives the results of using a prop `num` times. */
function useUp(player: Player, id: number, num: number, selects: readonly number[]): GItem[] {
  const row = tables.PropCfg.get(id) ?? refuse(Refusal.NoItem);
  const whole = wholeOf(row);
  if (whole) {
    const count = num / (whole.needed || refuse(Refusal.BadRequest));
    if (!Number.isInteger(count)) refuse(Refusal.BadRequest);
    const made = times(count, () => [whole.make()]);
    const heroes = made.filter(({ attr }) => attr === Kind.Hero).length;
    if (heroes && heroesOf(player).length + heroes > roomOf(player).num) refuse(Refusal.BagFull);
    return made;
  }
  const { giftId, value } = row.value[0] ?? {};
  switch (row.type) {
    case T.CommonGift:
    case T.AutoOpenGift:
      return times(num, () => openGift(giftId));
    case T.SelectGift:
      return multiplied(chosenFrom(giftId, selects, value), num);
    default:
      return refuse(Refusal.NotOpen);
  }
}

/** Pays the sale price `num` times. */
function payOut(player: Player, sale: readonly GItem[] | undefined, num: number): void {
  reward(player, RewardType.GET_ITEM, multiplied(sale ?? [], num));
}
const mustSell = (sale: readonly GItem[] | undefined, num: number): void => {
  if (num < 1 || !sale?.length) refuse(Refusal.BadRequest);
};

/** Using, selling, buying and discarding goods. */
const trade: Feature = {
  answers: {
    [ProtoDef.onUseProp]: (player, { configId, propCode, num, selects }) => {
      const stack = stackOf(player, propCode);
      if (stack.propId !== configId || num < 1) refuse(Refusal.BadRequest);
      // Before they are opened: a huge number would block the server.
      if (num > stack.num) refuse(Refusal.NoItem);
      if (isSupply(configId)) useSupply(player, stack, num);
      else {
        const made = useUp(player, configId, num, selects);
        takeFrom(player, stack, num);
        reward(player, RewardType.ItemUsedReward, made);
      }
      return { configId, propCode, num, selects };
    },
    [ProtoDef.onRemoveTimeItem]: (player, { propCode }) => {
      clearExpired(player, propCode);
      return { result: true };
    },
    [ProtoDef.onQuickItemBuy]: (player, { itemId, num }) => {
      buyProp(player, itemId, num);
      return {};
    },
    [ProtoDef.onSealProp]: (player, { propCode, num }) => {
      const stack = stackOf(player, propCode);
      const sale = tables.PropCfg.get(stack.propId)?.onSale;
      mustSell(sale, num);
      takeFrom(player, stack, num);
      payOut(player, sale, num);
      return { propCode, num };
    },
    [ProtoDef.onEquipSell]: (player, { equip: { equipId, num } }) => {
      const sale = tables.EquipCfg.get(equipId)?.sale;
      mustSell(sale, num);
      pay(player, [give(Kind.Equip, num, equipId)]);
      payOut(player, sale, num);
      return {};
    },
    [ProtoDef.onShenqiSell]: (player, { churinga }) => {
      const { churingaId, num } = churinga;
      const sale = tables.ChuringaCfg.get(churingaId)?.sale;
      mustSell(sale, num);
      pay(player, [give(Kind.Shenqi, num, churingaId)]);
      payOut(player, sale, num);
      return {};
    },
  },
};

export default trade;
