import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';

export interface GuildMatchRewardView extends Nodes<'guild/battle/GuildMatchRewardView'> {}

/** The tab with the season's rewards. */
export class GuildMatchRewardView extends AView {
  protected override onCreate(): void {
    this.list.array = rowsOf(C.SociatyBattleCraftCfg);
  }
}
