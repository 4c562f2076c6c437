import type { PopUpComp } from '#app/components/pop/PopUpComp';
import { GuildData } from '#app/data/GuildData';
import { AView } from '#core/base/AView';

/** Base of the guild's windows: all of them close when the player leaves the guild. Tab pages close with their panel. */
export class GuildView<Data = unknown> extends AView<Data> {
  protected override _createComp(): void {
    GuildData.addPanel(this.hashCode, this);
    (this.childNamed('popUp') as PopUpComp | null)?.showClose();
    super._createComp();
  }

  /** Below these tall windows the button would lie on the main menu. They close at their corner instead. */
  override showSmallBack(): void {}

  protected override onDestroy(): void {
    GuildData.removePanel(this.hashCode);
    super.onDestroy();
  }
}
