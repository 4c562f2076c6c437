import type { RankingEntry } from '#app/components/ranking/RankingRow';
import { RoleData } from '#app/data/RoleData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface RankTable extends Nodes<'rank/CurRankSkin1'> {}

export const TEXT_CAMPAIGN_RANK = 3000017;
const TEXT_NOT_YET = 3000018;
const TEXT_OWN_RANK = 1080021;
const TEXT_UNRANKED = 1080022;

/** Base of the current rankings in columns, with the player's own rank below. */
export class RankTable extends AComponent {
  /** The score is the role level, which then has no column of its own. */
  protected get isByLevel(): boolean {
    return false;
  }

  /** Asks the server. The rows go to `show`. */
  protected request(): void {}

  /** Without a rank the player is not listed. */
  protected showOwn(entries: readonly RankingEntry[]): void {
    const own = entries.find(({ rid }) => RoleData.checkIsMy(rid));
    this.lbl_own.text = L.getLan(TEXT_OWN_RANK) + (own?.rank || L.getLan(TEXT_UNRANKED));
  }

  protected override onCreate(): void {
    this.lbl_own.text = L.getLanFM(TEXT_CAMPAIGN_RANK, L.getLan(TEXT_NOT_YET));
    if (this.isByLevel) {
      this.lbl_levelTitle.visible = false;
      this.lbl_scoreTitle.text = '等级';
    }
    this.request();
  }

  protected show(entries: readonly RankingEntry[]): void {
    this.showOwn(entries);
    this.list.array = entries.map(entry => ({ ...entry, hasLevelColumn: !this.isByLevel }));
  }

  protected showByRank(entries: RankingEntry[]): void {
    this.show(entries.sort((a, b) => a.rank - b.rank));
  }
}
