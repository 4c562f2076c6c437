import { EFuncType } from '#enums/EFuncType';
import { GuildRedPointType } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { guildRefusals } from '../../tables/guild';
import type { Feature, Store } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { pay, reward } from '../goods';
import { guildOf, ownGuild } from '../guild';
import { addDonation, addGuildExp } from '../guild/membership';
import type { Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { refuse } from '../refuse';
import { keepDaily } from '../time/periodic';

/** The kind donated today, or 0. It is the player's: a change of guild gives no second donation. */
const todayOf = keepDaily('guildDonation', () => ({ type: 0 }));

function infoOf(player: Player) {
  const { level, exp } = ownGuild(player);
  return { level, exp, type: todayOf(player).type };
}

function donate(player: Player, type: number): null {
  const guild = ownGuild(player);
  checkOpen(player, EFuncType.GuildDonate);
  const row = tables.SociatyDonateCfg.get(type) ?? refuse(Refusal.BadRequest);
  if (todayOf(player).type) refuse(guildRefusals.codes.Donated);
  pay(player, [row.money]);
  todayOf(player).type = type;
  player.push(ProtoDef.DonateReq, {});
  addDonation(player, guild, row.expUp);
  player.push(ProtoDef.DonateInfoReq, infoOf(player));
  reward(player, RewardType.GET_ITEM, [row.get]);
  recordAction(player, PlayerAction.GuildDonation, { detail: type });
  return null;
}

/** Guild experience among a player's rewards goes to the player's guild. It cannot be spent. */
const guildExp: Store = {
  count: () => 0,
  add(player, goods) {
    const guild = guildOf(player);
    if (guild) for (const { num } of goods) addGuildExp(player.game, guild, num);
  },
  take: () => refuse(Refusal.TooPoor),
};

export default {
  answers: {
    [ProtoDef.DonateInfoReq]: infoOf,
    [ProtoDef.DonateReq]: (player, { type }) => donate(player, type),
  },
  stores: { [RoleAttrEnum.FactionExp]: guildExp },
  guildRedPoints: {
    [GuildRedPointType.GUILD_DONATE]: player => isOpen(player, EFuncType.GuildDonate) && !todayOf(player).type,
  },
} satisfies Feature;
