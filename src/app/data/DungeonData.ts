import { TimeUtils } from '#core/utils/TimeUtils';

/** When the blood temple is open, as the server says. */
export class DungeonData {
  /** Whether fights are skipped, on this device. */
  static readonly SkipKey = 'DungeonSkip';

  /** In server seconds: the end of the open period that runs, and of the closed one. */
  private static IGopenEndTime = 0;
  private static IGcloseEndTime = 0;

  /** At logout. */
  static clear(): void {
    DungeonData.setDungeonTimes({});
  }

  static setDungeonTimes({ openEndTime = 0, closeEndTime = 0 }: { openEndTime?: number; closeEndTime?: number }): void {
    DungeonData.IGopenEndTime = openEndTime;
    DungeonData.IGcloseEndTime = closeEndTime;
  }

  /** The server has told when it opens or closes. */
  static get hasTimes(): boolean {
    return DungeonData.IGopenEndTime > 0 || DungeonData.IGcloseEndTime > 0;
  }

  /** Seconds until it closes; -1 while it is closed. */
  static getOpenEndDiffTime(): number {
    return secondsTo(DungeonData.IGopenEndTime);
  }
  /** Seconds until it opens; -1 while it is open. */
  static getCloseEndDiffTime(): number {
    return secondsTo(DungeonData.IGcloseEndTime);
  }
}

function secondsTo(time: number): number {
  const left = time - TimeUtils.getServerTime();
  return left > 0 ? left : -1;
}
