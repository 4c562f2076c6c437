import { AComponent } from '#core/component/AComponent';
import type { MsgMineDetails } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { MineReInfoComp } from './MineReInfoComp';

export interface MineRevengeComp extends Nodes<'mine/comp/MineRevengeComp'> {}

/** The robber's mines, of which one can be selected. */
export class MineRevengeComp extends AComponent {
  selectMineId = -1;
  selectHander?: (mineId: number) => void;

  /** A single mine is selected at once. */
  setMineDetails(mines: readonly MsgMineDetails[]): void {
    for (const details of mines) {
      const card = this.box_cards.addChild(new MineReInfoComp());
      card.setDetail(details);
      card.icon.clickHandler = mineId => this.select(mineId);
    }
    if (mines.length === 1) this.select(mines[0].temId);
  }

  private select(mineId: number): void {
    this.selectMineId = mineId;
    for (const { icon } of this.box_cards.children as MineReInfoComp[]) icon.select = icon.mineId === mineId;
    this.selectHander?.(mineId);
  }
}
