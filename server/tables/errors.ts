import { type FeatureName, idsOf } from './ids';
import type { Seeds } from './seeds';

/** Why the game server refuses a request: the reasons that any feature may give. */
export enum Refusal {
  Failed = 1,
  BadRequest = 2,
  NotOpen = 3,
  TooPoor = 4,
  NoItem = 5,
  NoHero = 6,
  Level = 7,
  Vip = 8,
  Times = 9,
  Received = 10,
  NotReached = 11,
  BagFull = 12,
  Waiting = 13,
  NameTaken = 14,
  BadName = 15,
  NoGuild = 16,
  NoRight = 17,
  Full = 18,
  Gone = 19,
  Offline = 20,
  SoldOut = 21,
  MaxLevel = 22,
  Locked = 23,
  NoTeam = 24,
  Muted = 25,
  BadCode = 26,
  NoReplay = 27,
}

const REASONS: Record<Refusal, string> = {
  [Refusal.Failed]: '操作失败，请稍后再试',
  [Refusal.BadRequest]: '现在不能这样做',
  [Refusal.NotOpen]: '功能尚未开启',
  [Refusal.TooPoor]: '货币不足',
  [Refusal.NoItem]: '道具不足',
  [Refusal.NoHero]: '没有这名英雄',
  [Refusal.Level]: '等级不足',
  [Refusal.Vip]: 'VIP等级不足',
  [Refusal.Times]: '次数已用完',
  [Refusal.Received]: '已经领取过了',
  [Refusal.NotReached]: '条件尚未达成',
  [Refusal.BagFull]: '英雄背包已满，请先整理',
  [Refusal.Waiting]: '操作太快，请稍后再试',
  [Refusal.NameTaken]: '这个名字已经有人使用',
  [Refusal.BadName]: '这个名字不能使用',
  [Refusal.NoGuild]: '你还没有加入公会',
  [Refusal.NoRight]: '你没有这项权限',
  [Refusal.Full]: '人数已满',
  [Refusal.Gone]: '对方已经离开',
  [Refusal.Offline]: '对方不在线',
  [Refusal.SoldOut]: '商品已售罄',
  [Refusal.MaxLevel]: '已达到最高等级',
  [Refusal.Locked]: '已锁定，不能操作',
  [Refusal.NoTeam]: '队伍已经解散',
  [Refusal.Muted]: '你已被禁言',
  [Refusal.BadCode]: '礼包码无效',
  [Refusal.NoReplay]: '这段录像已经过期',
};

const errors: Seeds = {
  ErrorCodeCfg: Object.entries(REASONS).map(([id, language]) => ({ id: Number(id), language })),
};

/** A feature's own reasons, by name and text: `codes` for `refuse`, and `seeds` for its table file's default export. */
export function defineRefusals<Name extends string>(
  feature: FeatureName,
  reasons: Record<Name, string>,
): { codes: Record<Name, Refusal>; seeds: Seeds } {
  const id = idsOf(feature);
  const codes = Object.fromEntries(Object.keys(reasons).map((name, i) => [name, id(i)])) as Record<Name, Refusal>;
  const rows = Object.values<string>(reasons).map((language, i) => ({ id: id(i), language }));
  return { codes, seeds: { ErrorCodeCfg: rows } };
}

export default errors;
