import type { RankingEntry } from '#app/components/ranking/RankingRow';
import { RoleData } from '#app/data/RoleData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface RankTable extends Nodes<'rank/CurRankSkin1'> {}

const TEXT_OWN_RANK = 3000017;
const TEXT_UNRANKED = 3000018;

/** The line below a ranking. Without a rank the player is not listed. */
const ownRankText = (rank?: number): string => L.getLanFM(TEXT_OWN_RANK, rank || L.getLan(TEXT_UNRANKED));

/** Base of the current rankings in columns, with the player's own rank below. */
export class RankTable extends AComponent {
  /** The score is the role level, which then has no column of its own. */
  protected get isByLevel(): boolean {
    return false;
  }

  /** Asks the server. The rows go to `show`. */
  protected request(): void {}

  protected findOwn(entries: readonly RankingEntry[]): RankingEntry | undefined {
    return entries.find(({ rid }) => RoleData.checkIsMy(rid));
  }

  protected override onCreate(): void {
    this.lbl_own.text = ownRankText();
    if (this.isByLevel) {
      this.lbl_levelTitle.visible = false;
      this.lbl_scoreTitle.text = '等级';
    }
    this.request();
  }

  protected show(entries: readonly RankingEntry[]): void {
    this.lbl_own.text = ownRankText(this.findOwn(entries)?.rank);
    this.list.array = entries.map(entry => ({ ...entry, hasLevelColumn: !this.isByLevel }));
  }

  protected showByRank(entries: RankingEntry[]): void {
    this.show(entries.sort((a, b) => a.rank - b.rank));
  }
}
