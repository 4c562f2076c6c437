import { EFuncType } from '#enums/EFuncType';
import { CARD_DAYS, GoldCardNews } from '#enums/offers';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { CARD_MAILS } from '../../tables/cards';
import { refusals } from '../../tables/payments';
import type { Feature } from '../feature';
import { multiply } from '../goods';
import { sendMail } from '../mail';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import type { Sale } from '../sales';
import { daysBetween, isSameDay, startOfDay } from '../time/calendar';

/** A card that has been bought at least once. */
interface Card {
  /** Daily rewards still to come. */
  left: number;
  /** The start of the last day that was paid. */
  paidDay: number;
  /** Whether the last purchase prolonged it. */
  isRenewed: boolean;
}

const GOLD = 'gold';
/** A `MonthCfg` id, or the gold card. */
type CardKey = number | typeof GOLD;

const cardsOf = keep('cards', (): Partial<Record<CardKey, Card>> => ({}));

/** The days left after today; -1 while the card is not active. */
export function cardDaysLeft(player: Player, key: CardKey): number {
  const card = cardsOf(player)[key];
  return card && (card.left > 0 || card.paidDay === startOfDay(player.game.now)) ? card.left : -1;
}

/** The first month card pays more with each VIP level. */
function dailyGoods(player: Player, key: CardKey): readonly GItem[] {
  if (key === GOLD) return tables.GoldMonthCfg.get(1)!.reward;
  const extras = key === 1 ? (tables.VIPCfg.get(roleOf(player).vipLevel)?.otherRew ?? []) : [];
  return [...tables.MonthCfg.get(key)!.reward2, ...extras];
}

/** A new card pays its first day with the purchase; a running one has paid today already. */
const firstDayGoods = (player: Player, key: CardKey): readonly GItem[] =>
  cardDaysLeft(player, key) < 0 ? dailyGoods(player, key) : [];

function prolong(player: Player, key: CardKey): void {
  const cards = cardsOf(player);
  const running = cardDaysLeft(player, key) >= 0 && cards[key];
  cards[key] = running
    ? { ...running, left: running.left + CARD_DAYS, isRenewed: true }
    : { left: CARD_DAYS - 1, paidDay: startOfDay(player.game.now), isRenewed: false };
}

/** Mails every day that has begun since the last payment. */
function payDueDays(player: Player, key: CardKey): void {
  const card = cardsOf(player)[key];
  const days = card ? Math.min(card.left, daysBetween(card.paidDay, player.game.now)) : 0;
  if (!card || days <= 0) return;
  card.left -= days;
  card.paidDay = startOfDay(card.paidDay, days);
  const awards = multiply(dailyGoods(player, key), days);
  sendMail(player, { tid: CARD_MAILS[key], params: [card.left], awards });
}

const monthCardsOf = (player: Player) => ({
  card: [...tables.MonthCfg.values()].map(({ id }) => ({
    tid: id,
    day: cardDaysLeft(player, id),
    isFirst: !cardsOf(player)[id],
  })),
});

function goldCardOf(player: Player, type = GoldCardNews.None) {
  const left = cardDaysLeft(player, GOLD);
  return { msgGoldCardData: { activation: left >= 0, surplusRecNum: Math.max(0, left) }, type };
}

/** It pushes no state: the client requests it on this type of reward. */
const monthCardSale: Sale = {
  offer(player, { menuId }) {
    const row = tables.MonthCfg.get(menuId) ?? refuse(refusals.codes.NoGoods);
    const isFirst = !cardsOf(player)[row.id];
    return {
      shopIds: [isFirst ? row.firstShopId : row.shopId],
      coupons: isFirst ? undefined : row,
      goods: [...row.reward1, ...firstDayGoods(player, row.id)],
      vipExp: row.vipExp,
      rewardType: RewardType.MOONCARD,
      record: () => prolong(player, row.id),
    };
  },
};

const goldCardSale: Sale = {
  offer(player, { menuId }) {
    const row = tables.GoldMonthCfg.get(menuId) ?? refuse(refusals.codes.NoGoods);
    return {
      shopIds: [row.shopId],
      coupons: row,
      goods: firstDayGoods(player, GOLD),
      vipExp: row.vipExp,
      record: () => prolong(player, GOLD),
    };
  },
  pushState(player) {
    const news = cardsOf(player)[GOLD]?.isRenewed ? GoldCardNews.Renewed : GoldCardNews.Bought;
    player.push(ProtoDef.onGoldCardReq, goldCardOf(player, news));
  },
};

export default {
  answers: {
    [ProtoDef.MonthCardInfoResp]: monthCardsOf,
    [ProtoDef.onGoldCardReq]: player => goldCardOf(player),
  },
  sales: { [EFuncType.MoonCard]: monthCardSale, [EFuncType.GoldMoon]: goldCardSale },
  tick(game, now, before) {
    if (isSameDay(now, before)) return;
    for (const player of game.everybody()) {
      if (player.isComputer || !Object.keys(cardsOf(player)).length) continue;
      for (const key of [...tables.MonthCfg.keys(), GOLD] as CardKey[]) payDueDays(player, key);
      game.state.changed();
    }
  },
} satisfies Feature;
