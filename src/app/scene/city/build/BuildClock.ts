import { ATools } from '#core/utils/ATools';
import type { Label, Point } from '#engine';
import { timers } from '#engine';
import { BuildBase } from './BuildBase';
import { BuildUtils, type ClockColour } from './BuildUtils';

export interface Notice {
  colour: ClockColour;
  text: string;
}

/** A countdown over a building: until its function closes, or until it opens. */
export abstract class BuildClock extends BuildBase {
  lbl_time: Label | null = null;

  /** Whether there is a clock at all. */
  protected abstract isReady(): boolean;
  /** Null when there is nothing to count down to. */
  protected abstract read(): Notice | null;
  protected abstract place(): Point;

  override onCreate(): void {
    if (!this.isReady()) return;
    this.lbl_time ??= this.makeLabel();
    this.isCreate = true;
    this.onRefresh();
  }

  private makeLabel(): Label {
    const label = this.node.addText(BuildUtils.getTipsLabel());
    const { x, y } = this.place();
    label.moveTo(x, y);
    label.visible = false;
    return label;
  }

  override onRefresh(): void {
    if (!this.lbl_time) return;
    ATools.loop(1000, this, this.tick);
  }

  /** After the countdown, the last text stays until new times arrive. */
  private tick(): void {
    const notice = this.read();
    const label = this.lbl_time;
    if (!notice || !label || label.destroyed) {
      timers.clear(this, this.tick);
      return;
    }
    BuildUtils.setLabelColor(notice.colour, label);
    label.text = notice.text;
    label.visible = true;
  }

  /** Above the middle of the building. */
  protected above(by: number): Point {
    const { x, y, width } = this.node.node_build;
    return { x: x + width / 2, y: y - by };
  }
}
