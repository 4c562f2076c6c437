import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface RankBadge extends Nodes<'components/RankBadge'> {}

export const hasMedal = (rank: number): boolean => rank >= 1 && rank <= 3;

const MEDAL_TINTS = [0xffcf4a, 0xa9bce6, 0xe69a5c];

/** Colours the ground of a row like its medal, and hides it in a row without one. */
export function showMedalTint(ground: Image, rank: number): void {
  ground.visible = hasMedal(rank);
  if (ground.visible) ground.tint = MEDAL_TINTS[rank - 1];
}

/** A rank: a medal for the first three, else the number. */
export class RankBadge extends AComponent {
  /** 0 or less means unranked. */
  set rank(rank: number) {
    const { img_medal, lbl_rank, lbl_unranked } = this;
    img_medal.src = hasMedal(rank) ? PathMgr.getComUiPath(`rank_${rank}`) : '';
    lbl_rank.text = rank > 3 ? rank : '';
    lbl_unranked.visible = rank <= 0;
  }
}
