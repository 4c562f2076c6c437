import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { type RankingEntry, RankingRow } from './RankingRow';

export interface RankingList extends Nodes<'components/RankingList'> {}

interface Ranking {
  entries: readonly RankingEntry[];
  /** The player's own row, fixed below the list. Without it the list takes that space. */
  own?: RankingEntry;
}

/** A ranking with column titles, the player's own row and an empty state. Rows take the list's width. */
export class RankingList extends AComponent {
  protected override onCreate(): void {
    this.list.cell = () => new RankingRow().resize(this.width, this.ownRow.height);
  }

  /** The title of the last column. */
  set scoreTitle(title: string) {
    this.lbl_scoreTitle.text = title;
  }

  /** Shows a ranking, where the player has scrolled. For another one, call `list.scrollTo(0)` before. */
  show({ entries, own }: Ranking): void {
    const { list, box_own, ownRow } = this;
    box_own.visible = own !== undefined;
    list.bottom = own ? box_own.height + list.gapY : 0;
    list.update([...entries]);
    if (own) ownRow.updateCell(own);
  }
}
