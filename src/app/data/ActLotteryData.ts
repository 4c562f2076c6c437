import { fresh } from '#core/utils/fresh';
import { LOTTERY_LOG_LENGTH } from '#enums/activityGames';
import type { RewLog } from '#formats/messages/activityGames';

interface Lottery {
  integral: number;
  rewLog: RewLog[];
}

/** The score and the log of each lottery. */
export class ActLotteryData {
  /** By activity id, ascending. */
  private static lotteryData: Record<number, Lottery | undefined> = {};

  static readonly clear = fresh(ActLotteryData);

  static setLotteryData(activityId: number, lottery: Lottery): void {
    ActLotteryData.lotteryData[activityId] = lottery;
  }

  static getLotteryData(activityId: number): Lottery | null {
    return ActLotteryData.lotteryData[activityId] ?? null;
  }

  static updateLotterScore(activityId: number, integral: number): void {
    const lottery = ActLotteryData.getLotteryData(activityId);
    if (lottery) lottery.integral = integral;
  }

  /** The push names no activity, so the line goes to the one with the lowest id. */
  static updateLotterLog(line: RewLog): void {
    const [first] = Object.values(ActLotteryData.lotteryData);
    if (first) first.rewLog = [...first.rewLog, line].slice(-LOTTERY_LOG_LENGTH);
  }
}
