import type { RankingEntry } from '#app/components/ranking/RankingRow';
import { RoleData } from '#app/data/RoleData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import type { Nodes } from '#generated/nodes';

export interface RankTable extends Nodes<'rank/CurRankSkin1'> {}

const TEXT_OWN_RANK = 3000017;
const TEXT_UNRANKED = 3000018;

/** The line below a ranking. Without a rank the player is not listed. */
export const ownRankText = (rank?: number): string => L.getLanFM(TEXT_OWN_RANK, rank || L.getLan(TEXT_UNRANKED));

/** Where a table's rows come from. */
export interface RankSource {
  /** Asks the server. The reply's callback calls `show`, unless the source has a `feed`. */
  request(table: RankTable): void;
  /** For rows that a data class stores: the notification of a change, and how to read them. */
  feed?: { notification: NotificationName; read(): RankingEntry[] };
  /** The score is the role level, which then has no column of its own. */
  isByLevel?: boolean;
  /** By default the player's own row is found by the role id. */
  findOwn?(entries: readonly RankingEntry[]): RankingEntry | undefined;
}

/** A current ranking in columns, with the player's own rank below it. */
export class RankTable extends AComponent {
  private source?: RankSource;

  static of(source: RankSource): RankTable {
    const table = new RankTable();
    table.source = source;
    return table;
  }

  protected override onCreate(): void {
    this.lbl_own.text = ownRankText();
    if (this.source?.isByLevel) {
      this.lbl_levelTitle.visible = false;
      this.lbl_scoreTitle.text = '等级';
    }
    this.source?.request(this);
  }

  override getObservers(): NotificationName[] {
    return this.source?.feed ? [this.source.feed.notification] : [];
  }

  override handleMessage(): void {
    this.show(this.source!.feed!.read());
  }

  show(entries: readonly RankingEntry[]): void {
    const { isByLevel, findOwn } = this.source!;
    const own = findOwn ? findOwn(entries) : entries.find(({ rid }) => RoleData.checkIsMy(rid));
    this.lbl_own.text = ownRankText(own?.rank);
    this.list.array = entries.map(entry => ({ ...entry, hasLevelColumn: !isByLevel }));
  }
}
