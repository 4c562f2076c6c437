import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { itemOfSetting } from '#core/config/setting';
import { TipsType } from '#enums/common';
import { type Prices, priceSetting, SummonSetting } from '#enums/summon';
import type { GItem } from '#formats/records';

// Prices and the daily cap of draws: the summon, the void array, the wishing pool and their like.

export const priceOf = (prices: Prices, count: number): GItem | undefined => itemOfSetting(priceSetting(prices, count));

/** A missing price counts as affordable: the server decides. */
export const canPay = (price: GItem | undefined, tips = TipsType.NONE, funcId?: number): boolean =>
  !price || MoneyMgr.checkMoneyJSON(price, tips, funcId);

/** Negative when there is none. */
export const dailyCap = (): number => ConfigUtils.getGlobalInt(SummonSetting.DailyCap) ?? -1;

export const exceedsCap = (drawnToday: number, count: number): boolean =>
  dailyCap() >= 0 && drawnToday + count > dailyCap();
