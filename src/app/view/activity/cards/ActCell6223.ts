import { ActCardsData } from '#app/data/ActCardsData';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { ECardState } from '#enums/activityGames';
import type { Data2 } from '#formats/messages/activityGames';
import type { Nodes } from '#generated/nodes';

export interface ActCell6223 extends Nodes<'activity/lucky6223/ActCell6223'> {}

const COLUMNS = 6;
/** The signs on the backs of one colour. */
const SIGNS = 3;
/** Places of the gilded backs. They are ornament: every card has the same chance. */
const GILDED = [7, 10, 19, 22];

export class ActCell6223 extends ItemBox<Data2> {
  private gleam: Skeleton | null = null;

  protected override dataChanged(): void {
    const { value, value2 } = this.item;
    const isFlipped = value === ECardState.Flipped;
    const reward = isFlipped ? ActCardsData.getReward(value2)?.reward[0] : undefined;
    const isGilded = GILDED.includes(this.index);
    this.img_have.visible = !isFlipped;
    this.img_have.src = PathMgr.getRes(`activity/lucky6223/cardBack${isGilded ? 'Gilt' : backAt(this.index)}.png`);
    this.showGleam(isGilded && !isFlipped);
    this.itemIcon.visible = reward !== undefined;
    if (reward) this.itemIcon.setItemJSON(reward);
  }

  private showGleam(shown: boolean): void {
    if (shown && !this.gleam) {
      this.gleam = this.img_have.addChild(new Skeleton(PathMgr.getDragonbone('saoguang/saoguang', false)));
      this.gleam.centerX = this.gleam.centerY = 0;
      this.gleam.play(0, true);
    }
    if (this.gleam) this.gleam.active = shown;
  }
}

/** The colours alternate like a chessboard, and the signs run along its diagonals. */
function backAt(index: number): number {
  const row = Math.floor(index / COLUMNS);
  const column = index % COLUMNS;
  return 1 + ((row + column) % 2) + 2 * ((row + Math.floor(column / 2)) % SIGNS);
}
