import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { MsgPrivilegeGoods } from '#formats/messages/offers';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/payments';
import { PrivilegeLimit } from '../../tables/privilegeMall';
import type { Feature } from '../feature';
import { isOpen } from '../functions';
import { pay, reward } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import type { Sale } from '../sales';
import { startOfDay, startOfWeek } from '../time/calendar';

type Row = Cfg<'PrivilegeMallCfg'>;

/** By the goods' id. */
const purchasesOf = keep('privileges', (): Record<number, MsgPrivilegeGoods> => ({}));

export const holdsPrivilege = (player: Player, id: number): boolean =>
  (purchasesOf(player)[id]?.endTime ?? 0) > player.game.now;

/** When a purchase runs out, by the row's `limit`. Goods without a limit are on sale again at once. */
const END_TIMES: Record<number, ((now: number) => number) | undefined> = {
  [PrivilegeLimit.Daily]: now => startOfDay(now, 1),
  [PrivilegeLimit.Weekly]: now => startOfWeek(now, 1),
  [PrivilegeLimit.Monthly]: now => startOfDay(now, 30),
};

function rowOnSale(player: Player, id: number, isForMoney: boolean): Row {
  const row = tables.PrivilegeMallCfg.get(id);
  if (!row || Boolean(row.recharge) !== isForMoney) refuse(refusals.codes.NoGoods);
  if (!isOpen(player, EFuncType.PrivilegeMall) || roleOf(player).level < row.lv) refuse(Refusal.Level);
  if (holdsPrivilege(player, id)) refuse(Refusal.SoldOut);
  return row;
}

function recordPurchase(player: Player, { id, limit }: Row): void {
  const purchases = purchasesOf(player);
  const { now } = player.game;
  purchases[id] = { goodsId: id, buyNum: (purchases[id]?.buyNum ?? 0) + 1, endTime: END_TIMES[limit]?.(now) ?? now };
}

const sale: Sale = {
  offer(player, { menuId }) {
    const row = rowOnSale(player, menuId, true);
    return { shopIds: [row.shopId], goods: row.content, record: () => recordPurchase(player, row) };
  },
  pushState: (player, { menuId }) =>
    player.push(ProtoDef.privilegeRefresh, { msgPrivilegeGoods: purchasesOf(player)[menuId] }),
};

export default {
  answers: {
    [ProtoDef.PrivilegeDataReq]: player => ({ msgPrivilegeGoods: Object.values(purchasesOf(player)) }),
    [ProtoDef.PrivilegeBuy]: (player, { goodsId }) => {
      const row = rowOnSale(player, goodsId, false);
      pay(player, [row.cost]);
      recordPurchase(player, row);
      reward(player, RewardType.GET_ITEM, row.content);
      recordAction(player, PlayerAction.Purchase, { detail: EFuncType.PrivilegeMall, id: goodsId });
      return { msgPrivilegeGoods: purchasesOf(player)[goodsId] };
    },
  },
  sales: { [EFuncType.PrivilegeMall]: sale },
  redPoints: {
    [EFuncType.PrivilegeMall]: player =>
      [...tables.PrivilegeMallCfg.values()].some(
        ({ id, recharge, lv }) => !recharge && roleOf(player).level >= lv && !holdsPrivilege(player, id),
      ),
  },
} satisfies Feature;
