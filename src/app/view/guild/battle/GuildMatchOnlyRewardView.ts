import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildMatchOnlyRewardView extends Nodes<'guild/battle/GuildMatchOnlyRewardView'> {}

/** The season's rewards in a window of their own. */
export class GuildMatchOnlyRewardView extends GuildView {
  protected override onCreate(): void {
    this.list.array = rowsOf(C.SociatyBattleCraftCfg);
  }
}
