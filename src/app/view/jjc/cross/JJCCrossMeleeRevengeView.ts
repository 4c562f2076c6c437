import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface JJCCrossMeleeRevengeView extends Nodes<'jjc/cross/JJCCrossMeleeRevenge'> {}

/** The player's melee fights, as attacker and as defender. */
export class JJCCrossMeleeRevengeView extends AView {
  protected override onCreate(): void {
    JJCCrossModel.CrossArenaBeChallengeLogReq_261019();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_261019]: ({ logs }) => this.list.update(logs),
    };
  }
}
