import { MineData } from '#app/data/MineData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';
import { holderName } from '../shared';

export interface MineItemTopComp extends Nodes<'mine/comp/MineItemTopComp'> {}

const TEXT_LEVEL = 1150029;

/** The bar over a mine: its holder, or a note that monsters hold it. */
export class MineItemTopComp extends AComponent {
  showOccupyInfo(mineId: number): void {
    const mine = MineData.getMapMineData(mineId);
    const isHeld = mine?.npcDead ?? false;
    this.box_holder.visible = isHeld;
    this.box_tips.visible = !isHeld;
    this.hideBattleTime();
    if (!mine || !isHeld) return;
    const isOwn = MineData.isOwnHolder(mine.rid);
    this.com_head.setHead(mine.head);
    this.lbl_level.text = L.getLanFM(TEXT_LEVEL, '') + mine.level;
    this.lbl_name.text = holderName(mine.name, isOwn);
    this.lbl_name.color = isOwn ? '#5DD035' : '#FFFFFF';
  }

  showBattleTime(text: string): void {
    this.lbl_time.text = text;
    this.lbl_time.visible = true;
  }
  hideBattleTime(): void {
    this.lbl_time.visible = false;
  }
}
