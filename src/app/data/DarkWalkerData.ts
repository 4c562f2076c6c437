import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import { DARK_WALK_DAYS, DARK_WALK_FINAL } from '#enums/tasks';
import type { Reply } from '#formats/messages';
import type { DarkActInfo } from '#formats/messages/loginRewards';
import type { GItem } from '#formats/records';
import { RedPointData } from './RedPointData';

export interface DarkMission {
  desc: number;
  /** Where the mission is done, and where its reward is taken. */
  getPath: readonly number[];
  reward: readonly GItem[];
  finish: boolean;
  isReward: boolean;
}

/** The dark walker's event: three missions and a final reward. */
export class DarkWalkerData {
  static infos: DarkActInfo[] = [];
  static startTime = 0;
  /** The data has been requested. */
  static isInit = false;
  /** The data has arrived. */
  static firstData = false;
  static isUsePush = false;
  static readonly clear = fresh(DarkWalkerData);

  static init(): void {
    RedPointData.register(EFuncType.DarkWalk, DarkWalkerData, DarkWalkerData.isRedPoint);
  }

  static setData({ infos, startTime }: Reply<ProtoDef.DarkActInfoResp>): void {
    const isFirst = !DarkWalkerData.firstData;
    Object.assign(DarkWalkerData, { infos, startTime, firstData: true });
    if (isFirst) R.notifyView(EEvent.Activity_UpdateList);
  }

  /** By `type` from 0; the last is the final reward. A type without a row leaves a gap. */
  static getMission(): (DarkMission | undefined)[] {
    const missions: DarkMission[] = [];
    for (const { type, desc, getPath, show } of rowsOf(C.DarkActCfg)) {
      const { finish = false, reward = false } = DarkWalkerData.infos.find(info => info.type === type) ?? {};
      missions[type - 1] = { desc, getPath, reward: show, finish, isReward: reward };
    }
    return missions;
  }

  /** Without the final reward. */
  static get tasks(): DarkMission[] {
    return DarkWalkerData.getMission()
      .slice(0, DARK_WALK_FINAL - 1)
      .filter(mission => mission !== undefined);
  }

  static get isFinalTaken(): boolean {
    return DarkWalkerData.getMission()[DARK_WALK_FINAL - 1]?.finish ?? false;
  }

  /** In seconds; negative after the end, and before the data has arrived. The first call requests the data. */
  static getLeaveTime(): number {
    if (!DarkWalkerData.isInit) {
      DarkWalkerData.isInit = true;
      ports.requests.darkWalk();
    }
    const end = new Date(DarkWalkerData.startTime * 1000);
    end.setHours(0, 0, 0, 0);
    end.setDate(end.getDate() + setting(DARK_WALK_DAYS));
    return end.getTime() / 1000 - TimeUtils.getServerTime();
  }

  static isOpen(): boolean {
    return DarkWalkerData.getLeaveTime() > 0 && !DarkWalkerData.isFinalTaken;
  }

  static isRedPoint(): boolean {
    const { tasks, isFinalTaken } = DarkWalkerData;
    if (tasks.some(({ finish, isReward }) => finish && !isReward)) return true;
    return tasks.length > 0 && tasks.every(({ finish }) => finish) && !isFinalTaken;
  }
}
