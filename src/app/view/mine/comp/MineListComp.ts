import { AComponent } from '#core/component/AComponent';
import type { MsgMineOccupyData } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { MineIcon } from './MineIcon';

export interface MineListComp extends Nodes<'mine/comp/MineListComp'> {}

/** A row of occupations, of which one can be selected. */
export class MineListComp extends AComponent {
  selectMineId = -1;

  setMineList(occupations: readonly MsgMineOccupyData[]): void {
    this.selectMineId = -1;
    this.box_icons.destroyChildren();
    const icons = occupations.map(({ temId }) => {
      const icon = this.box_icons.addChild(new MineIcon());
      icon.showTips = false;
      icon.setMineId(temId);
      icon.clickHandler = mineId => {
        this.selectMineId = mineId;
        for (const other of icons) other.select = other === icon;
      };
      return icon;
    });
  }
}
