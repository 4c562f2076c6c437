import { MemoryMgr } from '#app/manager/MemoryMgr';
import { R } from '#core/R';
import { clock, Label, timers } from '#engine';

/** Shows above everything how fast the game runs, and what it has in memory. */
export class StatPanel extends Label {
  private static shown: StatPanel | null = null;
  private steps = clock.steps;

  static show(on: boolean): void {
    StatPanel.shown?.destroy();
    StatPanel.shown = on ? R.app.guideLayer.addChild(new StatPanel()) : null;
  }

  constructor() {
    super();
    Object.assign(this, { fontSize: 20, color: '#5dff35', stroke: 2, x: 8, y: 8 });
    timers.loop(1000, this, this.refresh);
    this.refresh();
  }

  private refresh(): void {
    const { steps } = clock;
    const [graphics, memory] = [MemoryMgr.GPUMemory, MemoryMgr.CPUMemory].map(Math.round);
    this.text = `${steps - this.steps} / s\nGPU ${graphics} MB\nCPU ${memory} MB`;
    this.steps = steps;
  }
}
