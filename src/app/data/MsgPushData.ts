import { FuncUtils } from '#app/utils/FuncUtils';
import { SDKUtils } from '#client/native/SDKUtils';
import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import { stringFormat } from '#core/config/stringFormat';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { ProtoDef } from '#enums/ProtoDef';
import { SummonHeroType } from '#enums/summon';
import type { Reply } from '#formats/messages';
import { DungeonData } from './DungeonData';
import { HangUpData } from './HangUpData';
import { MatrixData } from './MatrixData';
import { SevenLoginData } from './SevenLoginData';
import { WorldBossData } from './WorldBossData';
import { YuanZhengData } from './YuanZhengData';

/** Local notifications, by table row. */
export enum MsgPushId {
  HangUpReward = 2,
  SevenLogin = 4,
  FreeClassMatrix = 5,
  YuanZheng = 6,
  Dungeon = 7,
  WorldBoss = 8,
  MulJJC = 9,
  MulJJC1 = 10,
  MulJJC2 = 11,
  MulJJC3 = 12,
  GuildBattleApple = 13,
  GuildBattleBegin = 14,
}

export type ServerPush = Reply<ProtoDef.RolePushMessage>;

/** Schedules local notifications through a native shell. Features call their check when their times arrive. */
export class MsgPushData {
  /** Does nothing for a function that is not open. */
  static register(id: number, countTime: number, text?: string): void {
    const row = C.MessagePushCfg[id];
    if (!row || !FuncUtils.FuncOpen(row.funId)) return;
    SDKUtils.registerMsgPush({ id, title: row.title, content: text ?? row.desc, countTime, extras: row.jump });
    alog('通知定时时间：', TimeUtils.formatDateAll(TimeUtils.getServerTime() + countTime));
  }

  static pushResp({ id, filter }: ServerPush): void {
    const row = C.MessagePushCfg[id];
    if (row) MsgPushData.register(id, 0, stringFormat(row.desc, ...filter));
  }

  /** At the end of a time in server seconds, if its beginning is still to come. */
  private static registerAhead(id: MsgPushId, begin: number, end = begin): void {
    const now = TimeUtils.getServerTime();
    if (begin > now) MsgPushData.register(id, end - now);
  }

  /** Called when the main screen is shown. */
  static initPushData(): void {
    MsgPushData.checkMulJJC();
  }

  /** The store of idle earnings will be full. */
  static checkHangUpReward(): void {
    const left = HangUpData.maxHangUpTime - HangUpData.hangupTime;
    if (left > 0) MsgPushData.register(MsgPushId.HangUpReward, left);
  }
  /** A new day will bring its gift, when today's was taken. */
  static checkSevenLogin(): void {
    if (!SevenLoginData.getCanGetDays().length && !SevenLoginData.getIsGetAll())
      MsgPushData.registerAhead(MsgPushId.SevenLogin, TimeUtils.getZeroClock());
  }
  /** The next free summon. */
  static checkMatrix(): void {
    MsgPushData.registerAhead(MsgPushId.FreeClassMatrix, MatrixData.nextFreeTime(SummonHeroType.HIGH));
  }
  static checkYuanZheng(): void {
    MsgPushData.registerAhead(MsgPushId.YuanZheng, YuanZhengData.beginTime, YuanZhengData.endTime);
  }
  static checkDungeon(): void {
    const left = DungeonData.getCloseEndDiffTime();
    if (DungeonData.getOpenEndDiffTime() === -1 && left !== -1) MsgPushData.register(MsgPushId.Dungeon, left);
  }
  static checkWorldBoss(): void {
    MsgPushData.registerAhead(MsgPushId.WorldBoss, WorldBossData.nextOpenTime, WorldBossData.closeTime);
  }
  /** The next season of the arena between servers. */
  static checkMulJJC(): void {
    const season = C.ArenaSeasonCfg[1];
    if (season)
      MsgPushData.registerAhead(MsgPushId.MulJJC, Math.floor(TimeUtils.getTimeStamp2Cron(season.beginCron) / 1000));
  }
}
