import { WorldBossData } from '#app/data/WorldBossData';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Point } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { DAY } from '#enums/time';
import { BuildClock, type Notice } from './BuildClock';
import { ClockColour } from './BuildUtils';

/** Counts down to the end of a period, or to the beginning of the next one. */
abstract class BuildPeriod extends BuildClock {
  protected abstract readonly func: EFuncType;
  /** In server seconds; 0 is not known. */
  protected abstract readonly startTime: number;
  protected abstract readonly endTime: number;

  protected override isReady(): boolean {
    return FuncUtils.FuncOpen(this.func);
  }

  protected override read(): Notice | null {
    const { startTime, endTime } = this;
    const now = TimeUtils.getServerTime();
    const isClosed = this.isClosed(now);
    const left = (isClosed ? startTime : endTime) - now;
    if (left < 0) return null;
    const [days, text, colour] = isClosed
      ? ['d天hh:mm', 1170017, ClockColour.Closed]
      : ['dd天hh:mm', 1170016, ClockColour.Open];
    return { colour, text: L.getLanFM(text, TimeUtils.diffTimeFormat(left > DAY ? days : 'hh:mm', left)) };
  }

  protected abstract isClosed(now: number): boolean;
}

export class BuildWorldBoss extends BuildPeriod {
  protected readonly func = EFuncType.WorldBoss;

  protected get startTime(): number {
    return WorldBossData.nextOpenTime;
  }
  protected get endTime(): number {
    return WorldBossData.closeTime;
  }

  /** While it is open, the start is already that of the next period. */
  protected override isClosed(now: number): boolean {
    return this.startTime < this.endTime || now >= this.endTime;
  }

  protected override place(): Point {
    return this.above(30);
  }
}

export class BuildYuanZheng extends BuildPeriod {
  protected readonly func = EFuncType.YuanZheng;

  protected get startTime(): number {
    return YuanZhengData.beginTime;
  }
  protected get endTime(): number {
    return YuanZhengData.endTime;
  }

  protected override isClosed(now: number): boolean {
    return now < this.startTime || now >= this.endTime;
  }

  /** On the gate: over the roof it would lie under the main screen's rows of buttons. */
  protected override place(): Point {
    return this.above(-115);
  }
}
