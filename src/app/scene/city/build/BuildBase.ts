import { timers } from '#engine';
import type { CityBuilding } from '../CityBuilding';

/** What a function adds to its building. */
export class BuildBase {
  /** Until then it is asked again each time the function may have opened. */
  isCreate = false;

  constructor(protected readonly node: CityBuilding) {}

  /** The building has its pictures. */
  onCreate(): void {}
  /** What the function tells has changed. */
  onRefresh(): void {}

  onDestroy(): void {
    timers.clearAll(this);
  }
}
