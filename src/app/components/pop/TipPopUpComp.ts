import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface TipPopUpComp extends Nodes<'components/pop/TipPopUpComp'> {}

/** The frame of a small pop-up: a panel with its title on a plate. */
export class TipPopUpComp extends AView {
  set title(text: string) {
    this.m_LabelTitle.text = text;
  }
  setTitleColor(colour: string): void {
    this.m_LabelTitle.color = colour;
  }

  /** The id of a language text, for titles that never change. */
  set lan(id: number) {
    this.title = L.getLan(id);
  }
}
