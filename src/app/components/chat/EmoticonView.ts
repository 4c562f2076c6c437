import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, type Pointer } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface EmoticonView extends Nodes<'chat/ChatEmView'> {}

/** A field to type into, which writes down the emoticon that was picked. */
export interface EmoticonOwner {
  addEm(number: number): void;
}

const COUNT = 63;
const SIZE = 44;

/** Small faces to choose from. A tap beside them closes the window. */
export class EmoticonView extends AView {
  constructor(private readonly field: EmoticonOwner | null = null) {
    super();
  }

  protected override onCreate(): void {
    const { list_em } = this;
    list_em.cell = () => new Image().resize(SIZE, SIZE);
    list_em.renderHandler = (cell, index) => {
      (cell as Image).src = PathMgr.getRes(`emoticon/emoticon_${index + 1}.png`);
    };
    list_em.array = Array.from({ length: COUNT });
    list_em.on('tap', this, this.onPick);
    for (const event of ['down', 'click']) this.on(event, this, this.keepInside);
  }

  /** Opens the window, or closes it. */
  toggle(): void {
    if (this.active) this.hide();
    else this.show();
  }

  show(): void {
    this.active = true;
    R.app.stage.on('click', this, this.hide);
  }

  hide(): void {
    this.active = false;
    R.app.stage.off('click', this, this.hide);
  }

  /** Without a field of its own, whoever listens writes it down. */
  private onPick(index: number): void {
    if (this.field) this.field.addEm(index + 1);
    else R.notifyView(EEvent.chat_InputEm, index + 1);
  }

  private keepInside(pointer: Pointer): void {
    pointer.stopPropagation();
  }

  protected override onDestroy(): void {
    super.onDestroy();
    R.app.stage.off('click', this, this.hide);
  }
}
