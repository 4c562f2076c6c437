import { ActCountData } from '#app/data/ActCountData';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { MsgOperateRank } from '#formats/messages/activityGoals';

/** Base of the pop-ups that show the ranking of a counting activity. */
export abstract class RaceRankPopup extends AView<{ activityId: number }> {
  protected get activityId(): number {
    return this.data.activityId;
  }

  /** `own` is the player's entry; its place is not above 0 for a player who is not ranked. */
  protected abstract showRanking(entries: MsgOperateRank[], own?: MsgOperateRank): void;

  protected override reactions(): Reactions {
    return {
      [EEvent.ActRankUpdate6230]: activityId => {
        if (activityId !== this.activityId) return;
        const { msgOperateRank, roleRank } = ActCountData.getActRankData6230(this.activityId)!;
        this.showRanking(
          msgOperateRank.toSorted((a, b) => a.ranking - b.ranking),
          roleRank,
        );
      },
    };
  }
}
