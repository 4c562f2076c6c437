import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';

export interface MoonCardRewardView extends Nodes<'moonCard/MoonCardRewardView'> {}

/** What the first month card pays on top each day, by VIP level. */
export class MoonCardRewardView extends AView {
  protected override onCreate(): void {
    this.list.array = rowsOf(C.VIPCfg).filter(({ otherRew }) => otherRew.length);
  }
}
