import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { ReactingView, type Reactions } from '../ReactingView';

export interface JJCCrossMeleeRevengeView extends Nodes<'jjc/cross/JJCCrossMeleeRevenge'> {}

/** The player's melee fights, as attacker and as defender. */
export class JJCCrossMeleeRevengeView extends ReactingView {
  protected override onCreate(): void {
    JJCCrossModel.CrossArenaBeChallengeLogReq_261019();
  }

  protected reactions(): Reactions {
    return {
      [EEvent.jjc_261019]: ({ logs = [] }: Reply<ProtoDef.onCrossArenaBeChallengeLogReq_261019>) =>
        this.list.update(logs),
    };
  }
}
