import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { HeroTujianPreview } from '../preview/HeroTujianPreview';
import type { HeroGrowthIcon } from './HeroGrowthIcon';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HeroTujianJumpTo]: { arrCardId: number[]; cardId: number };
  }
}

/** Base of the layouts of a hero's growth path. A tap on a card leads to its album page. */
export abstract class GrowthPopup extends AView<{ cardId: number }> {
  private readonly arrCardId: number[] = [];

  /** The first card, and the cards of the second and the third stage. */
  protected get stages(): [first: number[], second: number[], third: number[]] {
    const { cardId, upPath1, upPath2, upPath3 } = C.HeroCfg[this.data.cardId]!;
    return [[upPath1[0] ?? cardId], upPath2, upPath3];
  }

  /** Icons beyond the last card are hidden. */
  protected place(icons: readonly HeroGrowthIcon[], cardIds: readonly number[]): void {
    for (const [i, icon] of icons.entries()) {
      icon.visible = i < cardIds.length;
      if (!icon.visible) continue;
      icon.setData(cardIds[i], cardIds[i] === this.data.cardId);
      this.arrCardId.push(cardIds[i]);
    }
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.HeroGrowthIcon]: ({ cardId }) => {
        // The icon may stand on another hero's growth path, above this one.
        if (ViewMgr.view !== this) return;
        const cards = { arrCardId: this.arrCardId, cardId };
        this.close();
        if (HeroTujianPreview.isOpen) R.notifyView(EEvent.HeroTujianJumpTo, cards);
        else R.notifyView(EEvent.HeroTujianPreview, cards);
      },
    };
  }
}
