import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';

export interface GuildTaskRewardView extends Nodes<'guild/task/GuildTaskRewardView'> {}

/** The tab with what the mission's ranks pay. */
export class GuildTaskRewardView extends AView {
  protected override onCreate(): void {
    this.list.array = rowsOf(C.MissionRewardCfg);
  }
}
