import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { callBack, type Pointer } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';
import { SortItem } from '../SortItem';
import { ALL, choiceOf } from './kinds';
import type { RowOptions } from './SortItemList';
import type { SortChange, SortEntry } from './SortPanelComp';

export interface SortComp extends Nodes<'components/SortComp'> {}

/** A button that opens a panel of filters, and beside it what is chosen there. */
export class SortComp extends AComponent {
  private starBase = 0;

  init(
    kinds: readonly TypeSort[],
    onChange: SortChange,
    starBase = 0,
    options?: readonly (RowOptions | undefined)[],
  ): void {
    this.starBase = starBase;
    const change = (choices: SortEntry[]): void => {
      this.showChoices(choices);
      callBack(onChange, choices);
    };
    this.m_SortPanel.setSortTypes(kinds, change, starBase, options);
  }

  protected override onCreate(): void {
    R.app.stage.on('click', this, this.onStageClick);
  }
  protected override doDestroy(): void {
    R.app.stage.off('click', this, this.onStageClick);
  }

  /** The button opens and closes the panel; a tap beside both closes it. */
  private onStageClick({ target }: Pointer): void {
    const panel = this.m_SortPanel;
    if (this.m_BtnSort.contains(target)) panel.visible = !panel.visible;
    else if (!panel.contains(target)) panel.visible = false;
  }

  private showChoices(entries: readonly SortEntry[]): void {
    const box = this.m_BoxShowItem;
    box.destroyChildren();
    const isAll = ({ type, index }: SortEntry) => index === (type === TypeSort.Star ? this.starBase : 0);
    const chosen = entries.filter(entry => !isAll(entry)).map(({ type, index }) => choiceOf(type, index));
    for (const choice of chosen.length ? chosen : [ALL]) box.addChild(new SortItem()).show(choice);
  }
}
