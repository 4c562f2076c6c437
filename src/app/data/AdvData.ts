import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { Setting } from '#enums/settings';
import type { GItem } from '#formats/records';

export interface AdvOnline {
  /** How many were claimed. */
  recNum: number;
  rew: GItem[];
  /** When the next one can be claimed, in server seconds. */
  cdTime: number;
}

/** The state of advertisement rewards. */
export class AdvData {
  static onlineData: AdvOnline | null = null;
  /** The player does not want to be asked at each new level. */
  static levelAdvTips = false;

  static readonly clear = fresh(AdvData);

  static setData(body: AdvOnline): void {
    AdvData.onlineData = body;
  }

  static checkOnlineAdvShow(): boolean {
    const { onlineData } = AdvData;
    return onlineData !== null && onlineData.recNum < setting(Setting.VideosPerDay) && onlineData.rew.length > 0;
  }
}
