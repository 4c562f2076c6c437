import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import { ThresHoldRankView } from '../rank/lists';

export interface HangUpRankView extends Nodes<'a__hangUp/HangUpRankView'> {}

/** The campaign's ranking in a window of its own. */
export class HangUpRankView extends AView {
  protected override onCreate(): void {
    this.box_list.addChild(Object.assign(new ThresHoldRankView(), { top: 0, bottom: 0 }));
  }
}
