import { MineData } from '#app/data/MineData';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Point } from '#engine';
import { DAY } from '#enums/time';
import { BuildClock, type Notice } from './BuildClock';
import { ClockColour } from './BuildUtils';

const TEXT_CLOSES_IN = 1170016;
const TEXT_OPENS_IN = 1170017;

const SINGLE = 1;
const TEAM = 2;

/** The misty mine is fought for on some days of the week. */
export class BuildMine extends BuildClock {
  protected override isReady(): boolean {
    return MineData.getOpenByGameType(SINGLE) || MineData.getOpenByGameType(TEAM);
  }

  protected override place(): Point {
    return this.above(30);
  }

  protected override read(): Notice | null {
    const { isopen, cron } = MineData.getDayCron();
    if (!cron) return null;
    const left = MineData.getCronTime(cron, DAY * 1000) - TimeUtils.getServerTime();
    if (left < 0) return null;
    const time = TimeUtils.format2(left);
    return isopen
      ? { colour: ClockColour.Open, text: L.getLanFM(TEXT_CLOSES_IN, time) }
      : { colour: ClockColour.Closed, text: L.getLanFM(TEXT_OPENS_IN, time) };
  }
}
