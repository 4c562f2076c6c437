import { RoleData } from '#app/data/RoleData';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { TeamCopyRank } from '#formats/messages/teamDungeon';
import type { Nodes } from '#generated/nodes';

export interface TeamCopyRankView extends Nodes<'rank/CurRankSkin2'> {}

const TEXT_OWN_RANK = 1140036;
const TEXT_OWN_RANK_TITLE = 1140052;
const TEXT_NONE = 1140053;
const TEXT_BEST_COPY = 1140071;

/** The team dungeon's ranking, with the player's best team below it. */
export class TeamCopyRankView extends AComponent {
  protected override onCreate(): void {
    this.showOwn(undefined);
    TeamCopyModel.getTeamRank();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.team_updateRank]: ({ ranks }) => {
        const sorted = [...ranks].sort((a, b) => (a.rank ?? 0) - (b.rank ?? 0));
        this.list.array = sorted;
        this.showOwn(sorted.find(({ cells }) => cells.some(({ rid = 0 }) => RoleData.checkIsMy(rid))));
      },
    };
  }

  private showOwn(own: TeamCopyRank | undefined): void {
    const none = L.getLan(TEXT_NONE);
    this.lbl_own.text = own?.rank ? L.getLanFM(TEXT_OWN_RANK, own.rank) : L.getLan(TEXT_OWN_RANK_TITLE) + none;
    this.lbl_copy.text = L.getLanFM(TEXT_BEST_COPY, own?.copyId ?? none);
  }
}
