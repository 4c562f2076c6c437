import { AComponent } from '#core/component/AComponent';
import type { Panel } from '#engine';
import type { FoldRow } from './FoldRow';

const GAP = 10;

/** A page of rows of which at most one is unfolded. */
export abstract class FoldList extends AComponent {
  declare panel: Panel;
  private rows: FoldRow<never>[] = [];

  protected showRows<Row>(table: readonly Row[], Kind: new () => FoldRow<Row>): void {
    this.rows = table.map((data, index) => {
      const row = this.panel.addChild(new Kind());
      row.setData(data);
      row.on('click', this, () => this.checkItem(index));
      return row;
    });
    this.layOut();
  }

  private checkItem(index: number): void {
    for (const [i, row] of this.rows.entries()) row.setUnfolded(i === index && !row.isUnfolded);
    this.layOut();
    this.panel.scrollBar.value = this.rows[index].y;
  }

  private layOut(): void {
    let y = 0;
    for (const row of this.rows) {
      row.y = y;
      y += row.height + GAP;
    }
    this.panel.contentHeight = y - GAP;
  }
}
