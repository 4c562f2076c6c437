import { TowerModel } from '#app/model/TowerModel';
import { AView } from '#core/base/AView';
import type { MessageNote } from '#core/net/ServiceBuilder';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface TowerVideoView extends Nodes<'tower/TowerVideos'> {}

/** The players whose victory on a floor can be watched. */
export class TowerVideoView extends AView<number> {
  protected override onCreate(): void {
    TowerModel.battleLog(this.data, this.onLog, this);
  }

  private onLog(note: MessageNote<ProtoDef.TowerBattleLog>): void {
    const { msgClearances } = note.getBody();
    for (const [i, cell] of [this.player1, this.player2, this.player3].entries())
      cell.show(this.data, msgClearances[i]);
  }
}
