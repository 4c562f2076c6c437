import { AComponent } from '#core/component/AComponent';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface MingComposeItem extends Nodes<'mingCompose/MingComposeItem'> {}

/** A place for one material of the compose. */
export class MingComposeItem extends AComponent {
  setInfo(entry: GItem): void {
    const { icon, img_add } = this;
    icon.setItemJSON(entry);
    icon.visible = true;
    img_add.visible = false;
  }

  setEmpty(): void {
    const { icon, img_add } = this;
    icon.setEmpty();
    icon.visible = false;
    img_add.visible = true;
  }
}
