import { timers } from '#engine';
import type { CityBuilding } from '../CityBuilding';

/** What a function adds to its building. */
export class BuildBase {
  /** Until true, `onCreate` is called again whenever the function may have opened. */
  isCreate = false;

  constructor(protected readonly node: CityBuilding) {}

  /** Called when the building's pictures exist. */
  onCreate(): void {}
  /** Called when the function's state has changed. */
  onRefresh(): void {}

  onDestroy(): void {
    timers.clearAll(this);
  }
}
