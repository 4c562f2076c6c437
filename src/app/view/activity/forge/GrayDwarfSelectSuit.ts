import { shownRow } from '#app/data/activityRows';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EActivityType, EGrayDwarfType } from '#enums/activity';
import { SplitType } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { NO_SUIT } from './GrayDwarfItem';
import type { Suit } from './GrayDwarfSuitItem';

export interface GrayDwarfSelectSuit extends Nodes<'activity/grayDwarf/GrayDwarfSelectSuit'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Activity_GrayDwarfUpdate]: { id: number; index: number };
  }
}

const TEXT_TITLE = 6202005;

/** Chooses the suit of a recipe, whose id is its data. */
export class GrayDwarfSelectSuit extends AView<number> {
  private ticked = NO_SUIT;

  protected override onCreate(): void {
    this.com_title.setTextCon(L.getLan(TEXT_TITLE), 30, '#6c3a2a', SplitType.Gray);
    this.btn_ok.on('click', this, this.onConfirm);
    this.showSuits();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Activity_GrayDwarfCheck]: ({ index, select }) => {
        this.ticked = select ? index : NO_SUIT;
        this.showSuits();
      },
    };
  }

  private showSuits(): void {
    const recipe = shownRow<Cfg<'BusActEquipCfg'>>(EActivityType.GrayDwarf, this.data);
    if (recipe?.type !== EGrayDwarfType.Suit) return;
    this.list.update(recipe.reward.map((list, index): Suit => ({ index, list, select: index === this.ticked })));
  }

  private onConfirm(): void {
    if (this.ticked === NO_SUIT) return;
    R.notifyView(EEvent.Activity_GrayDwarfUpdate, { id: this.data, index: this.ticked });
    this.close();
  }
}
