import { PathMgr } from '#core/utils/PathMgr';
import type { Node } from '#engine';
import type { ArenaKing4Proto } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { Figure } from './Figure';
import { showAthlete } from './showAthlete';

export interface JJCCrossKingRankItem extends Nodes<'jjc/cross/JJCCrossKingRankItem'> {}

/** Ranks from this one on share a picture. */
const LAST_PICTURE = 3;

/** One of a season's four best. */
export class JJCCrossKingRankItem extends Figure<ArenaKing4Proto> {
  protected get feet(): Node {
    return this.box_feet;
  }

  override show(king: ArenaKing4Proto): void {
    showAthlete(this, king);
    this.img_rank.src = PathMgr.getRes(`jjcCross/king_${Math.min(king.rank, LAST_PICTURE)}.png`);
    super.show(king);
  }
}
