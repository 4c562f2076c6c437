import { ItemBox } from '#core/component/ItemBox';
import type { RoleBase } from '#formats/messages/shared';
import type { Nodes } from '#generated/nodes';
import { showMedalTint } from './RankBadge';

export interface RankingRow extends Nodes<'components/RankingRow'> {}

export interface RankingEntry {
  /** From 1; 0 means unranked. */
  rank: number;
  /** The player whose card a tap on the head opens; 0 for none. */
  rid: number;
  name: string;
  head: number;
  headFrame: number;
  level: number;
  /** The ranked value, formatted. */
  score: string | number;
  /** A second line below the name, such as the guild or the power. */
  detail?: string;
}

export const entryOfRole = (
  role: Omit<RoleBase, 'showModelId'>,
  rank: number,
  score: string | number,
): RankingEntry => ({
  ...role,
  rank,
  score,
});

/** One player in a ranking. All its texts are plain labels, so names need no escaping. */
export class RankingRow extends ItemBox<RankingEntry> {
  protected override dataChanged(): void {
    const { rank, rid, name, head, headFrame, level, score, detail = '' } = this.item;
    this.badge.rank = rank;
    showMedalTint(this.img_tint, rank);
    this.head.setHead(head, level, name, rid);
    this.head.setHeadFrameId(headFrame);
    this.lbl_name.text = name;
    this.lbl_detail.text = detail;
    this.lbl_detail.visible = detail !== '';
    this.lbl_score.text = score;
  }
}
