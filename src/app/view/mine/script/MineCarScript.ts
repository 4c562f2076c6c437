import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { TimeUtils } from '#core/utils/TimeUtils';
import { Script } from '#engine';
import type { MineCar } from '../comp/MineCar';

const HEAPED_OFFSET = -5;

/** Fills the cart as its mine produces. Past half it rocks. */
export class MineCarScript extends Script<MineCar> {
  override onUpdate(): void {
    const { owner } = this;
    const row = MineConfig.getConfig(owner.mineId);
    const mine = MineData.getMapMineData(owner.mineId);
    if (!row || !mine) return;
    const isLoaded = mine.npcDead && TimeUtils.getServerTime() - mine.recRewTime > MineConfig.carEmptyCD;
    const isPastHalf = mine.npcDead && MineData.minutesSince(mine.recRewTime) > Math.floor(row.timeUp / 2);
    if (isPastHalf && !owner.playing) {
      owner.playShake();
      if (MineData.getOccupyIsMy(owner.mineId)) owner.playArrowTween();
    } else if (!isPastHalf && owner.playing) {
      owner.removeShake();
      owner.removeArrowTween();
    }
    const load = isLoaded ? MineData.getMinePackRes(`item/mine_item_stage${row.type}_${Number(isPastHalf)}`) : '';
    owner.setState(load, isPastHalf ? HEAPED_OFFSET : 0);
  }
}
