import { showMedalTint } from '#app/components/ranking/RankBadge';
import type { RankingEntry } from '#app/components/ranking/RankingRow';
import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface HangUpRankItem extends Nodes<'a__hangUp/HangUpRankItem'> {}

/** A row of a `RankTable`. */
export class HangUpRankItem extends ItemBox<RankingEntry & { hasLevelColumn: boolean }> {
  protected override dataChanged(): void {
    const { rank, rid, name, head, headFrame, level, score, hasLevelColumn } = this.item;
    this.badge.rank = rank;
    showMedalTint(this.img_tint, rank);
    this.head.visible = head !== 0;
    if (head) {
      this.head.setHead(head, level, name, rid);
      this.head.setHeadFrameId(headFrame);
      this.head.setLvShow(false);
    }
    this.lbl_level.text = hasLevelColumn ? level : '';
    this.lbl_name.text = name;
    this.lbl_score.text = score;
  }
}
