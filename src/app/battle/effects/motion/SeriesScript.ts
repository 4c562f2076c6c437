import type { Base3dModel } from '#app/components/model/Base3dModel';
import { SoundUtils } from '#core/utils/SoundUtils';
import { clamp, timers } from '#engine';
import type { Point3 } from '#engine/three';
import { BattleResLoad } from '../../load/BattleResLoad';
import { EffectBaseScript } from './EffectBaseScript';

/** An effect that chains from target to target. */
export interface Leaps {
  /** The address of its model. */
  file: string;
  start: Point3;
  ends: readonly Point3[];
  /** Milliseconds between leaps. The last value repeats. */
  intervals: readonly number[];
  /** Played with each leap; 0 for none. */
  sound: number;
}

/** Leaps through several targets, each time in a model of its own. */
export abstract class SeriesScript extends EffectBaseScript {
  constructor(
    protected readonly leaps: Leaps,
    done: (() => void) | null = null,
  ) {
    super(done);
  }

  protected override startEff(): void {
    this.leap(0);
  }

  private leap(index: number): void {
    const { file, start, ends, sound } = this.leaps;
    if (sound > 0) SoundUtils.play(sound, 1);
    const model = this.owner.addChild(BattleResLoad.create3dSprite(file));
    if (index + 1 < ends.length) timers.once(this.intervalOf(index), this, this.leap, [index + 1]);
    this.send(model, index > 0 ? ends[index - 1] : start, ends[index], index);
  }

  protected abstract send(model: Base3dModel, from: Point3, to: Point3, index: number): void;

  protected intervalOf(index: number): number {
    const { intervals } = this.leaps;
    return intervals[clamp(0, intervals.length - 1, index)] ?? 0;
  }
}
