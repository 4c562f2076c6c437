import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface RankBadge extends Nodes<'components/RankBadge'> {}

export const hasMedal = (rank: number): boolean => rank >= 1 && rank <= 3;

/** A rank: a medal for the first three, else the number. */
export class RankBadge extends AComponent {
  /** 0 or less means unranked. */
  set rank(rank: number) {
    const { img_medal, lbl_rank, lbl_unranked } = this.build();
    img_medal.src = hasMedal(rank) ? PathMgr.getComUiPath(`rank_${rank}`) : '';
    lbl_rank.text = rank > 3 ? rank : '';
    lbl_unranked.visible = rank <= 0;
  }
}
