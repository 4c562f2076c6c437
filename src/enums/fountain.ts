import type { Prices } from './summon';

export enum PoolType {
  Common = 1,
  Rare = 2,
}

export enum PoolLogType {
  Own = 1,
  Server = 2,
}

export enum LuckType {
  Once = 1,
  Ten = 2,
}

/** Ids of global settings. */
export enum FountainSetting {
  RefreshPrice = 113105,
  CommonBonus = 113107,
  BoxProgress = 113109,
  MaxLuck = 186119,
}

export const POOL_PRICES: Record<PoolType, Prices> = {
  [PoolType.Common]: [113101, 113102],
  [PoolType.Rare]: [113201, 113202],
};
