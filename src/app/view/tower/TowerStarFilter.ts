import { type FuncTab, placeInStrip } from '#app/components/extend/ListFuncTabItem';
import { TowerData } from '#app/data/TowerData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { MAX_STARS } from '#enums/tower';
import type { Nodes } from '#generated/nodes';

export interface TowerStarFilter extends Nodes<'tower/TowerStarFilter'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.TowerEternityJumpToLevel]: number;
  }
}

const TEXT_TAB = 1083009;

/** Levels to improve are listed from the easiest, levels to sweep from the richest. */
function levelsWith(count: number): number[] {
  const levels = (TowerData.eternityLvStars ?? [])
    .filter(({ star }) => star.length === count)
    .map(({ level }) => level);
  return levels.sort((a, b) => (count === MAX_STARS ? b - a : a - b));
}

/** The levels of the eternity tower by the stars that they hold. */
export class TowerStarFilter extends AView {
  protected override onCreate(): void {
    const groups = Array.from({ length: MAX_STARS }, (_, i) => levelsWith(i + 1));
    this.list_tab.array = groups.map(
      (_, i): FuncTab => ({ funcName: L.getLanFM(TEXT_TAB, i + 1), type: placeInStrip(i, MAX_STARS) }),
    );
    this.list_tab.selectHandler = index => {
      this.list_level.array = groups[index];
    };
    this.list_tab.selectedIndex = Math.max(
      0,
      groups.findIndex(levels => levels.length),
    );
    this.list_level.selectHandler = index => this.choose(this.list_level.getItem<number>(index)!);
  }

  private choose(level: number): void {
    R.notifyView(EEvent.TowerEternityInfo, { lv: level });
    R.notifyView(EEvent.TowerEternityJumpToLevel, level);
    this.close();
  }
}
