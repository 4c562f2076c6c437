import type { Award } from '#app/data/reward/record';
import { R } from '#core/R';
import { Script, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { DrawResult } from './draws/DrawResult';
import { TurnRewardItem } from './TurnRewardItem';

const COLUMNS = 5;
const CELL_STEP = 120;
const TURN_INTERVAL_MS = 200;

/** Turns the cells of its node one after the other. */
class TableRewardAni extends Script {
  private index = 0;

  override onEnable(): void {
    timers.loop(TURN_INTERVAL_MS, this, this.turnNext);
  }

  override onDisable(): void {
    timers.clearAll(this);
  }

  private turnNext(): void {
    const cell = this.owner.childAt(this.index++) as TurnRewardItem | undefined;
    if (cell) {
      cell.showAni();
      return;
    }
    timers.clearAll(this);
    R.notifyView(EEvent.RewViewBtnShow, true);
  }
}

/** The result of a draw as a table of cells: the void array, the wishing pool, the lottery and the prayer. */
export class CommonReward extends DrawResult {
  override $viewName = 'CommonReward';

  protected reveal(awards: Award[]): void {
    const box = this.m_pRewBox;
    const cells = awards.map(({ item, content }, i) =>
      box
        .addChild(new TurnRewardItem(item, this.script.getShowEff(content)))
        .moveTo(CELL_STEP * (i % COLUMNS), CELL_STEP * Math.floor(i / COLUMNS)),
    );
    if (cells.length > 1) {
      box.addScript(TableRewardAni);
      return;
    }
    cells[0].moveTo((box.width - CELL_STEP) / 2, (box.height - CELL_STEP) / 2).showAni();
    this.setBtnShow(true);
  }
}
