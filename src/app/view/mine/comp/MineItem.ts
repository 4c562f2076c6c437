import { MsgTips } from '#app/components/pop/MsgTips';
import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { MineItemScript } from '../script/MineItemScript';
import { TEXT_PROTECTED } from '../shared';

export interface MineItem extends Nodes<'mine/comp/MineItem'> {}

/** A mine on the map, under the bar of its holder. */
export class MineItem extends AComponent {
  mineId = -1;

  protected override onCreate(): void {
    this.addScript(MineItemScript);
    this.img_mine.on('click', this, this.onTap);
  }

  setMineId(mineId: number): void {
    const row = MineConfig.getConfig(mineId);
    this.mineId = mineId;
    if (!row) return;
    this.img_mine.src = MineData.getMinePackRes(`item/mine_item_${row.type}`);
    this.com_top.img_guard.src = MineData.getMinePackRes(`item/guard_${row.type}`);
    this.com_top.showOccupyInfo(mineId);
  }

  private onTap(): void {
    const { mineId } = this;
    if (mineId < 0) return;
    if (!MineData.getOccupyIsMy(mineId) && MineData.getInBattleCD(mineId)) MsgTips.tipsError2Tag(TEXT_PROTECTED);
    else R.notifyView(EEvent.Mine_OpenMineInfoView_S, mineId);
  }
}
