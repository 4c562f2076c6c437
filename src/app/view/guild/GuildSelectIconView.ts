import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { GuildView } from './GuildView';

export interface GuildSelectIconView extends Nodes<'guild/GuildSelectIconView'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.UpdateFlogSelect]: number;
  }
}

/** Picks a flag. Its data is the flag to start on. */
export class GuildSelectIconView extends GuildView<number> {
  protected override onCreate(): void {
    const flags = rowsOf(C.SociatyFlagCfg);
    this.list.array = flags;
    this.list.selectedIndex = flags.findIndex(({ flagId }) => flagId === this.viewInfo?.data);
    this.btn_confirm.on('click', this, () => {
      const chosen = flags[this.list.selectedIndex];
      if (!chosen) return;
      R.notifyView(EEvent.UpdateFlogSelect, chosen.flagId);
      this.close();
    });
  }
}
