import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Image } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { FloatingPanel } from './FloatingPanel';

export interface EmoticonView extends Nodes<'chat/ChatEmView'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.chat_InputEm]: number;
  }
}

/** An input field that inserts the picked emoticon. */
interface EmoticonOwner {
  addEm(number: number): void;
}

const COUNT = 63;
const SIZE = 44;

/** The emoticon picker. A tap beside it closes it. */
export class EmoticonView extends FloatingPanel {
  constructor(private readonly field: EmoticonOwner | null = null) {
    super();
  }

  protected override onCreate(): void {
    super.onCreate();
    const { list_em } = this;
    list_em.cell = () => new Image().resize(SIZE, SIZE);
    list_em.renderHandler = (cell, index) => {
      (cell as Image).src = PathMgr.getRes(`emoticon/emoticon_${index + 1}.png`);
    };
    list_em.array = Array.from({ length: COUNT });
    list_em.on('tap', this, this.onPick);
  }

  /** Without an owner, the pick is posted as a notification. */
  private onPick(index: number): void {
    if (this.field) this.field.addEm(index + 1);
    else R.notifyView(EEvent.chat_InputEm, index + 1);
  }
}
