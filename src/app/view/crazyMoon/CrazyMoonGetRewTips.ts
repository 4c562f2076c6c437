import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { sumItemCount } from '#app/data/hero/refunds';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { GRID_STEP, showGrid } from './CrazyMoonGetRewItem';

export interface CrazyMoonGetRewTips extends Nodes<'crazyMoon/CrazyMoonGetRewTips'> {}

const COLUMNS = 5;
/** More than two rows scroll. */
const MAX_GRID_HEIGHT = 270;
const BELOW_GRID = 170;

/** Shows a player without a privilege all the advanced rewards. Only its buttons close it. */
export class CrazyMoonGetRewTips extends AView {
  override closesBeside = false;

  protected override onCreate(): void {
    const items = sumItemCount(CrazyMoonData.getRewardCfg().flatMap(row => row.otherReward));
    const { grid } = this;
    showGrid(grid, items, COLUMNS);
    grid.height = Math.min(MAX_GRID_HEIGHT, GRID_STEP * Math.ceil(items.length / COLUMNS) - grid.gapY);
    this.height = grid.y + grid.height + BELOW_GRID;
    this.btn_cancel.on('click', this, this.close);
    this.btn_go.on('click', this, () => {
      this.close();
      R.notifyView(EEvent.CrazyUnlockView);
    });
  }
}
