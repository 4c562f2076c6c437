import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { GROWTH_FUND_MAIL } from '../../tables/funds';
import { refusals } from '../../tables/payments';
import type { Feature } from '../feature';
import { sendMail } from '../mail';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import type { Sale } from '../sales';
import { frontierOf } from './campaign';

/** `paid` holds ids of `GrowthFundsRewCfg`. */
const fundOf = keep('growthFund', () => ({ isBought: false, paid: [] as number[] }));

function stateOf(player: Player) {
  const { isBought, paid } = fundOf(player);
  const rows = [...tables.GrowthFundsRewCfg.values()];
  return { open: isBought, msgFundRew: rows.map(({ id }) => ({ id, state: Number(paid.includes(id)) })) };
}

const pushState = (player: Player): void => player.push(ProtoDef.SendFundRechargeResp, stateOf(player));

/** The rows whose stage is reached, and that have not been paid. */
const dueRows = (player: Player): Cfg<'GrowthFundsRewCfg'>[] =>
  [...tables.GrowthFundsRewCfg.values()].filter(
    ({ id, chapters }) => chapters <= frontierOf(player) && !fundOf(player).paid.includes(id),
  );

const sale: Sale = {
  offer(player, { menuId }) {
    const row = tables.GrowthFundsCfg.get(menuId) ?? refuse(refusals.codes.NoGoods);
    const fund = fundOf(player);
    if (fund.isBought) refuse(Refusal.SoldOut);
    const due = dueRows(player);
    return {
      shopIds: [row.shopId],
      coupons: row,
      goods: due.flatMap(one => one.reward),
      vipExp: row.vipExp,
      record() {
        fund.isBought = true;
        fund.paid = due.map(({ id }) => id);
      },
    };
  },
  pushState,
};

function payDueRows(player: Player): void {
  const due = dueRows(player);
  if (!due.length) return;
  fundOf(player).paid.push(...due.map(({ id }) => id));
  for (const row of due) sendMail(player, { tid: GROWTH_FUND_MAIL, awards: row.reward });
  pushState(player);
  player.game.state.changed();
}

export default {
  answers: { [ProtoDef.FundDataResp]: stateOf },
  sales: { [EFuncType.GroupGift]: sale },
  tick(game) {
    for (const player of game.online) if (fundOf(player).isBought) payDueRows(player);
  },
} satisfies Feature;
