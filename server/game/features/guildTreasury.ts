import { EFuncType } from '#enums/EFuncType';
import { GuildRedPointType, GuildSetting, GuildTreasuryType } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { GuildLogText, guildRefusals } from '../../tables/guild';
import { refusals } from '../../tables/payments';
import type { Feature } from '../feature';
import { reward } from '../goods';
import { addLog, guildOf, ownGuild } from '../guild';
import { addBox, boxStateOf, listedBoxes, nextPrizeOf } from '../guild/boxes';
import { nickOf } from '../guild/membership';
import type { Player } from '../Player';
import { roleBaseOf } from '../playerBrief';
import { refuse } from '../refuse';
import type { Sale } from '../sales';
import { setting } from '../setting';
import { keepDaily } from '../time/periodic';

const todayOf = keepDaily('guildTreasury', () => ({ buyCount: 0 }));

function infoOf(player: Player) {
  const { game } = player;
  const box = listedBoxes(game, ownGuild(player)).map(box => ({
    index: box.index,
    rname: nickOf(game.find(box.buyer)!),
    type: boxStateOf(player, box),
  }));
  return { box, buyCount: todayOf(player).buyCount };
}

const findBox = (player: Player, index: number) =>
  listedBoxes(player.game, ownGuild(player)).find(box => box.index === index) ?? refuse(guildRefusals.codes.BoxGone);

function open(player: Player, index: number) {
  const box = findBox(player, index);
  const state = boxStateOf(player, box);
  if (state === GuildTreasuryType.Received) refuse(Refusal.Received);
  if (state === GuildTreasuryType.Overdue) refuse(guildRefusals.codes.BoxGone);
  const goods = nextPrizeOf(box);
  box.claims.push({ rid: player.rid, time: player.game.now, goods });
  reward(player, RewardType.GET_ITEM, goods);
  return { index };
}

function claimsOf(player: Player, index: number) {
  const { buyer, claims } = findBox(player, index);
  const roleOf = (rid: number) => roleBaseOf(player.game.find(rid)!);
  return {
    role: roleOf(buyer),
    reward: claims.map(({ rid, time, goods }) => ({ rward: goods, time, role: roleOf(rid) })),
  };
}

const sale: Sale = {
  offer(player, { menuId }) {
    const guild = ownGuild(player);
    const row = tables.SociatyRechargeCfg.get(menuId) ?? refuse(refusals.codes.NoGoods);
    if (todayOf(player).buyCount >= setting(GuildSetting.TreasuryPurchases)) refuse(Refusal.SoldOut);
    return {
      shopIds: [row.shopId],
      coupons: row,
      goods: row.dia,
      vipExp: row.vipExp,
      soldBy: EFuncType.GuildTreasure,
      record() {
        todayOf(player).buyCount++;
        addBox(guild, player.rid, player.game.now);
        addLog(player.game, guild, GuildLogText.BoxBought, nickOf(player));
      },
    };
  },
  pushState(player) {
    if (guildOf(player)) player.push(ProtoDef.FBodInfoReq, infoOf(player));
  },
};

export default {
  answers: {
    [ProtoDef.FBodInfoReq]: infoOf,
    [ProtoDef.FBodBoxOpenReq]: (player, { index }) => open(player, index),
    [ProtoDef.FBodBoxReq]: (player, { index }) => claimsOf(player, index),
  },
  sales: { [EFuncType.Guild]: sale },
  guildRedPoints: {
    [GuildRedPointType.GUILD_BOD_BOX]: (player, { boxes }) =>
      boxes.some(box => boxStateOf(player, box) === GuildTreasuryType.CanReceive),
  },
} satisfies Feature;
