import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { MsgExchangeGoods } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { pay, reward } from '../goods';
import type { Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { keepWeekly } from '../time/periodic';

const boughtOf = keepWeekly('warSpiritPurchases', (): Record<number, number | undefined> => ({}));

const stockOf = (player: Player, { goodId, limit, numLimit }: Cfg<'WarSpiritExchangeCfg'>): MsgExchangeGoods => ({
  id: goodId,
  surBuyNum: limit ? numLimit - (boughtOf(player)[goodId] ?? 0) : 0,
});

export default {
  answers: {
    [ProtoDef.onExchangeDataReq_1334000]: (player, { tab }) => ({
      tab,
      msgExchangeGoods: [...tables.WarSpiritExchangeCfg.values()]
        .filter(({ type }) => !tab || type === tab)
        .map(row => stockOf(player, row)),
    }),
    [ProtoDef.onExchangeGoodsReq_1334001]: (player, { id, num }) => {
      checkOpen(player, EFuncType.WarSpiritShop);
      const row = tables.WarSpiritExchangeCfg.get(id);
      if (!row || num < 1) return refuse(Refusal.BadRequest);
      if (row.limit && num > stockOf(player, row).surBuyNum) refuse(Refusal.SoldOut);
      pay(player, [{ ...row.cost, num: row.cost.num * num }]);
      boughtOf(player)[id] = (boughtOf(player)[id] ?? 0) + num;
      reward(player, RewardType.DEFAULT, [{ ...row.good, num: row.good.num * num }]);
      recordAction(player, PlayerAction.Purchase, { amount: num, detail: EFuncType.WarSpiritShop });
      return { msgExchangeGoods: stockOf(player, row) };
    },
  },
} satisfies Feature;
