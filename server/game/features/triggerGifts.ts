import { EFuncType } from '#enums/EFuncType';
import { discountSettingOf, OfferSetting, TriggerGType } from '#enums/offers';
import { ProtoDef } from '#enums/ProtoDef';
import type { MsgPackData } from '#formats/messages/offers';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { refusals } from '../../tables/payments';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { isOpen } from '../functions';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import type { Sale } from '../sales';
import { setting } from '../setting';
import { starOf } from '../startingHeroes';
import { heroesOf } from './heroes';

type Row = Cfg<'SparkGiftCfg'>;

function isEarned(player: Player, { type, star, level, startTime, endTime }: Row): boolean {
  if (type === TriggerGType.Level) return roleOf(player).level >= level;
  if (type === TriggerGType.Time) return player.game.now >= startTime && player.game.now < endTime;
  return heroesOf(player).some(({ cardId }) => starOf(cardId) >= star);
}

/** Each gift is triggered once: `used` lists those. The sample player has passed most, and still holds two. */
const giftsOf = keep('triggerGifts', player => {
  const rows = player.isBeginner ? [] : [...tables.SparkGiftCfg.values()];
  const passed = rows.filter(row => row.type !== TriggerGType.Time && isEarned(player, row));
  const latest = [TriggerGType.Grow, TriggerGType.Level].flatMap(
    type => passed.findLast(row => row.type === type) ?? [],
  );
  return {
    used: passed.map(({ id }) => id),
    held: latest.map(({ id }): MsgPackData => ({ id, buyNum: 0, triggerTime: player.game.now })),
    triggerNum: 0,
  };
});

const isLive = (player: Player, { id, triggerTime }: MsgPackData): boolean =>
  triggerTime + (tables.SparkGiftCfg.get(id)?.time ?? 0) > player.game.now;

function pushGift(player: Player, id: number): void {
  const { held, triggerNum } = giftsOf(player);
  player.push(ProtoDef.TriggerGiftUpdateResp, { msgPackData: held.filter(gift => gift.id === id), triggerNum });
}

function trigger(player: Player, { id, type }: Row): void {
  const gifts = giftsOf(player);
  if (!gifts.used.includes(id)) gifts.used.push(id);
  if (type === TriggerGType.Grow) gifts.triggerNum++;
  gifts.held = [...gifts.held.filter(gift => gift.id !== id), { id, buyNum: 0, triggerTime: player.game.now }];
  pushGift(player, id);
  player.game.state.changed();
}

function triggerEarned(player: Player): void {
  const gifts = giftsOf(player);
  for (const row of tables.SparkGiftCfg.values()) {
    const isExhausted = row.type === TriggerGType.Grow && gifts.triggerNum >= setting(OfferSetting.MaxGrowGifts);
    if (!isExhausted && !gifts.used.includes(row.id) && isEarned(player, row)) trigger(player, row);
  }
}

const sale: Sale = {
  offer(player, { menuId }) {
    const gift = giftsOf(player).held.find(({ id }) => id === menuId);
    const row = tables.SparkGiftCfg.get(menuId);
    if (!gift || !row) refuse(refusals.codes.NoGoods);
    if (!isLive(player, gift)) refuse(refusals.codes.Ended);
    if (gift.buyNum >= row.limit) refuse(Refusal.SoldOut);
    const isDiscounted = row.disShopId && player.game.now < gift.triggerTime + setting(discountSettingOf(row.type));
    return {
      shopIds: isDiscounted ? [row.shopId, row.disShopId] : [row.shopId],
      goods: row.reward,
      record: () => void gift.buyNum++,
    };
  },
  pushState: (player, { menuId }) => pushGift(player, menuId),
};

export default {
  answers: {
    [ProtoDef.TriggerGiftReq]: player => {
      const { held, triggerNum } = giftsOf(player);
      return { msgPackData: held.filter(gift => isLive(player, gift)), triggerNum };
    },
  },
  sales: { [EFuncType.TriggerGift]: sale },
  commands: {
    gift: withNumbers((player, id) => trigger(player, tables.SparkGiftCfg.get(id) ?? refuse(Refusal.BadRequest))),
  },
  tick(game) {
    for (const player of game.online) if (isOpen(player, EFuncType.TriggerGift)) triggerEarned(player);
  },
} satisfies Feature;
