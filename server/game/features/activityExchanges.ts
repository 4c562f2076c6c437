import { EActivityType, EGrayDwarfType } from '#enums/activity';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg } from '#formats/records';
import { Refusal } from '../../tables/errors';
import { activityKind } from '../activityKind';
import { type Bought, type Offer, sell, trade, unitsLeft } from '../activityTrade';
import type { Feature } from '../feature';
import { canPay } from '../goods';
import type { Player } from '../Player';
import { refuse } from '../refuse';

const nothingBought = (): Bought => ({});
const shops = activityKind(EActivityType.ActivityShop, 'ActivityStoresCfg', nothingBought);
const holidays = activityKind(EActivityType.Exchange, 'HolidayForCfg', nothingBought);
const drops = activityKind(EActivityType.Drop, 'ActivityDropCfg', nothingBought);
const forges = activityKind(EActivityType.GrayDwarf, 'BusActEquipCfg', nothingBought);

const goodsOffer = ({ id, cost, reward, exTimes }: Cfg<'ActivityStoresCfg'>): Offer => ({
  id,
  costs: [cost],
  rewards: [reward],
  limit: exTimes,
});

const holidayOffer = ({ id, cost, reward, exchageTimes }: Cfg<'HolidayForCfg'>): Offer => ({
  id,
  costs: cost,
  rewards: reward,
  limit: exchageTimes,
});

const forgeOffer = ({ id, needEquip, cost, reward, exchangeNum }: Cfg<'BusActEquipCfg'>, suit = 0): Offer => ({
  id,
  costs: [...needEquip, ...cost],
  rewards: reward[suit] ?? refuse(Refusal.BadRequest),
  limit: exchangeNum,
});

const stockOf = (bought: Bought, offer: Offer) => ({ id: offer.id, surplus: unitsLeft(bought, offer) });

function dropInfo(player: Player, aid: number) {
  const buy = Object.entries(drops.get(player, aid).state).map(([tid, count]) => ({ tid: Number(tid), count }));
  return { aid, buy };
}

export default {
  answers: {
    [ProtoDef.ShopActiDataReq]: (player, { activityId }) => {
      const { rows, state } = shops.get(player, activityId);
      return { msgShopActiGoods: rows.map(row => stockOf(state, goodsOffer(row))) };
    },
    [ProtoDef.BuyShopActiReq]: (player, { activityId, id, num }) => {
      const { row, state } = shops.get(player, activityId);
      const offer = goodsOffer(row(id));
      sell(player, state, offer, num);
      return { activityId, msgShopActiGoods: stockOf(state, offer) };
    },
    [ProtoDef.ConvertActiDataReq]: (player, { activityId }) => {
      const { rows, state } = holidays.get(player, activityId);
      return { msgConvertActiGoods: rows.map(row => stockOf(state, holidayOffer(row))) };
    },
    [ProtoDef.BuyConvertActiReq]: (player, { activityId, id, num }) => {
      const { row, state } = holidays.get(player, activityId);
      const offer = holidayOffer(row(id));
      trade(player, state, offer, num);
      return { activityId, msgConvertActiGoods: stockOf(state, offer) };
    },
    [ProtoDef.onBAActivityDropInfoReq_1358001]: (player, { aid }) => dropInfo(player, aid),
    [ProtoDef.onBAActivityDropBuyReq_1358002]: (player, { aid, tid, count }) => {
      const { row, state } = drops.get(player, aid);
      sell(player, state, goodsOffer(row(tid)), count);
      player.push(ProtoDef.onBAActivityDropBuyReq_1358002, {});
      player.push(ProtoDef.onBAActivityDropInfoReq_1358001, dropInfo(player, aid));
      return null;
    },
    [ProtoDef.GrayDwarfInfoReq]: (player, { activityId }) => {
      const { rows, state } = forges.get(player, activityId);
      return { activityId, cells: rows.map(row => ({ id: row.id, leftTimes: unitsLeft(state, forgeOffer(row)) })) };
    },
    [ProtoDef.GrayDwarfExchangeReq]: (player, { activityId, id, select }) => {
      const { row, state } = forges.get(player, activityId);
      const offer = forgeOffer(row(id), row(id).type === EGrayDwarfType.Suit ? select : 0);
      trade(player, state, offer, 1);
      return { activityId, id, leftTimes: unitsLeft(state, offer) };
    },
  },
  activityFlags: {
    // Goods without a limit count only until they were bought once, as in the client.
    [EActivityType.Drop]: (player, { activityId }) => {
      const { rows, state } = drops.get(player, activityId);
      return rows.some(({ id, exTimes, cost }) => (state[id] ?? 0) < Math.max(1, exTimes) && canPay(player, [cost]));
    },
  },
} satisfies Feature;
