import { GuildData } from '#app/data/GuildData';
import { AView } from '#core/base/AView';

/** Base of the guild's windows: all of them close when the player leaves the guild. Tab pages close with their panel. */
export class GuildView<Data = unknown> extends AView<Data> {
  protected override _createComp(): void {
    GuildData.addPanel(this.hashCode, this);
    super._createComp();
  }

  protected override onDestroy(): void {
    GuildData.removePanel(this.hashCode);
    super.onDestroy();
  }
}
