import { clock, Label, resources, stage } from '#engine';
import { _ATools } from './tools/_ATools';

const MEGABYTE = 2 ** 20;

/** An overlay with the frame rate and memory use. */
export class StatPanel extends Label {
  private static shown: StatPanel | null = null;
  private steps = clock.steps;

  static show(on: boolean): void {
    StatPanel.shown?.destroy();
    StatPanel.shown = on ? stage.addChild(new StatPanel()) : null;
  }

  constructor() {
    super();
    Object.assign(this, { fontSize: 20, color: '#5dff35', stroke: 2, x: 8, y: 8 });
    _ATools.loop(1000, this, this.refresh);
  }

  private refresh(): void {
    const { steps } = clock;
    const [graphics, memory] = [resources.graphics, resources.memory].map(bytes => Math.round(bytes / MEGABYTE));
    this.text = `${steps - this.steps} / s\nGPU ${graphics} MB\nCPU ${memory} MB`;
    this.steps = steps;
  }
}
