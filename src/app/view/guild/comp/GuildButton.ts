import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import type { GuildButtonEntry } from './GuildButtonConfig';

export interface GuildButton extends Nodes<'guild/comp/GuildButton'> {}

/** A round button that shows an entry of `GuildButtonConfig`. */
export class GuildButton extends AComponent {
  buttonConfg?: GuildButtonEntry;

  protected override onCreate(): void {
    this.box_button.on('click', this, () => this.buttonConfg?.command());
  }

  setButton(entry: GuildButtonEntry): void {
    this.buttonConfg = entry;
    this.name = entry.name;
    this.img_icon.src = entry.iconPath;
    this.updateRedPoint();
  }

  updateRedPoint(): void {
    this.img_red.visible = this.buttonConfg?.redPoint?.() ?? false;
  }
}
