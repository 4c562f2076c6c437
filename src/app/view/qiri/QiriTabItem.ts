import { ItemBox } from '#core/component/ItemBox';
import type { Label, Node } from '#engine';

export interface QiriTab {
  text: string;
  red: boolean;
}

/** The nodes that both kinds of tab have. */
export interface QiriTabItem<Tab extends QiriTab> extends ItemBox<Tab> {
  img_selected: Node;
  img_red: Node;
  lbl_name: Label;
}

export abstract class QiriTabItem<Tab extends QiriTab> extends ItemBox<Tab> {
  protected override dataChanged(): void {
    this.lbl_name.text = this.item.text;
    this.img_red.visible = this.item.red;
  }

  protected override showSelected(selected: boolean): void {
    this.img_selected.visible = selected;
  }
}
