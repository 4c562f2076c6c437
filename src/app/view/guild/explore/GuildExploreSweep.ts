import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildExploreSweep extends Nodes<'guild/explore/GuildExploreSweep'> {}

interface Sweep {
  maxCount: number;
  handler: (count: number) => void;
}

/** Asks how many fights to sweep. */
export class GuildExploreSweep extends GuildView<Sweep> {
  private handler?: Sweep['handler'];

  protected override onCreate(): void {
    const { maxCount = 1, handler } = this.viewInfo?.data ?? {};
    this.handler = handler;
    this.com_selector.init(maxCount, maxCount, 1, 1, true);
    this.btn_sure.on('click', this, this.onSweep);
  }

  private onSweep(): void {
    const { handler } = this;
    this.handler = undefined;
    handler?.(this.com_selector.value);
    this.close();
  }
}
