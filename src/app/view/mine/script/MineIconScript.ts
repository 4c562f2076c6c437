import { MsgTips } from '#app/components/pop/MsgTips';
import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { Script } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { MineIcon } from '../comp/MineIcon';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Mine_IconSelect]: number;
  }
}

const TEXT_ON_THIS_MAP = 1150049;
const TEXT_FREE_SLOT = 1150050;
const TEXT_FULL = 1150051;
const TEXT_PRODUCING = 1150052;

/** Keeps an occupation's state up to date. A tap leads to the mine's map. */
export class MineIconScript extends Script<MineIcon> {
  override onUpdate(): void {
    const { owner } = this;
    if (!owner.runUpdate) return;
    const occupation = MineData.getOccupyData(owner.mineId);
    const row = MineConfig.getConfig(owner.mineId);
    if (!occupation || !row) owner.setStateText('');
    else if (MineData.minutesSince(occupation.recRewTime) >= row.timeUp)
      owner.setStateText(L.getLan(TEXT_FULL), '#ffd25a');
    else owner.setStateText(L.getLan(TEXT_PRODUCING));
  }

  override onClick(): void {
    const { mineId, runUpdate, showTips, lockTips, clickHandler } = this.owner;
    if (runUpdate) jumpTo(mineId);
    else if (showTips) MsgTips.tipsError(lockTips || L.getLan(TEXT_FREE_SLOT));
    clickHandler?.(mineId);
  }
}

function jumpTo(mineId: number): void {
  if (MineData.getMineIdInCurMap(mineId)) {
    MsgTips.tipsError2Tag(TEXT_ON_THIS_MAP);
    return;
  }
  if (MineTeamData.isTeamMine()) MineModel.ReqTeamJumpMap(mineId, 0);
  else MineModel.ReqJumpMineMap(mineId);
  R.notifyView(EEvent.Mine_IconSelect, mineId);
}
