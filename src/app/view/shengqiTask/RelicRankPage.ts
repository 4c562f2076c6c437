import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { MsgRelicRank } from '#formats/messages/trials';

export interface RelicRanking {
  roleRank?: MsgRelicRank;
  playerRank: MsgRelicRank[];
}

/** A page of the relic challenge's ranking window. It asks for the ranking each time its tab is selected. */
export abstract class RelicRankPage extends AView {
  protected abstract showRanking(ranking: RelicRanking): void;

  override onTabSelect(): void {
    SuperTaskModel.shegnqiTaskRank();
  }

  protected override reactions(): Reactions {
    return { [EEvent.ShengqiTaskRankUpdate]: ranking => this.showRanking(ranking) };
  }
}
