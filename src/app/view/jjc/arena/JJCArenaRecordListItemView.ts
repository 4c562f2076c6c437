import { VideoStudioData } from '#app/data/VideoStudioData';
import { ItemBox } from '#core/component/ItemBox';
import type { ArenaFightRecordInfo } from '#formats/messages/ladder';
import type { Nodes } from '#generated/nodes';
import { challenge, showFightCost } from './challenge';
import { LADDER_ARENA } from './Ladder';
import { showOutcome } from './showOutcome';
import { showPlayer } from './showPlayer';

export interface JJCArenaRecordListItemView extends Nodes<'jjc/arena/JJCArenaRecordListItem'> {}

/** One fight, with its replay. A lost one can be fought again. */
export class JJCArenaRecordListItemView extends ItemBox<ArenaFightRecordInfo> {
  protected readonly ladder = LADDER_ARENA;

  protected override onCreate(): void {
    this.head.on('click', this, () => this.ladder.showLineUp(this.item.opponent));
    this.btn_fight.on('click', this, () => challenge(this.ladder, this.item.opponent.id));
    this.btn_replay.on('click', this, this.onReplay);
  }

  protected override dataChanged(): void {
    const { opponent, isWin } = this.item;
    showPlayer(this, opponent);
    showFightCost(this.ladder, this.btn_fight);
    this.btn_fight.visible = !isWin;
    showOutcome(this, this.item);
  }

  private onReplay(): void {
    if (VideoStudioData.checkCanPlay()) this.ladder.askReplay(this.item.reportId);
  }
}
