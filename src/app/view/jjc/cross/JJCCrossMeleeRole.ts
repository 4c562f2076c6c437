import type { Node } from '#engine';
import type { AthleteInfo } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { Figure } from './Figure';
import { showAthlete } from './showAthlete';

export interface JJCCrossMeleeRole extends Nodes<'jjc/cross/JJCCrossMeleeRole'> {}

/** An opponent in the melee. */
export class JJCCrossMeleeRole extends Figure<AthleteInfo> {
  protected get feet(): Node {
    return this.box_feet;
  }

  override show(opponent: AthleteInfo): void {
    showAthlete(this, opponent);
    this.lbl_point.text = opponent.point;
    super.show(opponent);
  }
}
