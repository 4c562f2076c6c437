import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface ShownSlot extends Nodes<'jjc/ShownSlot'> {}

/** A place for an inscription or a war spirit of any player's hero. */
export class ShownSlot extends AComponent {
  show({ attr, id, propCode }: { attr: number; id: number; propCode?: number }, onTap: () => void): void {
    const { icon, img_empty } = this;
    icon.setItem(attr, id, 0, propCode);
    icon.addClickListener(this, onTap);
    icon.mouseEnabled = true;
    img_empty.visible = false;
  }

  showEmpty(picture: string): void {
    const { icon, img_empty } = this;
    icon.setEmpty();
    icon.mouseEnabled = false;
    img_empty.src = picture;
    img_empty.visible = true;
  }
}
