import { AComponent } from '#core/component/AComponent';
import type { MsgMineDefenseRanks } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';

export interface MineRoleInfoComp extends Nodes<'mine/comp/MineRoleInfoComp'> {}

/** Who holds a mine, and with which heroes. */
export class MineRoleInfoComp extends AComponent {
  setName(name: string): void {
    this.lbl_name.text = name;
  }

  setLevel(level: number | ''): void {
    this.lbl_level.text = level;
  }

  setDefenseObj(defence?: MsgMineDefenseRanks, isMyself = false): void {
    this.com_heroes.setDefenseObj(defence, isMyself);
  }

  setHeroCards(cards: readonly number[]): void {
    this.com_heroes.setHeroCards(cards);
  }
}
