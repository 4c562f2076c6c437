import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { VipExpSource, VipTaskState } from '#enums/vip';
import type { MsgRewardState, MsgVipIntegral } from '#formats/messages/vip';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { give } from '../../tables/give';
import { upTo } from '../../tables/upTo';
import { withNumbers } from '../commands';
import type { Feature, Store } from '../feature';
import { countOf, reward } from '../goods';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { roomOf } from './heroRoom';
import { purseStore } from './purse';

const LOG_LENGTH = 50;

/** The sample player has claimed all but the last two level rewards. The log has its newest entry first. */
const vipOf = keep('vip', player => ({
  claimed: upTo(Math.max(0, roleOf(player).vipLevel - 2)),
  log: [] as MsgVipIntegral[],
}));

const expOf = (player: Player): number => countOf(player, RoleAttrEnum.Vip);

function stateOf(player: Player, level: number): VipTaskState {
  if (vipOf(player).claimed.includes(level)) return VipTaskState.Got;
  return level <= roleOf(player).vipLevel ? VipTaskState.Get : VipTaskState.Go;
}

export const levelRewardsOf = (player: Player): MsgRewardState[] =>
  [...tables.VIPCfg.values()].filter(row => row.level).map(({ level }) => ({ level, state: stateOf(player, level) }));

/** Logs a change, and raises the level. Spending never lowers it. */
function onExpChanged(player: Player, change: number, source: number): void {
  const { log } = vipOf(player);
  const role = roleOf(player);
  const vipExp = expOf(player);
  const before = role.vipLevel;
  log.unshift({ time: player.game.now, change, changeAfter: vipExp, source });
  log.splice(LOG_LENGTH);
  while (vipExp >= (tables.VIPCfg.get(role.vipLevel + 1)?.exp ?? Infinity)) role.vipLevel++;
  player.push(ProtoDef.VipDataUpdate, { vipLevel: role.vipLevel, vipExp, msgRewardState: levelRewardsOf(player) });
  if (role.vipLevel > before) player.push(ProtoDef.onHeroBagChange, roomOf(player));
}

const total = (goods: readonly GItem[]): number => goods.reduce((sum, { num }) => sum + num, 0);

/** VIP experience is kept in the purse, and `reward` and `pay` reach it through here. */
const expStore: Store = {
  count: (player, id, kind) => purseStore.count(player, id, kind),
  add(player, goods, type = VipExpSource.Recharge) {
    purseStore.add(player, goods);
    onExpChanged(player, total(goods), type);
  },
  take(player, goods) {
    purseStore.take(player, goods);
    onExpChanged(player, -total(goods), VipExpSource.VipShop);
  },
};

/** Adds VIP experience without showing it as a reward. */
export function addVipExp(player: Player, amount: number): void {
  if (amount > 0) expStore.add(player, [give(RoleAttrEnum.Vip, amount)], VipExpSource.Recharge);
}

function claimLevel(player: Player, level: number): MsgRewardState {
  const row = (level && tables.VIPCfg.get(level)) || refuse(Refusal.BadRequest);
  const state = stateOf(player, level);
  if (state !== VipTaskState.Get) refuse(state === VipTaskState.Got ? Refusal.Received : Refusal.NotReached);
  vipOf(player).claimed.push(level);
  reward(player, RewardType.GET_ITEM, row.reward);
  return { level, state: VipTaskState.Got };
}

export default {
  answers: {
    [ProtoDef.DrawVipRew]: (player, { level }) => ({ msgRewardState: claimLevel(player, level) }),
    [ProtoDef.VipIntegralDataResp]: player => ({ msgVipIntegral: vipOf(player).log }),
  },
  stores: { [RoleAttrEnum.Vip]: expStore },
  commands: { vipExp: withNumbers((player, amount) => addVipExp(player, amount)) },
} satisfies Feature;
