import { MineData } from '#app/data/MineData';
import { L } from '#core/config/L';
import { TimeUtils } from '#core/utils/TimeUtils';
import { Script } from '#engine';
import type { MineItem } from '../comp/MineItem';
import { longTime } from '../shared';

const TEXT_UNTIL_OPEN = 1150061;

/** Counts down the cool-down or the protection of a held mine. */
export class MineItemScript extends Script<MineItem> {
  override onUpdate(): void {
    const mine = MineData.getMapMineData(this.owner.mineId);
    if (!mine?.npcDead) return;
    const now = TimeUtils.getServerTime();
    const bar = this.owner.com_top;
    if (mine.battleTime >= now) bar.showBattleTime(`${longTime(mine.battleTime - now)}保护中`);
    else if (mine.protectTime > now) bar.showBattleTime(longTime(mine.protectTime - now) + L.getLan(TEXT_UNTIL_OPEN));
    else bar.hideBattleTime();
  }
}
